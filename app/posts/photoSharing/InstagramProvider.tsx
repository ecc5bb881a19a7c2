import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';

import { mediaTypes } from '@/core/vocabulary/media';
import { useAppDispatch } from '@/store/hooks';

import { getGallery, type AccountGallery } from './instagramClient';

type Props = {
  /** Opens the account's gallery. */
  token?: string | null;
  /** Takes the gallery, and leaves the feeds if there is none to see. */
  postId?: string;
  /** Asks whose account it is, too. */
  withUserInfo?: boolean;
  onLoadingGallery?: () => void;
  onFetchGallerySuccess?: (shown: AccountGallery) => void;
  onFetchGalleryError?: (error: unknown) => void;
  /** Draws a gallery that isn't empty. */
  children: (shown: AccountGallery) => ReactNode;
  LoadingComponent?: ReactNode;
  /** Without a token. */
  CtaComponent?: ReactNode;
  ErrorComponent?: ReactNode;
};

type Answer = { to: string; shown?: AccountGallery };

/** Loads what an account of the photo-sharing service shows. */
export function InstagramProvider({
  token,
  postId,
  withUserInfo,
  onLoadingGallery,
  onFetchGallerySuccess,
  onFetchGalleryError,
  children,
  LoadingComponent,
  CtaComponent,
  ErrorComponent,
}: Props): ReactNode {
  const dispatch = useAppDispatch();
  const [answer, setAnswer] = useState<Answer>();

  const tellLoading = useEffectEvent(() => onLoadingGallery?.());
  const tellSuccess = useEffectEvent((shown: AccountGallery) => onFetchGallerySuccess?.(shown));
  const tellError = useEffectEvent((error: unknown) => onFetchGalleryError?.(error));

  useEffect(() => {
    if (!token) return;
    let isWanted = true;
    const take = (shown?: AccountGallery) => setAnswer({ to: token, shown });
    void dispatch(
      getGallery({
        token,
        postId,
        withUserInfo,
        onLoading: () => tellLoading(),
        onSuccess: shown => {
          if (!isWanted) return;
          tellSuccess(shown);
          take(shown);
        },
        onError: error => {
          if (!isWanted) return;
          tellError(error);
          take();
        },
      }),
    );
    // A slow answer for the account before must not take the place of this one's.
    return () => {
      isWanted = false;
    };
  }, [dispatch, token, postId, withUserInfo]);

  if (!token) return CtaComponent;
  // Neither the gallery nor the failure of another account counts.
  if (answer?.to !== token) return LoadingComponent;
  if (!answer.shown) return ErrorComponent;
  return answer.shown.gallery.length > 0 ? children(answer.shown) : null;
}

InstagramProvider.mediaTypes = mediaTypes;
