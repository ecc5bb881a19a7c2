import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { ActionButton } from './ActionButton';
import { ActionRow } from './ActionRow';
import { RoundSaveButton } from './RoundSaveButton';
import type { EntityActionProps } from './types';
import { useSaving } from './useSaving';

/** Saves a list, a guide or a page, or takes it out of the member's collections. */
export function SaveAction(props: EntityActionProps) {
  const { t } = useTexts();
  const { isSaved, toggleSaved, saveModal } = useSaving(props);
  return (
    <ActionRow {...props}>
      <ActionButton
        iconName="z-save-fill"
        iconSize={18}
        active={isSaved}
        size={props.size}
        text={t(isSaved ? 'posts.actions.saved' : 'posts.actions.save')}
        onPress={toggleSaved}
      />
      {saveModal}
    </ActionRow>
  );
}

/** In a row of cards; elsewhere their own footers have the button. */
export const CarouselSaveAction = (props: EntityActionProps) => (props.isCarousel ? <SaveAction {...props} /> : null);

/** The round button over the picture of a deal. */
export function RoundSaveAction(props: EntityActionProps) {
  const { isSaved, toggleSaved, saveModal } = useSaving(props);
  return (
    <ActionRow {...props}>
      <RoundSaveButton isSaved={isSaved} themeColor={vardumColors.lightIndigo} onPress={toggleSaved} />
      {saveModal}
    </ActionRow>
  );
}
