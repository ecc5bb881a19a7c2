import type { ImageSourcePropType } from 'react-native';

/** The address that a picture of the app has in the browser, to stand for one of the image host. */
export const addressOf = (source: ImageSourcePropType) =>
  (typeof source === 'object' && 'uri' in source && source.uri) || '';
