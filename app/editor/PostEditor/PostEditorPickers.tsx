import { useRef } from 'react';

import { useUser } from '@/components/kit/hooks/useUser';
import { PublishAsPicker } from '@/components/shared/commentComposer/PublishAsPicker';
import { compact } from '@/core/collections';
import { isAppAdmin } from '@/core/roles';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';

import type { useChoices } from './useChoices';
import type { PostEditorForm, PostToOption, Update } from '../contract';
import { changePage } from '../deals/changePage';
import { CommunityPostToPicker, RegionPostToPicker } from '../postTo/placePickers';
import { PostToPicker } from '../postTo/PostToPicker';
import { publisherKind } from '../postTo/postToValues';

type Props = {
  choices: ReturnType<typeof useChoices>;
  additionalContexts?: readonly PostToOption[];
  isDeal: boolean;
  updateForm: Update<PostEditorForm>;
  /** Makes a page for another deal, in place of this one. */
  onCreatePage: () => void;
  /** A deal that nobody offers can't be written. */
  onNoPublisher: () => void;
};

/** The menu that the member chooses from: who publishes, or where the post goes. */
export function PostEditorPickers({
  choices,
  additionalContexts,
  isDeal,
  updateForm,
  onCreatePage,
  onNoPublisher,
}: Props) {
  const { t } = useTexts();
  const user = useUser();
  const hasChosen = useRef(false);
  const { picker, publishAs, postIn, closePicker } = choices;
  const themeColor = isDeal ? vardumColors.lightIndigo : vardumColors.green;

  if (picker === 'postAs')
    return (
      <PublishAsPicker
        themeColor={themeColor}
        headerText={isDeal ? t('post_editor.create_as') : undefined}
        selectedIds={compact([publishAs?.id])}
        onSelect={choice => {
          hasChosen.current = true;
          choices.selectPostAs(choice);
          // A member offers the deal of a business.
          if (isDeal && publisherKind(choice.data) === entityTypes.USER) changePage({ updateForm });
        }}
        onCreatePage={isDeal ? onCreatePage : undefined}
        onClose={() => {
          closePicker();
          if (isDeal && !publishAs?.id && !hasChosen.current) onNoPublisher();
          hasChosen.current = false;
        }}
      />
    );
  if (picker === 'postIn')
    return (
      <PostToPicker
        postIn={postIn}
        publishAs={publishAs}
        additionalContexts={additionalContexts}
        onSelect={choices.selectPostIn}
        onClose={closePicker}
      />
    );
  if (picker === 'community')
    return (
      <CommunityPostToPicker
        themeColor={themeColor}
        okButtonDisabledColor={isDeal ? vardumColors.lightIndigo10 : undefined}
        applyFilter={choices.selectPlace}
        closeFilter={closePicker}
      />
    );
  if (picker === 'region') {
    const isLimited = publisherKind(publishAs) === entityTypes.PAGE && !isAppAdmin(user);
    return (
      <RegionPostToPicker
        optionIds={isLimited ? publishAs?.regionIds : undefined}
        applyFilter={choices.selectPlace}
        closeFilter={closePicker}
      />
    );
  }
  return null;
}
