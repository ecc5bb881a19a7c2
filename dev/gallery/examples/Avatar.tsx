import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/kit/pictures/Avatar';
import { avatarSizes, type AvatarSize } from '@/components/kit/pictures/avatarSizes';
import { Text } from '@/components/kit/texts/Text';
import { AvatarsList } from '@/components/shared/AvatarsList';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';

import { getPicture, getPortrait } from '../../backend/world/pictures';
import type { Examples } from '../examples';

const isSize = (name: string): name is AvatarSize => name in avatarSizes;
const sizes = Object.keys(avatarSizes).filter(isSize);

const pictures = (['city', 'park', 'coffee'] as const).map(scene => getPicture(scene).thumbnail);

export const examples: Examples = {
  'With a picture': () => (
    <View style={styles.row}>
      {sizes.map(size => (
        <Avatar key={size} size={size} thumbnail={getPortrait('Dana Levy')} />
      ))}
    </View>
  ),
  'With initials': ({ name }) => (
    <View style={styles.row}>
      {sizes.map(size => (
        <Avatar key={size} size={size} name={name} themeColor="7d85f4" />
      ))}
      <Avatar name={name} themeColor="" />
      <Avatar name={name} themeColor="7d85f4" withInitials={false} />
    </View>
  ),
  'Without either, by kind': () => (
    <View style={styles.row}>
      {Object.values(entityTypes).map(entityType => (
        <Avatar key={entityType} size="large" entityType={entityType} />
      ))}
      <Avatar size="large" placeholder="common.empty_notification" />
    </View>
  ),
  'Without either, by size': () => (
    <View style={styles.row}>
      {sizes.map(size => (
        <Avatar key={size} size={size} entityType="group" />
      ))}
    </View>
  ),
  'With several pictures': () => (
    <View style={styles.row}>
      {[1, 2, 3].map(count => (
        <Avatar key={count} size="large" thumbnails={pictures.slice(0, count)} />
      ))}
    </View>
  ),
  'With a badge at the top and at the bottom, simple and with an icon': () => (
    <View style={styles.column}>
      {sizes.map(size => (
        <View key={size} style={styles.badges}>
          {(['top', 'bottom'] as const).map(badgePosition => (
            <View key={badgePosition} style={styles.badges}>
              <Avatar
                {...{ size, badgePosition }}
                showBadge
                name="Dana Levy"
                themeColor="7d85f4"
                badgeColor={vardumColors.green}
              />
              <Avatar
                {...{ size, badgePosition }}
                showBadge
                name="Dana Levy"
                themeColor="7d85f4"
                badgeColor={vardumColors.orange}
                isAwesomeIcon
                iconName="crown"
                iconSize={8}
                iconColor={vardumColors.white}
              />
            </View>
          ))}
        </View>
      ))}
      <Avatar showBadge name="Dana Levy" badgeColor={vardumColors.red} iconText="3" />
    </View>
  ),
  AvatarsList: ({ name }) => {
    const members = ['7d85f4', '40c9a2', 'ff633d', '17bebb', 'e9155f'].map((themeColor, index) => ({
      id: themeColor,
      name,
      themeColor,
      media: { thumbnail: index === 1 ? getPortrait(name) : undefined },
    }));
    return (
      <View style={styles.row}>
        <AvatarsList list={members} />
        <AvatarsList list={members} size="medium1" maxAvatars={3} />
        <AvatarsList list={members} size="extraTiny" />
        <AvatarsList list={members.slice(0, 1)} />
        <Text>{members.length}</Text>
      </View>
    );
  },
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 15 },
  column: { gap: 15 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 20 },
});
