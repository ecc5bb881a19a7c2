/** A colour that always goes with the same name. */
export function stringToColor(text = '') {
  let hash = 0;
  for (let index = 0; index < text.length; index += 1) hash = (Math.imul(hash, 31) + text.charCodeAt(index)) | 0;
  const toHex = (byte: number) => (byte & 0xff).toString(16).padStart(2, '0');
  return `#${toHex(hash)}${toHex(hash >> 8)}${toHex(hash >> 16)}`;
}

/** The alpha is two hexadecimal digits. */
export const transparentize = (color: string, alpha: number | string) => `${color}${alpha}`;
