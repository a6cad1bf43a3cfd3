// filled by psalm's own issue
export function psalmTalisman(_name: string): unknown {
  throw new Error("请输入希伯来姓名或已确认的拉丁拼写");
}
