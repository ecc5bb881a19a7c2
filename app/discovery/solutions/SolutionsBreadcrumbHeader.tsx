import type { ComponentProps } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { useAnimation } from '@/components/kit/hooks/useAnimation';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { hasNativeDriver } from '@/components/kit/layout/nativeDriver';
import { sideways } from '@/components/kit/layout/sideways';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { uiConstants, vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import type { HeaderPart } from '@/shell/navigation/featureScreens';
import { navigationService } from '@/shell/navigation/navigationService';

import { BreadcrumbChip } from './BreadcrumbChip';

type Solution = { name?: string; tagName?: string; parent?: Solution };

/** One after the other, and then leaves. A second tap begins anew, so that it leads no further than the first. */
const fadeOut = (opacities: Animated.Value[], leave: () => void) =>
  Animated.sequence(
    opacities.map(opacity => Animated.timing(opacity, { toValue: 0, duration: 150, useNativeDriver: hasNativeDriver })),
  ).start(({ finished }) => finished && leave());

/** Where the member is among the solutions: the parent solution and the current one, each with a way out of it. */
export function SolutionsBreadcrumbHeader({ route: { params } }: ComponentProps<HeaderPart>) {
  const { name, tagName, parent }: Solution = params;
  const { t } = useTexts();
  const isRightToLeft = useIsRightToLeft();
  const first = useAnimation({ initialValue: 0, value: 1 }); // the chevron's, too
  const second = useAnimation({ initialValue: 0, value: parent ? 1 : 0 });

  const closeAll = () =>
    parent
      ? fadeOut([second, first], () => navigationService.resetToScreen(screenNames.SolutionsHome))
      : fadeOut([first], () => navigationService.goBack());
  const stepBack = () => (parent ? fadeOut([second], () => navigationService.goBack()) : closeAll());

  const current = { text: name ?? tagName ?? '', close: stepBack };
  const chips = parent ? [{ text: parent.name ?? '', close: closeAll }, current] : [current];

  return (
    <View style={[turnedRow(isRightToLeft), styles.header]}>
      <Animated.View style={{ opacity: first }}>
        <IconButton
          isAwesomeIcon
          name={isRightToLeft ? 'chevron-right' : 'chevron-left'}
          weight="solid"
          iconSize={20}
          iconColor="green"
          aria-label={t('page.create.part2.go_back')}
          hitSlop={uiConstants.BTN_HITSLOP_15}
          onPress={stepBack}
          testID="breadcrumbBackBtn"
        />
      </Animated.View>
      <ScrollView {...sideways} contentContainerStyle={[turnedRow(isRightToLeft), styles.chips]}>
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
    paddingTop: uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT + 10, // lower on a phone with a notch
    paddingBottom: 15,
    paddingHorizontal: 10,
    backgroundColor: vardumColors.white,
  },
  chips: { flexGrow: 1, gap: 10, paddingHorizontal: 10 },
});
