import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { mirrored } from '@/components/kit/layout/TurningRow';
import { PlaceholderRectangle } from '@/components/kit/states/PlaceholderRectangle';
import { vardumColors } from '@/core/tokens';

import { AVATAR_PLACE, CARD_MARGIN, cardStyles, COVER_HEIGHT, PICTURE_SIDE, SECTION_MARGIN } from './header/measures';

const bar = { marginRight: 0, marginBottom: 0 };
const rows = [1, 2];
const avatars = Array.from({ length: 11 }, (_, index) => index);

/** Stands for a group's page while the group loads. */
export function GroupLoadingState({ isGroupMember }: { isGroupMember: boolean }) {
  const { width } = useWindowDimensions();
  const turn = mirrored(useIsRightToLeft());
  const buttonWidth = Math.floor(width / 2 - 30);
  const avatarsWidth = AVATAR_PLACE * Math.floor((width - SECTION_MARGIN) / AVATAR_PLACE);
  return (
    <View style={[styles.group, turn]} testID="groupLoadingState">
      <View style={styles.cover} />
      <View style={cardStyles.card}>
        <View style={styles.picture} />
        <PlaceholderRectangle {...bar} width="80%" />
        <PlaceholderRectangle {...bar} width="50%" />
        <View style={[styles.description, { width: width - CARD_MARGIN }]}>
          {['a', 'b', 'c'].map(line => (
            <PlaceholderRectangle {...bar} key={line} width="90%" height={8} />
          ))}
        </View>
        {isGroupMember ? (
          <View style={styles.buttons}>
            <PlaceholderRectangle {...bar} width={buttonWidth} height={40} borderRadius={20} />
            <PlaceholderRectangle {...bar} width={buttonWidth} height={40} borderRadius={20} />
          </View>
        ) : (
          <View style={[styles.avatars, { width: avatarsWidth }]}>
            {avatars.map(avatar => (
              <PlaceholderRectangle key={avatar} {...bar} width={30} height={30} borderRadius={10} marginRight={5} />
            ))}
          </View>
        )}
      </View>
      {rows.map(row => (
        <View key={row} style={styles.feedRow}>
          <PlaceholderRectangle {...bar} width={40} height={40} borderRadius={8} />
          <View style={styles.lines}>
            <PlaceholderRectangle {...bar} width={100} height={6} />
            <PlaceholderRectangle {...bar} width={40} height={6} />
          </View>
        </View>
      ))}
    </View>
  );
}

const dark = vardumColors.disabledGrey;

/** Stands for a topic's page. */
export const TopicLoadingState = () => (
  <View style={[styles.topic, mirrored(useIsRightToLeft())]} testID="topicLoadingState">
    <View style={styles.topicHeader}>
      <PlaceholderRectangle {...bar} width="35%" height={15} />
      <PlaceholderRectangle {...bar} width="55%" height={34} backgroundColor={dark} />
      <PlaceholderRectangle {...bar} width="30%" height={28} backgroundColor={dark} />
      <Chips />
    </View>
  </View>
);

const Chips = (): ReactNode => (
  <View style={styles.chips}>
    {(['35%', '30%', '20%'] as const).map(width => (
      <PlaceholderRectangle {...bar} key={width} width={width} height={34} borderRadius={18} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  group: { flex: 1, overflow: 'hidden', backgroundColor: vardumColors.white },
  cover: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: COVER_HEIGHT,
    backgroundColor: vardumColors.paleGreyThree,
  },
  picture: {
    position: 'absolute',
    top: -PICTURE_SIDE / 2,
    alignSelf: 'center',
    width: PICTURE_SIDE,
    height: PICTURE_SIDE,
    borderWidth: 2,
    borderColor: vardumColors.white,
    borderRadius: PICTURE_SIDE / 2,
    backgroundColor: vardumColors.disabledGrey,
  },
  description: {
    alignItems: 'center',
    gap: 10,
    paddingVertical: 15,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: vardumColors.disabledGrey,
  },
  buttons: { flexDirection: 'row', gap: 10 },
  avatars: { flexDirection: 'row', height: 30, overflow: 'hidden' },
  feedRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 15,
    borderTopWidth: 5,
    borderTopColor: vardumColors.fillGrey,
  },
  lines: { gap: 8 },
  topic: { flex: 1, backgroundColor: vardumColors.paleGreyTwo },
  topicHeader: { gap: 15, padding: 15, backgroundColor: vardumColors.white },
  chips: { flexDirection: 'row', gap: 7 },
});
