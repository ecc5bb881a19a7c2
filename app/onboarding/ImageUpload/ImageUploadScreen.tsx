import { ErrorGoBack } from '@/components/kit/states/errorScreens';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';

import { ImageUpload } from './ImageUpload';

/** The upload as a screen of its own, which closes by itself. */
export function ImageUploadScreen({ route: { key, params } }: ScreenProps<'ImageUpload'>) {
  // By the key: a member who has gone back meanwhile must not leave the next screen too.
  const close = () => navigationService.goBack({ key });
  // Any link can open the screen, and must not send a file of the device that nobody has picked.
  const { onComplete, entityType } = params;
  if (!onComplete || !entityType) return <ErrorGoBack onRefresh={close} />;
  return <ImageUpload {...params} onComplete={onComplete} entityType={entityType} onDone={close} />;
}
