/**
 * A shadow that looks alike on phones and in the browser. `radius` is measured as iOS does it; the CSS blur that the
 * style takes is twice as wide.
 */
export const castShadow = (color: string, offsetY: number, radius: number) => ({
  boxShadow: `0px ${offsetY}px ${2 * radius}px ${color}`,
});
