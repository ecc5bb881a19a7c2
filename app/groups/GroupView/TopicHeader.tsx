import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { AwesomeIcon } from '@/components/kit/icons';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { CollapsableOptionsSelector } from '@/components/shared/entity/options/CollapsableOptionsSelector';
import { GenericConfirmationModal } from '@/components/shared/modals/GenericConfirmationModal';
import { getTopicName } from '@/components/shared/themes/themeLooks';
import { compact, uniq } from '@/core/collections';
import { isInsider } from '@/core/groupRoles';
import images from '@/core/images';
import type { GroupRecord } from '@/core/records/community';
import { numberWithCommas } from '@/core/text/numbers';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { openMembersList } from '../openMembers';
import { useMembership } from './useMembership';

/** The parts that every topic has. */
export const FEATURED = 'featured';
export const OTHER = 'other';

type Props = {
  topic: GroupRecord;
  initialSubTag?: string;
  onSubTagChange: (subTag: string) => void;
};

/** The top of a topic's page: who follows it, and its parts to choose from. */
export function TopicHeader({ topic, initialSubTag, onSubTagChange }: Props) {
  const texts = useTexts();
  const { p } = texts;
  const isRightToLeft = useIsRightToLeft();
  const { media, membersCount = 0, subTags = [], totals } = topic;

  const [parts] = useState(() => {
    const filled = subTags.filter(subTag => totals?.subTags?.[subTag]);
    return uniq([FEATURED, ...compact([initialSubTag]), ...filled, OTHER]);
  });
  const [selected, setSelected] = useState(initialSubTag ? 1 : 0);
  const select = (index: number) => {
    const part = parts[index];
    if (index === selected || part === undefined) return;
    setSelected(index);
    onSubTagChange(part);
  };

  return (
    <View style={[styles.header, isRightToLeft && styles.fromRight]}>
      <View style={[styles.picture, isRightToLeft && styles.pictureOnLeft]}>
        <Image source={{ uri: media?.url }} resizeMode="contain" style={styles.whole} />
        <Image
          source={images.common.gradientLeftRightSmall}
          resizeMode="stretch"
          style={[styles.fading, isRightToLeft && styles.fadingOnRight]}
        />
      </View>
      <Touchable onPress={() => openMembersList(topic)} testID="groupMembersCount">
        <Text size={15} lineHeight={20} color={vardumColors.b60}>
          {p(membersCount, 'groups.view.topic_label', { count: numberWithCommas(membersCount) })}
        </Text>
      </Touchable>
      <Text bolder alignLocale size={32} lineHeight={38} color={vardumColors.b30} role="heading" testID="groupName">
        {getTopicName(topic, texts)}
      </Text>
      <FollowControl topic={topic} />
      <View style={styles.parts}>
        <CollapsableOptionsSelector optionsList={parts} selectedOptionIndex={selected} selectOption={select} />
      </View>
    </View>
  );
}

/** Following a topic is what joining is to a group. */
function FollowControl({ topic }: { topic: GroupRecord }) {
  const { t } = useTexts();
  const membership = useMembership(topic);
  const [isAsked, setIsAsked] = useState(false);
  const isFollower = isInsider(topic.memberType);

  const toggle = () => {
    setIsAsked(false);
    membership.toggle();
  };
  const look = isFollower
    ? { text: t('groups.view.unfollow_button'), icon: 'check', color: vardumColors.b60 }
    : { text: t('groups.view.follow_button'), icon: 'plus-circle', color: vardumColors.azure };
  return (
    <>
      <Touchable disabled={membership.isBusy} onPress={isFollower ? () => setIsAsked(true) : toggle}>
        <TurningRow text={look.text} style={styles.follow}>
          <AwesomeIcon name={look.icon} weight="solid" size={18} color={look.color} />
          <Text medium size={16} lineHeight={28} color={look.color}>
            {look.text}
          </Text>
        </TurningRow>
      </Touchable>
      <GenericConfirmationModal
        show={isAsked}
        headerText={t('groups.view.unfollow_modal.headerText')}
        confirmText={t('groups.view.unfollow_modal.confirmText')}
        confirmTextColor={vardumColors.azure}
        cancelText={t('groups.view.unfollow_modal.cancelText')}
        onConfirm={toggle}
        onCancel={() => setIsAsked(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    alignItems: 'flex-start',
    gap: 10,
    paddingTop: 15,
    paddingHorizontal: 15,
    paddingBottom: 5,
    overflow: 'hidden',
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
  },
  fromRight: { alignItems: 'flex-end' },
  // Runs past the corner, and fades towards the name.
  picture: { position: 'absolute', top: -50, right: -80, width: 240, height: 240 },
  pictureOnLeft: { right: 'auto', left: -80 },
  whole: { width: '100%', height: '100%' },
  fading: { position: 'absolute', top: 0, left: 0, width: 120, height: '100%' },
  fadingOnRight: { left: 'auto', right: 0, transform: [{ scaleX: -1 }] },
  parts: { alignSelf: 'stretch' },
  follow: { gap: 8 },
});
