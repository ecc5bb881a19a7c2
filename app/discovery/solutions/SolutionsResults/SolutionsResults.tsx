import { useEffect } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

import { useAnimation } from '@/components/kit/hooks/useAnimation';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { pick } from '@/core/collections';
import type { SolutionRecord } from '@/core/records/schemes';
import { isRTL } from '@/core/text/direction';
import { uiConstants, vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { solutionTypes } from '@/core/vocabulary/solutions';
import { handleOnPressBySolutionType } from '@/feed/solutions/openSolution';
import { TagView } from '@/feed/solutions/TagView';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';

import { SolutionCarousels } from './SolutionCarousels';
import { useSolutionView } from '../useSolutionView';

/** What comes of a solution: the next question, or what the community recommends. */
export function SolutionsResults({ route: { params } }: Pick<ScreenProps<'SolutionsResults'>, 'route'>) {
  const { name, tagName } = params;
  const isNothing = !name && !tagName;
  useEffect(() => {
    if (isNothing) navigationService.resetToScreen(screenNames.SolutionsHome);
  }, [isNothing]);
  return isNothing ? null : <Results solution={{ ...params, name: name ?? '' }} />;
}

function Results({ solution }: { solution: SolutionRecord }) {
  const { solutionType, tagName } = solution;
  useSolutionView(screenNames.SolutionsResults, solution);
  const opacity = useAnimation({ initialValue: 0, value: 1, duration: 250, delay: 250 });
  return (
    <Animated.View style={[styles.screen, { opacity }]} testID="solutionsResults">
      {solutionType === solutionTypes.TREE && <Tree tree={solution} />}
      {solutionType === solutionTypes.TAG && tagName && (
        <SolutionCarousels key={tagName} solution={{ ...solution, tagName }} />
      )}
    </Animated.View>
  );
}

/** The question that leads on, and its answers. */
function Tree({ tree }: { tree: SolutionRecord }) {
  const { connectionQuestion, solutionChildren = [] } = tree;
  const parent = pick(tree, ['id', 'name', 'solutionType']);
  const openTag = (tag: SolutionRecord) =>
    navigationService.navigate(screenNames.SolutionTagResultsView, { ...tag, parent });
  return (
    <ScrollView contentContainerStyle={styles.tree}>
      {Boolean(connectionQuestion) && (
        <Text bold alignLocale size={22} lineHeight={28} color={vardumColors.b30} role="heading">
          {connectionQuestion}
        </Text>
      )}
      <View style={[turnedRow(isRTL(connectionQuestion || tree.name)), styles.answers]}>
        {solutionChildren.map(child => (
          <TagView
            key={child.id ?? child.name}
            item={child}
            onPress={handleOnPressBySolutionType({ child, onPressTag: openTag })}
          />
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo },
  tree: { gap: 20, padding: 15, paddingBottom: uiConstants.BOTTOM_TAB_BAR_HEIGHT },
  answers: { flexWrap: 'wrap', gap: 10 },
});
