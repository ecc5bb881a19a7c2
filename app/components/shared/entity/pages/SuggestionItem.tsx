import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon, VardumIcon } from '@/components/kit/icons';
import { dropShadow } from '@/components/kit/layout/dropShadow';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { removeAddressSuffix } from '@/core/text/addresses';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

/** A page, a place, or a title for a new page. */
export type PageSuggestion = {
  title: string;
  mediaUrl?: string;
  location?: string;
  pageId?: string;
  googlePlaceId?: string;
  isNewPage?: boolean;
  id?: string;
};

type Props = {
  item: PageSuggestion;
  onPressItem?: (choice: { item: PageSuggestion }) => void;
  /** A button that creates the page in place of the arrow. */
  isCreatableItem?: boolean;
  /** A frame and a dark title in place of a shadow and a coloured one. */
  isSecondaryStyle?: boolean;
  showLocation?: boolean;
  withArrow?: boolean;
  themeColor?: string;
  testID?: string;
};

const { azure, lightBlue, lightIndigo, lightIndigo10, green, green10, white } = vardumColors;

/** Where the picture is missing; in another theme it has the theme's own colour. */
const pictureLooks: Record<string, { backgroundColor: string; glyph: string }> = {
  [azure]: { backgroundColor: lightBlue, glyph: white },
  [lightIndigo]: { backgroundColor: lightIndigo10, glyph: lightIndigo },
  [green]: { backgroundColor: green10, glyph: green },
};

/** One page among those that a member may mean. */
export function SuggestionItem({
  item,
  onPressItem,
  isCreatableItem = false,
  isSecondaryStyle = false,
  showLocation = true,
  withArrow = true,
  themeColor = azure,
  testID,
}: Props) {
  const { t } = useTexts();
  const { title, mediaUrl, location } = item;
  const isRightToLeft = isRTL(title);
  const press = onPressItem && (() => onPressItem({ item }));
  const { glyph, ...block } = pictureLooks[themeColor] ?? { backgroundColor: themeColor, glyph: white };
  const pictureStyle = [styles.picture, isRightToLeft ? styles.atRight : styles.atLeft];
  return (
    <Touchable
      activeOpacity={press ? 0.5 : 1}
      disabled={!press}
      hitSlop={0}
      onPress={press}
      style={[turnedRow(isRightToLeft), styles.row, isSecondaryStyle ? styles.framed : styles.raised]}
      testID={testID}>
      {mediaUrl ? (
        <Image source={{ uri: mediaUrl }} style={pictureStyle} />
      ) : (
        <View style={[pictureStyle, block]}>
          <AwesomeIcon name="globe" weight="solid" size={28} color={glyph} />
        </View>
      )}
      <View style={styles.texts}>
        <Text bold alignLocale size={16} numberOfLines={1} color={isSecondaryStyle ? vardumColors.b30 : themeColor}>
          {title}
        </Text>
        {showLocation && (
          <View style={[turnedRow(isRightToLeft), styles.location]}>
            <VardumIcon name="location" size={16} color={location ? vardumColors.b60 : vardumColors.b80} />
            <Text size={13} numberOfLines={1} color={vardumColors.b60} style={styles.address}>
              {location ? removeAddressSuffix(location) : t('searchable_form.no_address')}
            </Text>
          </View>
        )}
      </View>
      {isCreatableItem ? (
        // The whole row is the button.
        <View style={[styles.create, { backgroundColor: themeColor }]}>
          <Text medium size={14} lineHeight={18} color={white}>
            {t('searchable_form.create')}
          </Text>
        </View>
      ) : (
        withArrow && (
          <AwesomeIcon
            name={isRightToLeft ? 'chevron-left' : 'chevron-right'}
            weight="solid"
            size={14}
            color={themeColor}
          />
        )
      )}
    </Touchable>
  );
}

SuggestionItem.itemDimension = 70;

const RADIUS = 10;

const styles = StyleSheet.create({
  row: {
    gap: 12,
    height: SuggestionItem.itemDimension,
    marginHorizontal: 15,
    marginBottom: 15,
    paddingHorizontal: 12,
    borderRadius: RADIUS,
    backgroundColor: white,
  },
  framed: { borderWidth: 1, borderColor: vardumColors.b90 },
  raised: dropShadow(vardumColors.realBlack, { opacity: 0.1, offsetY: 2, radius: 8 }),
  picture: { alignItems: 'center', justifyContent: 'center', width: 70, height: '100%' },
  atLeft: { marginLeft: -12, borderTopLeftRadius: RADIUS - 1, borderBottomLeftRadius: RADIUS - 1 },
  atRight: { marginRight: -12, borderTopRightRadius: RADIUS - 1, borderBottomRightRadius: RADIUS - 1 },
  texts: { flex: 1, gap: 4 },
  location: { gap: 4 },
  address: { flexShrink: 1 },
  create: { justifyContent: 'center', height: 36, paddingHorizontal: 15, borderRadius: 18 },
});
