import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';

import { ImageUpload, type ImageUploadProps } from './ImageUpload';

/** The upload as a screen of its own, which closes by itself. */
export function ImageUploadScreen({ route: { key, params } }: ScreenProps<ImageUploadProps>) {
  // Any link can open the screen, and must not send a file of the device that nobody has picked.
  if (typeof params.onComplete !== 'function') throw new Error('A picture can be uploaded for a screen only');
  // By the key: a member who has gone back meanwhile must not leave the next screen too.
  return <ImageUpload {...params} onDone={() => navigationService.goBack({ key })} />;
}
