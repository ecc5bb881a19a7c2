import { useEffect, useEffectEvent, useState } from 'react';

import { fetchPostGallery } from '@/components/media/fetchPostGallery';
import type { MediaItem } from '@/components/media/mediaItem';
import { ErrorModal } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';

type Options = {
  /** Of a post that came with some of its pictures only. */
  postId?: string;
  onLoaded: (gallery: MediaItem[]) => void;
  /** With a part of the pictures, an edit would delete the others. */
  onFailed: () => void;
};

/** Whether the post's other pictures are still on their way. */
export function useFullGallery({ postId, ...options }: Options) {
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(postId !== undefined);

  const show = useEffectEvent((gallery: MediaItem[]) => {
    options.onLoaded(gallery);
    setIsLoading(false);
  });
  const fail = useEffectEvent(() => {
    ErrorModal.showAlert();
    options.onFailed();
  });
  useEffect(() => {
    if (!postId) return;
    let isOpen = true;
    dispatch(fetchPostGallery(postId)).then(
      gallery => isOpen && show(gallery),
      () => isOpen && fail(),
    );
    return () => {
      isOpen = false;
    };
  }, [dispatch, postId]);
  return isLoading;
}
