import { StyleSheet } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

import { PeopleHeader } from '../PeopleHeader';

/** Leads from the conversations to whom one could write to: all members, or friends. */
export function ConversationsListHeader({ disableComposeBtn = false }: { disableComposeBtn?: boolean }) {
  const { t } = useTexts();
  const prompt = t('communication_center.conversations.input_placeholder');
  return (
    <PeopleHeader
      button={
        <IconButton
          name="compose"
          iconSize={31}
          iconColor="green"
          disabled={disableComposeBtn}
          onPress={() => navigationService.navigate(screenNames.ChatUserSelector, { selectFriends: true })}
          testID="composeBtn"
        />
      }>
      <Touchable
        activeOpacity={0.7}
        onPress={() => navigationService.navigate(screenNames.ChatUserSelector)}
        style={[turnedRow(isRTL(prompt)), styles.field]}
        testID="searchPeopleBtn">
        <AwesomeIcon name="search" size={16} color={vardumColors.b60} />
        <Text size={16} numberOfLines={1} color={vardumColors.b60} style={styles.text}>
          {prompt}
        </Text>
      </Touchable>
    </PeopleHeader>
  );
}

const styles = StyleSheet.create({
  field: { gap: 10, height: 45, paddingHorizontal: 15, borderRadius: 23, backgroundColor: vardumColors.b97 },
  text: { flexShrink: 1 },
});
