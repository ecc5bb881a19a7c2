import type { ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useAnimation } from '@/components/kit/hooks/useAnimation';
import { Spinner } from '@/components/kit/states/Spinner';
import { Image } from '@/components/media/Image';
import { ListCoverPlaceholder } from '@/components/shared/entity/lists/ListCoverPlaceholder';
import { HeaderRoundButton } from '@/components/shared/headers/HeaderRoundButton';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import type { ListRecord } from '@/core/records/community';
import { commonStyles, uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { FOLDED_HEIGHT } from '../map/ListMap';

type Props = {
  /** The cover, or the map of the list's places. */
  picture: ReactNode;
  isMapExpanded: boolean;
  goBack: () => void;
  isSaved: boolean;
  toggleSaved: () => void;
  isChangingCity: boolean;
  /** What scrolls away with the picture: all that stands above the items. */
  children: ReactNode;
};

/** The top of a list, with its buttons over the picture. */
export function ListHead({ picture, isMapExpanded, goBack, isSaved, toggleSaved, isChangingCity, children }: Props) {
  const { t } = useTexts();
  return (
    <View>
      <HeaderStatusBar barStyle="dark-content" />
      {picture}
      {children}
      <ChangePill isShown={isChangingCity} />
      <HeaderRoundButton name="back-arrow" onPress={goBack} style={[styles.button, styles.left]} testID="listBackBtn" />
      {!isMapExpanded && (
        <HeaderRoundButton
          name="z-save-fill"
          iconSize={18}
          aria-label={t(`list.view.action_sheets.${isSaved ? 'unsave' : 'save'}`)}
          onPress={toggleSaved}
          style={[styles.button, styles.right, isSaved && styles.saved]}
          testID="listSaveBtn"
        />
      )}
    </View>
  );
}

export const ListCover = ({ list: { media } }: { list: ListRecord }) =>
  media?.url ? (
    <Image
      showCredits
      creditsMarginBottom={20}
      source={{ uri: media.url }}
      extraInfo={media.extraInfo ?? undefined}
      style={[styles.cover, styles.loading]}
    />
  ) : (
    <ListCoverPlaceholder style={styles.cover} />
  );

/** Comes in from above while the items of another city load. */
function ChangePill({ isShown }: { isShown: boolean }) {
  const { width } = useWindowDimensions();
  const top = useAnimation({ initialValue: ABOVE, value: isShown ? BELOW_EDGE : ABOVE, duration: 350 });
  return (
    <Animated.View style={[styles.pill, { left: (width - 40) / 2, transform: [{ translateY: top }] }]}>
      <Spinner size="small" color={vardumColors.green} style={styles.spinner} />
    </Animated.View>
  );
}

const ABOVE = -100;
const BELOW_EDGE = 15;

const styles = StyleSheet.create({
  cover: { width: '100%', height: FOLDED_HEIGHT },
  loading: { backgroundColor: vardumColors.b90 },
  button: { position: 'absolute', top: uiConstants.HEADER_BUTTONS_TOP, zIndex: 2 },
  left: { left: 15 },
  right: { right: 15 },
  saved: { backgroundColor: vardumColors.green },
  spinner: { margin: 0 },
  pill: {
    position: 'absolute',
    top: uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT,
    zIndex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: vardumColors.white,
    ...commonStyles.smallShadow,
  },
});
