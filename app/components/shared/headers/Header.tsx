import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { commonStyles, uiConstants, vardumColors, type ColorName } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { boardTypeColors } from '@/core/vocabulary/looks';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';

import { BetweenSides } from './BetweenSides';
import { HeaderStatusBar, type BarStyle } from './HeaderStatusBar';
import { SearchHeader } from './SearchHeader';

type LeftProps = {
  /** Stands on the left in place of any button. */
  leftComponent?: ReactNode;
  hasBackButton?: boolean;
  /** Glyphs are the app's own. */
  backIconName?: string;
  /** In place of going back. */
  backAction?: () => void;
  /** Of the back button. */
  testIdPrefix?: string;
  leftBtnIconName?: string;
  leftBtnAction?: () => void;
  /** Of the buttons on the left. */
  buttonColor?: ColorName;
};

type MiddleProps = {
  title?: string;
  titleOnPress?: () => void;
  subTitle?: string;
  /** Stands in the middle in place of a title. */
  titleComponent?: ReactNode;
  /** Follows the title. */
  counter?: ReactNode;
  titleColor?: string;
};

type SearchProps = {
  /** The search field is live: the header of a search screen. */
  searchMode?: boolean;
  searchAddressMode?: boolean;
  /** A header without a title has a search field, unless this is set. */
  isHideSearch?: boolean;
  /** The search that opens from here finds nothing but people. */
  peopleSearchOnly?: boolean;
  /** A post type or "event": the search has its colour and finds nothing else. */
  boardType?: string;
  /** Of the search field. */
  testId?: string;
};

type RightProps = {
  rightComponent?: ReactNode;
  /** Draws a button that closes. */
  closeAction?: () => void;
  rightBtnIconName?: string;
  rightBtnIconSize?: number;
  rightBtnAction?: () => void;
};

type Props = LeftProps &
  MiddleProps &
  SearchProps &
  RightProps & {
    backgroundColor?: string;
    barStyle?: BarStyle;
    withShadow?: boolean;
    withBorderBottom?: boolean;
    withHorizontalPadding?: boolean;
    style?: StyleProp<ViewStyle>;
  };

const goBack = () => {
  keyboard.dismiss();
  navigationService.goBack();
};

/** The bar at the top of most screens. */
export function Header({
  backgroundColor = vardumColors.white,
  barStyle = 'dark-content',
  withShadow = true,
  withBorderBottom = true,
  withHorizontalPadding = true,
  style,
  ...props
}: Props) {
  const { titleComponent, title, isHideSearch = false, searchMode = false } = props;
  const [leftWidth, setLeftWidth] = useState(0);
  const [rightWidth, setRightWidth] = useState(0);
  const measure = (keep: (width: number) => void) => (event: LayoutChangeEvent) => keep(event.nativeEvent.layout.width);

  const right = searchMode ? <CancelSearch boardType={props.boardType} /> : <RightSide {...props} />;
  return (
    <View
      style={[
        styles.bar,
        withHorizontalPadding && styles.padded,
        withBorderBottom && styles.line,
        { backgroundColor },
        withShadow && commonStyles.tinyShadow,
        style,
      ]}>
      <HeaderStatusBar barStyle={barStyle} />
      <View onLayout={measure(setLeftWidth)}>{!searchMode && <LeftSide {...props} />}</View>
      {titleComponent || title ? (
        <View style={styles.middle}>
          <BetweenSides leftWidth={leftWidth} rightWidth={rightWidth}>
            {titleComponent || <Title {...props} />}
          </BetweenSides>
        </View>
      ) : (
        <View style={[styles.search, { marginLeft: leftWidth && 10, marginRight: rightWidth && 10 }]}>
          {!isHideSearch && <Search {...props} />}
        </View>
      )}
      <View onLayout={measure(setRightWidth)} style={styles.rightSide}>
        {right}
      </View>
    </View>
  );
}

