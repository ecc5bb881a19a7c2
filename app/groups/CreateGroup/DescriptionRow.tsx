import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { ChoiceRow } from '@/components/shared/forms/ChoiceRow';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

type Props = { text: string; onChange: (change: { text: string }) => void };

/** The beginning of the description, which is written on a screen of its own. */
export function DescriptionRow({ text, onChange }: Props) {
  const { t } = useTexts();
  const title = t('groups.create.description');
  const write = () =>
    navigationService.navigate(screenNames.AddDescription, {
      updateFunc: onChange,
      text,
      type: entityTypes.GROUP,
      title,
      placeholder: t('groups.create.description_placeholder'),
    });
  return (
    <ChoiceRow
      label={title}
      onPress={write}
      isRightToLeft={isRTL(title)}
      chevronColor={vardumColors.b60}
      minHeight={65}>
      <View style={styles.texts}>
        <Text alignLocale size={text ? 13 : 16} lineHeight={19} color={vardumColors.b60}>
          {title}
        </Text>
        {text !== '' && (
          <Text alignLocale size={16} lineHeight={20} numberOfLines={1} color={vardumColors.b30}>
            {text}
          </Text>
        )}
      </View>
    </ChoiceRow>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1, gap: 3 } });
