import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { postTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import type { RouteParams } from '@/shell/navigation/routeParams';

/** Invites to recommend a page, for other screens than its own. `pageData` fills in the editor. */
export function ReviewCTA({ pageData }: { pageData: RouteParams['PostEditor'] }) {
  const { t } = useTexts();
  const action = t('page.view.sub_tab_2.CTA.action');
  const write = () =>
    navigationService.navigate(screenNames.PostEditor, {
      postType: postTypes.RECOMMENDATION,
      ...pageData,
      isPickerHidden: true,
    });
  return (
    <Touchable activeOpacity={0.7} onPress={write} style={styles.card} testID="reviewCTA">
      <Text center size={16} lineHeight={22} color={vardumColors.b30}>
        {t('page.view.sub_tab_2.CTA.text')}
      </Text>
      <TurningRow text={action} style={styles.action}>
        <AwesomeIcon name="plus-circle" weight="solid" size={16} color={vardumColors.green} />
        <Text medium size={16} lineHeight={20} color={vardumColors.green}>
          {action}
        </Text>
      </TurningRow>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 10,
    margin: 15,
    padding: 20,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 10,
    borderColor: vardumColors.b80,
  },
  action: { gap: 6 },
});
