import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { FloatingHeader } from '@/components/kit/layout/FloatingHeader';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import { useScrolledPast } from '@/components/shared/headers/useScrolledPast';
import { uiConstants, vardumColors } from '@/core/tokens';
import { HEADER_PADDING } from '@/feed/solutions/headerPadding';
import { SolutionSections } from '@/feed/solutions/SolutionSections';

import { SolutionsLobbyHeader } from './SolutionsLobbyHeader';
import { TypingSearchBox } from './TypingSearchBox';

/** How much of the header is still in sight when the search box comes in above the page. */
const REST = 50;

/** The directory of whatever a newcomer may need. */
export function SolutionsHome() {
  const [headerBottom, setHeaderBottom] = useState(0);
  const { isPast, followScroll } = useScrolledPast(headerBottom - REST);
  return (
    <View style={styles.screen} testID="solutionsHome">
      <HeaderStatusBar barStyle={isPast ? 'dark-content' : 'light-content'} />
      <ScrollView
        scrollEventThrottle={50}
        keyboardShouldPersistTaps="always"
        onScroll={followScroll}
        contentContainerStyle={styles.content}>
        <SolutionsLobbyHeader onLayout={({ nativeEvent: { layout } }) => setHeaderBottom(layout.y + layout.height)} />
        <SolutionSections />
      </ScrollView>
      <FloatingHeader showFloatingHeader={isPast} style={styles.floating}>
        <TypingSearchBox isLightDesign />
      </FloatingHeader>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo },
  content: { paddingBottom: uiConstants.BOTTOM_TAB_BAR_HEIGHT },
  floating: {
    top: HEADER_PADDING + 15,
    borderBottomWidth: 0,
    backgroundColor: vardumColors.transparent,
  },
});
