import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { Image } from '@/components/media/Image';
import images from '@/core/images';
import { commonStyles, vardumColors } from '@/core/tokens';

type Props = {
  /** An address. */
  imageSource?: string;
  preTextComponent: ReactNode;
  textComponent: ReactNode;
  onPress?: () => void;
  onMenuClick?: () => void;
  /** Stories have a menu for super administrators only. */
  isSuperAdmin?: boolean;
  /** The menu stands on the left. */
  isRightToLeft?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A picture with a short text at its foot. */
export function StoryCardView({
  imageSource,
  preTextComponent,
  textComponent,
  onPress,
  onMenuClick,
  isSuperAdmin = false,
  isRightToLeft = false,
  style,
}: Props) {
  const content = (
    <Fragment>
      {imageSource ? (
        <>
          <Image source={{ uri: imageSource }} style={styles.picture} />
          <Image source={images.stories.background_gradient} resizeMode="stretch" style={styles.picture} />
        </>
      ) : null}
      <View style={styles.texts}>
        {preTextComponent}
        {textComponent}
      </View>
    </Fragment>
  );
  return (
    <View style={[styles.card, style]}>
      {onPress ? (
        <Touchable activeOpacity={0.85} onPress={onPress} style={styles.face} testID="storyCard">
          {content}
        </Touchable>
      ) : (
        <View style={styles.face}>{content}</View>
      )}
      {isSuperAdmin && onMenuClick && (
        <View style={[styles.pill, isRightToLeft ? styles.atRight : styles.atLeft]}>
          <IconButton
            isAwesomeIcon
            name="ellipsis-h"
            iconSize={14}
            iconColor="white"
            onPress={onMenuClick}
            style={styles.menu}
            testID="storyMenu"
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...commonStyles.shadow,
    width: 180,
    height: 210,
    marginVertical: 20,
    marginHorizontal: 5,
    borderRadius: 10,
  },
  face: { flex: 1, justifyContent: 'flex-end', borderRadius: 10, overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  texts: { gap: 3, paddingHorizontal: 15, paddingBottom: 10 },
  pill: {
    position: 'absolute',
    top: 10,
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 20,
    borderWidth: 1,
    borderColor: vardumColors.white,
    borderRadius: 10,
    backgroundColor: vardumColors.realBlack30,
  },
  atLeft: { left: 10 },
  atRight: { right: 10 },
  menu: { width: 30, height: 18 },
});
