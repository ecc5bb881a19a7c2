import { Fragment } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useUser } from '@/components/kit/hooks/useUser';
import { Text } from '@/components/kit/texts/Text';
import { compact } from '@/core/collections';
import { vardumColors } from '@/core/tokens';
import { chatInteractionDefinitions, interactionTypes } from '@/core/vocabulary/chat';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { analytics } from '@/telemetry/analytics';

import type { Actor } from '../actors';
import { InteractionIcon } from './InteractionIcon';
import { startConversation } from './startConversation';

type Props = {
  /** Whom the proposals are for. */
  user: Actor;
  originType?: string;
  iconSize?: number;
  buttonSize?: number;
  /** Without shadow and border. */
  isFlatIcons?: boolean;
  withSeparators?: boolean;
  separatorHeight?: number;
  style?: StyleProp<ViewStyle>;
  interactionIconsContainerStyle?: StyleProp<ViewStyle>;
};

const proposals = compact(Object.values(chatInteractionDefinitions)).filter(
  ({ isBoardsInteraction }) => !isBoardsInteraction,
);

/** What one can propose to another member: a drink, a coffee, business, or just a message. */
export function InteractionsBar({
  user: recipient,
  originType,
  iconSize = 20,
  buttonSize = 25,
  isFlatIcons = false,
  withSeparators = false,
  separatorHeight = 20,
  style,
  interactionIconsContainerStyle,
}: Props) {
  const { t } = useTexts();
  const user = useUser();

  const propose = (type: string) => {
    if (!user) return;
    const tell = () =>
      analytics.actionEvents
        .clickToMessageAction({
          actorId: user.id,
          actorName: user.name,
          entityType: entityTypes.USER,
          screenCollection: originType,
          screenName: navigationService.getCurrentRouteName(),
          interactionType: type,
          recipientId: recipient.id,
          recipientName: recipient.name,
          recipientType: entityTypes.USER,
        })
        .dispatch();
    const isPlainMessage = type === interactionTypes.GENERAL;
    void startConversation({ user, recipient, interaction: { type }, isPlainMessage, onFound: tell });
  };

  return (
    <View style={[styles.row, style]}>
      {proposals.map(({ name, iconName, iconColor }, index) => (
        <Fragment key={name}>
          {withSeparators && index > 0 && <View style={[styles.separator, { height: separatorHeight }]} />}
          <Touchable style={styles.item} onPress={() => propose(name)} testID={`${name}InteractionBtn`}>
            <View style={interactionIconsContainerStyle}>
              <InteractionIcon
                {...{ iconName, iconColor, iconSize, buttonSize }}
                withShadow={!isFlatIcons}
                withBorder={!isFlatIcons}
              />
            </View>
            <Text center size={13} lineHeight={15} numberOfLines={1} color={vardumColors.b30}>
              {t(`chat.interactions.types.${name}`)}
            </Text>
          </Touchable>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  item: { flex: 1, alignItems: 'center', gap: 5 },
  separator: { width: 1, backgroundColor: vardumColors.b90 },
});