function LeftSide({
  leftComponent,
  hasBackButton = false,
  backIconName = 'back-arrow',
  backAction = goBack,
  testIdPrefix = '',
  leftBtnIconName,
  leftBtnAction,
  buttonColor = 'b30',
}: LeftProps) {
  if (leftComponent) return leftComponent;
  const look = { iconSize: 26, iconColor: buttonColor };
  if (hasBackButton) {
    return (
      <IconButton
        {...look}
        name={backIconName}
        hitSlop={{ left: 15, top: 5, right: 5, bottom: 5 }}
        onPress={backAction}
        testID={`${testIdPrefix}BackBtn`}
      />
    );
  }
  return leftBtnIconName ? (
    <IconButton {...look} name={leftBtnIconName} hitSlop={{ left: 15 }} onPress={leftBtnAction} />
  ) : null;
}

function Title({ title, titleOnPress, subTitle, counter, titleColor = vardumColors.b30 }: MiddleProps) {
  const texts = (
    <>
      <TurningRow text={title} style={styles.titleRow}>
        <Text center medium size={16} numberOfLines={1} color={titleColor} role="heading" style={styles.title}>
          {title}
        </Text>
        <View>{counter}</View>
      </TurningRow>
      {Boolean(subTitle) && (
        <Text center size={12} lineHeight={15} numberOfLines={1} color={vardumColors.b60}>
          {subTitle}
        </Text>
      )}
    </>
  );
  if (!titleOnPress) return texts;
  return (
    <Touchable activeOpacity={1} onPress={titleOnPress} style={styles.titleButton}>
      {texts}
    </Touchable>
  );
}

function Search({ searchMode = false, searchAddressMode, peopleSearchOnly = false, boardType, testId }: SearchProps) {
  const openSearch = () => {
    if (searchMode) return;
    navigationService.navigate(screenNames.Search, {
      peopleSearchOnly,
      withPeopleSearch: !boardType,
      themeColor: boardType && boardTypeColors[boardType],
      boardType,
      ...(boardType === entityTypes.EVENT && { singleEntityType: boardType }),
      ...(boardType && boardType !== entityTypes.EVENT && { showOnlyPostTypes: [boardType] }),
    });
  };
  return <SearchHeader {...{ searchMode, searchAddressMode, boardType, testId }} handleSearchFocus={openSearch} />;
}

function CancelSearch({ boardType = '' }: SearchProps) {
  const { t } = useTexts();
  return (
    <Touchable onPress={goBack} style={styles.right}>
      <Text size={16} lineHeight={30} color={boardTypeColors[boardType] ?? vardumColors.green}>
        {t('header.cancel_button')}
      </Text>
    </Touchable>
  );
}

function RightSide({
  rightComponent,
  closeAction,
  rightBtnIconName,
  rightBtnIconSize = 26,
  rightBtnAction,
}: RightProps) {
  const { t } = useTexts();
  // It may draw nothing at times, and then takes no room.
  if (rightComponent) return <View style={styles.right}>{rightComponent}</View>;
  const hitSlop = { right: 15, left: 5, top: 10, bottom: 10 };
  if (closeAction) {
    return (
      <IconButton
        name="close"
        iconSize={22}
        aria-label={t('common.buttons.close')}
        hitSlop={hitSlop}
        onPress={closeAction}
      />
    );
  }
  return rightBtnIconName ? (
    <IconButton name={rightBtnIconName} iconSize={rightBtnIconSize} hitSlop={hitSlop} onPress={rightBtnAction} />
  ) : null;
}

const styles = StyleSheet.create({
  bar: {
    zIndex: 1, // casts its shadow over the screen
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: uiConstants.NAVBAR_HEIGHT,
    paddingTop: uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT,
  },
  padded: { paddingHorizontal: 10 },
  line: { borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
  middle: { flex: 1, flexDirection: 'row', marginHorizontal: 10 },
  search: { flex: 1, flexDirection: 'row' },
  titleButton: { alignItems: 'center', maxWidth: '100%' },
  titleRow: { gap: 4, maxWidth: '100%' },
  title: { flexShrink: 1 },
  rightSide: { maxWidth: '40%' },
  right: { alignItems: 'flex-end' },
});
