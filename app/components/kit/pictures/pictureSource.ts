import type { ImageSourcePropType } from 'react-native';

import { isAndroid } from '@/core/device';

export const isIOSLocalFile = (uri: string) => /^\/(private|Users)\//.test(uri);
export const isAndroidLocalFile = (uri: string) => uri.startsWith('file://');

/** A picture that ships with the app, or one that the member has picked, as the browser addresses them. */
const isFileOfPage = (uri: string) => /^(\/assets\/|blob:)/.test(uri);

/** Android phones can't keep up with a feed of animations; the image host sends the first picture in its place. */
const withoutAnimation = (uri: string) =>
  isAndroid && uri.endsWith('.gif') ? uri.replace('image/upload/', 'image/upload/f_jpg,') : uri;

/** The source as it can be shown; nothing for an address that isn't one of a picture. */
export function resolvePictureSource(source: ImageSourcePropType): ImageSourcePropType | undefined {
  if (typeof source !== 'object' || !('uri' in source) || typeof source.uri !== 'string') return source;
  const written = source.uri.trim();
  if (isFileOfPage(written)) return source;
  const lacksScheme = written.startsWith('//');
  const uri = lacksScheme ? `http:${written}` : written;
  if (!uri.startsWith('http') && !isIOSLocalFile(uri) && !isAndroidLocalFile(uri)) return undefined;
  return { ...(lacksScheme ? {} : source), uri: withoutAnimation(uri) };
}
