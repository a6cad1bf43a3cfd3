// filled by compare's own issue
export function relationship(_firstId: string, _secondId: string): unknown {
  throw new Error("请选择两份已保存档案");
}
