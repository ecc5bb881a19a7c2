import type { ReactNode } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { isHebrewOrArabic } from '@/core/text/direction';
import { uiConstants, vardumColors } from '@/core/tokens';
import { navigationService } from '@/shell/navigation/navigationService';

import { CreateLink } from './CreateLink';
import { getTitleSize } from './titleSize';
import { HeaderStatusBar } from '../../headers/HeaderStatusBar';
import { OptionsSelector } from '../options/OptionsSelector';

type Props = {
  image?: ImageSourcePropType;
  title?: string;
  subTitle?: string;
  optionsList?: readonly string[];
  /** Of the chosen option. */
  color?: string;
  chosenIndex?: number;
  selectOptionAction?: (index: number) => void;
  showOptionAll?: boolean;
  withBackButton?: boolean;
  createAction?: () => void;
  createBtnText?: string;
  /** Over the picture, above the options. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

const PADDING = 20;

/** A tall picture with the title of what is listed below it. */
export function EntityImageHeader({
  image,
  title = '',
  subTitle,
  optionsList,
  color,
  chosenIndex,
  selectOptionAction = () => {},
  showOptionAll = true,
  withBackButton = true,
  createAction,
  createBtnText,
  children,
  style,
}: Props) {
  const isOther = isHebrewOrArabic(subTitle);
  const titleSize = getTitleSize(title, useWindowDimensions().width - 2 * PADDING, 32);
  return (
    <View style={[styles.header, style]}>
      <HeaderStatusBar barStyle="light-content" />
      <Image source={image} style={styles.picture} />
      <View style={styles.titles}>
        <Text bold center role="heading" size={titleSize} lineHeight={35} numberOfLines={2} color={vardumColors.white}>
          {title}
        </Text>
        <Text
          bold
          center
          size={isOther ? 18 : 16}
          lineHeight={isOther ? 24 : 18}
          numberOfLines={2}
          color={vardumColors.white}>
          {subTitle}
        </Text>
      </View>
      {children && <View style={styles.band}>{children}</View>}
      {optionsList && (
        <OptionsSelector
          optionsList={optionsList}
          color={color}
          selectedOptionIndex={chosenIndex}
          selectOption={selectOptionAction}
          showOptionAll={showOptionAll}
          style={styles.options}
          optionStyle={styles.option}
          textStyle={styles.optionText}
        />
      )}
      {withBackButton && (
        <IconButton
          name="back-arrow"
          iconColor="white"
          iconSize={26}
          hitSlop={{ left: 15, right: 15, top: 15, bottom: 30 }}
          onPress={() => navigationService.goBack()}
          style={[styles.corner, styles.back]}
        />
      )}
      {createAction && (
        <CreateLink
          text={createBtnText}
          color={vardumColors.white}
          onPress={createAction}
          testID="createEvent"
          style={[styles.corner, styles.create]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { width: '100%', height: 240 + uiConstants.NAVBAR_TOP_MARGIN, backgroundColor: vardumColors.white },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  titles: {
    ...StyleSheet.absoluteFill,
    gap: 3,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: PADDING,
    paddingBottom: 10,
  },
  band: { position: 'absolute', left: 0, right: 0, bottom: 40, alignItems: 'center' },
  options: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 15,
    paddingBottom: 5,
    backgroundColor: vardumColors.transparent,
  },
  option: { borderWidth: 0, borderRadius: 35, backgroundColor: vardumColors.lightWhite },
  optionText: { color: vardumColors.white },
  corner: { position: 'absolute', top: 25 + uiConstants.NAVBAR_TOP_MARGIN, zIndex: 1 },
  back: { left: 12 },
  create: { right: 12 },
});
