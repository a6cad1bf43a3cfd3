/** The eighths of the Moon's course, each centred on its phase, from the new moon on. */
export const PHASE_NAMES = ["新月", "娥眉月", "上弦月", "盈凸月", "满月", "亏凸月", "下弦月", "残月"] as const;
