/** How the seven planets look in the sky of a day, by their Chinese names. */
export interface PlanetLook {
  readonly glyph: string;
  readonly latin: string;
  /** Halo and rim, and the body's inside. */
  readonly color: string;
  readonly core: string;
  /** The body's width in pixels. */
  readonly size: number;
  /** How far the planet follows the pointer. */
  readonly depth: number;
}

export const GUIDE_PLANET_META: Readonly<Record<string, PlanetLook>> = {
  太阳: { glyph: "日", latin: "SOL", color: "#F3D89C", core: "#FFF3CE", size: 16, depth: 2.4 },
  月亮: { glyph: "月", latin: "LUNA", color: "#DDD6C6", core: "#F7F3E8", size: 14, depth: 2.1 },
  水星: { glyph: "水", latin: "MERCURIUS", color: "#C3D7C9", core: "#E7F1E9", size: 9, depth: 3.6 },
  金星: { glyph: "金", latin: "VENUS", color: "#EAC69E", core: "#FFE3C4", size: 12, depth: 3.0 },
  火星: { glyph: "火", latin: "MARS", color: "#DC9F82", core: "#F6CCB6", size: 10, depth: 4.2 },
  木星: { glyph: "木", latin: "IUPITER", color: "#E8D0A2", core: "#FAEAC8", size: 13, depth: 3.4 },
  土星: { glyph: "土", latin: "SATURNUS", color: "#AC9E7E", core: "#D8CAA8", size: 10, depth: 4.8 },
};
