import { useEffect, useState, type ReactNode } from 'react';

import type { MediaRecord } from '@/core/records/common';
import { useAppDispatch } from '@/store/hooks';

import { getGallery } from './instagramClient';

type Props = {
  /** Opens the account's gallery. */
  token?: string | null;
  /** Takes the gallery, and leaves the feeds if there is none to see. */
  postId?: string;
  /** Draws a gallery that isn't empty. */
  children: (shown: { gallery: MediaRecord[] }) => ReactNode;
  LoadingComponent?: ReactNode;
  /** Without a token. */
  CtaComponent?: ReactNode;
  ErrorComponent?: ReactNode;
};

type Answer = { to: string; gallery?: MediaRecord[] };

/** Loads what an account of the photo-sharing service shows. */
export function InstagramProvider({
  token,
  postId,
  children,
  LoadingComponent,
  CtaComponent,
  ErrorComponent,
}: Props): ReactNode {
  const dispatch = useAppDispatch();
  const [answer, setAnswer] = useState<Answer>();

  useEffect(() => {
    if (!token) return;
    dispatch(getGallery({ token, postId })).then(
      gallery => setAnswer({ to: token, gallery }),
      () => setAnswer({ to: token }),
    );
  }, [dispatch, token, postId]);

  if (!token) return CtaComponent;
  // Neither the gallery nor the failure of another account counts.
  if (answer?.to !== token) return LoadingComponent;
  if (!answer.gallery) return ErrorComponent;
  return answer.gallery.length > 0 ? children({ gallery: answer.gallery }) : null;
}
