const webScheme = /^https?:/i;

/** Whether the in-app browser may open it. */
export const isWebAddress = (address?: string | null) => webScheme.test(address ?? '');

export function prefixWebsite(address?: string | null) {
  const trimmed = address?.trim();
  if (!trimmed) return '';
  return webScheme.test(trimmed) ? trimmed : `http://${trimmed}`;
}

/** Opened links come from anywhere: what can't be decoded stays as it is written. */
function decodeValue(value: string) {
  const text = value.replaceAll('+', ' ');
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

export function getQueryStringParams(query?: string | null): Record<string, string> {
  const pairs = query?.replace(/^[?#]/, '');
  if (!pairs) return {};
  return Object.fromEntries(
    pairs.split('&').map(pair => {
      const [name = '', value = ''] = pair.split('=');
      return [name, decodeValue(value)];
    }),
  );
}

export const getQueriesFromUrl = (url?: string | null) => getQueryStringParams(url?.split(/[?#|]/)[1]);

/** Asks the image host for another size of a picture. */
export const increaseQuality = ({
  thumbnail = '',
  width,
  height,
}: {
  thumbnail?: string;
  width: number;
  height: number;
}) => thumbnail.replace(/w_\d+/, `w_${width}`).replace(/h_\d+/, `h_${height}`);
