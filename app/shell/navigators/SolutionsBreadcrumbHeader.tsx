import { Animated, ScrollView, StyleSheet, TouchableWithoutFeedback, View } from 'react-native';

import { useAnimation } from '@/components/kit/hooks/useAnimation';
import { AwesomeIcon } from '@/components/kit/icons/AwesomeIcon';
import { hasNativeDriver } from '@/components/kit/layout/nativeDriver';
import { uiConstants, vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';

import { BreadcrumbChip } from './BreadcrumbChip';

type Solution = { name?: string; tagName?: string; parent?: Solution };
type Props = { solution: Solution };

/** One after the other. */
const fadeOut = (...opacities: Animated.Value[]) =>
  Animated.sequence(
    opacities.map(opacity => Animated.timing(opacity, { toValue: 0, duration: 150, useNativeDriver: hasNativeDriver })),
  );

/** Where the member is among the solutions: the parent solution and the current one, each with a way out of it. */
export function SolutionsBreadcrumbHeader({ solution: { name, tagName, parent } }: Props) {
  const first = useAnimation({ initialValue: 0, value: 1 }); // the chevron's, too
  const second = useAnimation({ initialValue: 0, value: parent ? 1 : 0 });

  const closeAll = () =>
    parent
      ? fadeOut(second, first).start(() => navigationService.resetToScreen(screenNames.SolutionsHome))
      : fadeOut(first).start(() => navigationService.goBack());
  const stepBack = () => (parent ? fadeOut(second).start(() => navigationService.goBack()) : closeAll());

  const current = { text: name ?? tagName ?? '', close: stepBack };
  const chips = parent ? [{ text: parent.name ?? '', close: closeAll }, current] : [current];

  return (
    <View style={styles.header}>
      <TouchableWithoutFeedback onPress={stepBack} hitSlop={uiConstants.BTN_HITSLOP_15} testID="breadcrumbBackBtn">
        <Animated.View style={{ opacity: first }}>
          <AwesomeIcon name="chevron-left" weight="solid" size={20} color={vardumColors.green} />
        </Animated.View>
      </TouchableWithoutFeedback>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {chips.map(({ text, close }, index) => (
          <Animated.View key={index} style={{ opacity: index === 0 ? first : second }}>
            <BreadcrumbChip text={text} onPressCancel={close} />
          </Animated.View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'baseline',
    paddingTop: uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT + 10, // lower on a phone with a notch
    paddingLeft: 15,
    backgroundColor: vardumColors.white,
  },
  chips: { gap: 10, paddingHorizontal: 15, paddingBottom: 15 },
});
