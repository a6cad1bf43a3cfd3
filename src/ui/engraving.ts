/** Lines that the page's drawings share. */

/** A point on a circle, counted clockwise from the positive x axis, as text for a path. */
export function onCircle(centre: number, radius: number, degrees: number): string {
  const angle = (degrees * Math.PI) / 180;
  return [centre + radius * Math.cos(angle), centre + radius * Math.sin(angle)]
    .map((value) => value.toFixed(1))
    .join(" ");
}

/** Short strokes between two circles, one every few degrees; every sixth reaches farther. */
export function ticks(centre: number, from: number, to: number, farther: number, count = 72): string {
  return Array.from({ length: count }, (_, index) => {
    const degrees = (index * 360) / count;
    return `M${onCircle(centre, from, degrees)}L${onCircle(centre, index % 6 ? to : farther, degrees)}`;
  }).join("");
}
