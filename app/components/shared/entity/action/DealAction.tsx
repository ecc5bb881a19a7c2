import { StyleSheet } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { vardumColors } from '@/core/tokens';
import { postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

import { ActionButton } from './ActionButton';
import { ActionRow } from './ActionRow';
import { RoundSaveAction } from './SaveAction';
import type { EntityActionProps } from './types';
import { useMessage } from './useMessage';

/** A deal is saved over its picture, opened from its card and asked about on its page. */
export function DealAction(props: EntityActionProps) {
  if (props.isPostPage) return props.isMessageActionOnly ? <ContactAction {...props} /> : null;
  return props.isAbsoluteWrapper ? <RoundSaveAction {...props} /> : <ViewDealAction {...props} />;
}

function ViewDealAction(props: EntityActionProps) {
  const { t } = useTexts();
  const view = () => navigationService.navigateToPost({ entityId: props.data.id, postType: postTypes.DEAL });
  return (
    <ActionRow {...props}>
      <ActionButton
        text={t('deals.deal_page_cta.view_deal')}
        onPress={view}
        style={styles.view}
        textStyle={styles.viewText}
      />
    </ActionRow>
  );
}

function ContactAction(props: EntityActionProps) {
  const { t } = useTexts();
  const message = useMessage(props);
  const { isMessageActionFixedWidth: isNarrow = false, extraAnalyticsAction } = props;
  const label = t('deals.deal_page_cta.contact');
  const contact = () => {
    extraAnalyticsAction?.();
    message();
  };
  return (
    <ActionRow {...props}>
      <NewTextButton
        iconName="comment"
        iconWeight="solid"
        iconSize={isNarrow ? 24 : 16}
        iconStyle={styles.white}
        customColor={vardumColors.lightIndigo}
        aria-label={label}
        onPress={contact}
        style={[styles.contact, isNarrow && styles.narrow]}
        textStyle={styles.contactText}>
        {isNarrow ? undefined : label}
      </NewTextButton>
    </ActionRow>
  );
}

const styles = StyleSheet.create({
  view: { borderColor: vardumColors.transparent, backgroundColor: vardumColors.lightIndigo10 },
  viewText: { fontWeight: 'bold', color: vardumColors.lightIndigo },
  contact: { flexShrink: 1, height: 50, borderRadius: 10 },
  narrow: { width: 70 },
  white: { color: vardumColors.white },
  contactText: { fontSize: 16, fontWeight: 'bold', color: vardumColors.white },
});
