import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { Text } from '@/components/kit/texts/Text';
import { HeaderRoundButton } from '@/components/shared/headers/HeaderRoundButton';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = {
  isViewingOwnProfile: boolean;
  /** They lie over the picture, and not in the bar that comes in once that has scrolled away. */
  isRenderedInHeader: boolean;
  /** The member's name, for the bar. */
  text?: string;
  /** The member's small picture. */
  thumbnail?: string | null;
  navigateBack: () => void;
  navigateToEditProfile: () => void;
  openProfileActionsheet: () => void;
};

/** The way back, and on the other side what the viewer may do: edit the own profile, or open another one's menu. */
export function ProfileHeaderButtons({
  isViewingOwnProfile,
  isRenderedInHeader,
  text,
  thumbnail,
  navigateBack,
  navigateToEditProfile,
  openProfileActionsheet,
}: Props) {
  const { t } = useTexts();
  const Button = isRenderedInHeader ? HeaderRoundButton : BarButton;
  // Over the invitation to add a picture nothing else takes touches.
  const areShown = !isRenderedInHeader || !isViewingOwnProfile || Boolean(thumbnail);

  return (
    <View style={[styles.row, isRenderedInHeader && styles.overPicture]}>
      {areShown ? <Button name="back-arrow" onPress={navigateBack} testID="profileBackBtn" /> : <View />}
      {!isRenderedInHeader && Boolean(text) && (
        <Text bold center size={16} numberOfLines={1} role="heading" style={styles.name}>
          {text}
        </Text>
      )}
      {isViewingOwnProfile
        ? areShown && (
            <Button
              isAwesomeIcon
              name="pencil-alt"
              iconSize={18}
              aria-label={t('profile.view.action_sheet.edit')}
              onPress={navigateToEditProfile}
              testID="editProfileButton"
            />
          )
        : areShown && <Button name="more" onPress={openProfileActionsheet} testID="profileMoreBtn" />}
    </View>
  );
}

const BarButton = (props: Parameters<typeof HeaderRoundButton>[0]) => (
  <IconButton iconSize={24} {...props} weight="solid" iconColor="realBlack" />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    width: '100%',
    paddingTop: uiConstants.HEADER_BUTTONS_TOP,
    pointerEvents: 'box-none',
  },
  overPicture: { minHeight: uiConstants.HEADER_BUTTONS_TOP + 45, paddingHorizontal: 15 },
  name: { flex: 1, color: vardumColors.b30 },
});
