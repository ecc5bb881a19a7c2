import { ScrollView, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useActiveInSight } from '@/components/kit/hooks/useActiveInSight';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { useUser } from '@/components/kit/hooks/useUser';
import { Icon } from '@/components/kit/icons';
import { ChangeCover } from '@/components/kit/layout/ChangeCover';
import { sideways } from '@/components/kit/layout/sideways';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { getPhone, isOnMap } from '@/components/shared/entity/pages/contactActions';
import { useSharing } from '@/components/shared/entity/sharing/ShareableProvider';
import { wrapWithSharedPostData } from '@/components/shared/entity/sharing/shareData';
import type { PageRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';

import type { PageActions } from './usePageActions';

type Props = {
  page: PageRecord;
  actions: PageActions;
  isSaved: boolean;
  onToggleSave: () => void;
  /** Shows the reviews. */
  onRate: () => void;
  /** A wide button of its own leads to the website. */
  hasAffiliationButton: boolean;
};

type ActionButton = {
  id: string;
  /** A general glyph, but for sharing. */
  icon: string;
  size?: number;
  label: string;
  isActive?: boolean;
  onPress: () => void;
};

/** With more, the bar scrolls. */
const MAX_IN_SIGHT = 4;

/** The bar below a page: what its owner does, or what others do. */
export function ActionButtons(props: Props) {
  const isRightToLeft = useIsRightToLeft();
  const buttons = useButtons(props);
  const inSight = useActiveInSight(buttons[0]?.id ?? '');
  const row = buttons.map(button => <RoundButton key={button.id} {...button} onLayout={inSight.measure(button.id)} />);
  if (buttons.length <= MAX_IN_SIGHT) return <View style={[turnedRow(isRightToLeft), styles.spread]}>{row}</View>;
  return (
    <ScrollView {...inSight.row} {...sideways} contentContainerStyle={[turnedRow(isRightToLeft), styles.line]}>
      {row}
    </ScrollView>
  );
}

function useButtons({ page, actions, isSaved, onToggleSave, onRate, hasAffiliationButton }: Props): ActionButton[] {
  const { t } = useTexts();
  const user = useUser();
  const { openShareActionSheet } = useSharing({
    entity: wrapWithSharedPostData({ entity: page, entityType: entityTypes.PAGE }),
    componentName: componentNamesForAnalytics.FOOTER,
  });
  const { ownedByYou: isOwner, owners = [], creator, website, phones, address } = page;
  const { isFollowed } = actions;
  const share = {
    id: 'share',
    icon: 'share',
    size: 26,
    label: t('posts.actions.share'),
    onPress: openShareActionSheet,
  };
  const rate = { id: 'rate', icon: 'star', label: t('page.view.rate_button'), onPress: onRate };

  if (isOwner || (owners.length === 0 && creator?.id === user?.id)) {
    const messages = {
      id: 'messages',
      icon: 'comment',
      label: t('page.view.messages_button'),
      onPress: actions.openConversations,
    };
    return [
      ...(isOwner ? [messages] : []),
      { id: 'edit', icon: 'pencil', label: t('page.view.edit_button'), onPress: actions.edit },
      share,
      {
        id: 'invite',
        icon: 'user-plus',
        size: 16,
        label: t('page.view.invite_button'),
        onPress: actions.inviteFollowers,
      },
      rate,
    ];
  }

  const contacts = {
    message: {
      id: 'message',
      icon: 'comment',
      size: 17,
      label: t('posts.actions.message_short'),
      onPress: actions.writeMessage,
    },
    website: { id: 'website', icon: 'link', label: t('page.view.website_button'), onPress: actions.openWebsite },
    call: { id: 'call', icon: 'phone', label: t('page.view.call_button'), onPress: actions.call },
    navigate: {
      id: 'navigate',
      icon: 'location-arrow',
      size: 16,
      label: t('page.view.navigate_button'),
      onPress: actions.openMap,
    },
  };
  return [
    ...(owners.length > 0 ? [contacts.message] : []),
    ...(website && !hasAffiliationButton ? [contacts.website] : []),
    {
      id: 'save',
      icon: 'bookmark',
      isActive: isSaved,
      label: t(isSaved ? 'posts.actions.saved' : 'posts.actions.save'),
      onPress: onToggleSave,
    },
    {
      id: 'follow',
      icon: 'rss',
      size: 16,
      isActive: isFollowed,
      label: t(isFollowed ? 'posts.actions.following' : 'posts.actions.follow'),
      // While the wish to follow is on its way, a second press asks nothing.
      onPress: page.followed ? actions.askToUnfollow : actions.follow,
    },
    rate,
    ...(getPhone(phones) ? [contacts.call] : []),
    share,
    ...(isOnMap(address) ? [contacts.navigate] : []),
  ];
}

type RoundButtonProps = ActionButton & Pick<Parameters<typeof Touchable>[0], 'onLayout'>;

const RoundButton = ({ id, icon, size = 18, label, isActive, onPress, onLayout }: RoundButtonProps) => (
  <View onLayout={onLayout}>
    <Touchable activeOpacity={0.7} onPress={onPress} style={styles.button} testID={`pageAction_${id}`}>
      <View style={styles.circle}>
        <Icon name={icon} isAwesomeIcon={id !== 'share'} weight="solid" size={size} color={vardumColors.green} />
      </View>
      <Text center size={13} lineHeight={15} numberOfLines={1} color={isActive ? vardumColors.green : vardumColors.b30}>
        {label}
      </Text>
    </Touchable>
    <ChangeCover content={label} />
  </View>
);

const LABEL = 70;
const CIRCLE = 45;
const GAP = 38;

const styles = StyleSheet.create({
  spread: { justifyContent: 'space-evenly' },
  // The labels reach into the gaps between the circles.
  line: { gap: GAP - (LABEL - CIRCLE), paddingHorizontal: 15 },
  button: { alignItems: 'center', gap: 5, minWidth: LABEL },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE,
    backgroundColor: vardumColors.green10,
  },
});
