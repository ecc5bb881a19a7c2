import { Image as CachedImage } from 'expo-image';
import { Image as PlatformImage } from 'react-native';

import { Picture, type PictureProps } from '@/components/kit/pictures/Picture';
import { isAndroidLocalFile, isIOSLocalFile } from '@/components/kit/pictures/pictureSource';

import { ImageCredits } from './ImageCredits';
import type { MediaExtraInfo } from './photoCredits';

type Props = PictureProps & {
  /** Names the photographer of a stock photo. */
  showCredits?: boolean;
  extraInfo?: MediaExtraInfo;
  creditsMarginBottom?: number;
};

/** Every picture that a screen shows. */
export function Image({ showCredits = false, extraInfo = {}, creditsMarginBottom, children, ...pictureProps }: Props) {
  return (
    <Picture {...pictureProps}>
      {showCredits && <ImageCredits extraInfo={extraInfo} marginBottom={creditsMarginBottom} />}
      {children}
    </Picture>
  );
}

Image.getSize = (
  uri: string,
  onSuccess: (width: number, height: number) => void,
  onFailure?: (error: unknown) => void,
) => PlatformImage.getSize(uri, onSuccess, onFailure);
Image.prefetch = (uri: string) => CachedImage.prefetch(uri);
Image.isIOSLocalFile = isIOSLocalFile;
Image.isAndroidLocalFile = isAndroidLocalFile;
