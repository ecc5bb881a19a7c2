import { useState } from 'react';

import { originTypes } from '@/core/vocabulary/analytics';
import { useTexts } from '@/i18n/useTexts';
import { followPage } from '@/store/actions/pageActions';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';

import { HeaderAction, type HeaderActionLook } from './HeaderAction';

/** Goes once it was pressed, and returns when that has failed. */
export function PostHeaderPageFollowButton({ pageId, ...look }: HeaderActionLook & { pageId: string }) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const [isRequested, setIsRequested] = useState(false);
  if (isRequested) return null;

  const follow = () => {
    setIsRequested(true);
    dispatch(followPage({ pageId, originType: originTypes.VIEW })).catch((error: unknown) => {
      setIsRequested(false);
      tellFailure(error);
    });
  };
  return (
    <HeaderAction onPress={follow} {...look}>
      {t('feed.post_header.page_follow_button.follow')}
    </HeaderAction>
  );
}
