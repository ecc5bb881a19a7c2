import { StyleSheet } from 'react-native';

import { commonStyles, vardumColors } from '@/core/tokens';

/** Of the blurred picture behind the card. */
export const COVER_HEIGHT = 240;

/** A round picture that lies half on the card's upper edge. */
export const PICTURE_SIDE = 84;

/** What the card's sections leave free of the window's width, and how a row of members reckons it. */
export const CARD_MARGIN = 56;
export const SECTION_MARGIN = 60;

const CARD_DISTANCE = 10;
export const CARD_PADDING = CARD_MARGIN / 2 - CARD_DISTANCE;

/** One member's picture with the gap after it. */
export const AVATAR_GAP = 5;
export const AVATAR_PLACE = 30 + AVATAR_GAP;

export const cardStyles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 15,
    marginTop: 100,
    marginHorizontal: CARD_DISTANCE,
    marginBottom: 15,
    paddingTop: PICTURE_SIDE / 2 + 15,
    paddingHorizontal: CARD_PADDING,
    paddingBottom: 20,
    borderRadius: 15,
    backgroundColor: vardumColors.white,
    ...commonStyles.smallShadow,
  },
});
