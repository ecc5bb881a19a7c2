import { useEffect, useState, type ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useAnimation } from '@/components/kit/hooks/useAnimation';
import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';
import { Spinner } from '@/components/kit/states/Spinner';
import type { SolutionRecord } from '@/core/records/schemes';
import { uiConstants, vardumColors } from '@/core/tokens';
import { getSolutionsCarousel, removeSolutionsCarrousel } from '@/store/actions/solutionActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { slotPath } from '@/store/slots/paths';

import { carouselKinds } from './carouselKinds';
import { SolutionCarousel } from './SolutionCarousel';
import { NothingYet } from '../NothingYet';

type Props = { solution: SolutionRecord & { tagName: string } };

/** The carousels of a solution are kept while its screen is open. Gives what each request has come to, once all have. */
function useCarousels(id: string, tag: string) {
  const dispatch = useAppDispatch();
  const [answers, setAnswers] = useState<PromiseSettledResult<void>[]>();
  useEffect(() => {
    let isOpen = true;
    const requests = carouselKinds.map(({ type, describe }) =>
      dispatch(
        getSolutionsCarousel({
          reducerStatePath: slotPath('solutions', 'carousels', id, type),
          query: describe(tag),
        }),
      ),
    );
    void Promise.allSettled(requests).then(settled => isOpen && setAnswers(settled));
    return () => {
      isOpen = false;
      for (const { type } of carouselKinds) dispatch(removeSolutionsCarrousel({ type, id }));
    };
  }, [dispatch, id, tag]);
  return answers;
}

/** What the community recommends for a solution, a carousel for each kind. */
export function SolutionCarousels({ solution }: Props) {
  const { id = solution.tagName, tagName } = solution;
  const { height } = useWindowDimensions();
  const answers = useCarousels(id, tagName);
  const isEmpty = useAppSelector(({ solutions }) =>
    Object.values(solutions.carousels[id] ?? {}).every(({ data }) => !data?.length),
  );
  if (!answers) {
    return (
      <View style={[styles.loading, { height: (2 / 3) * height }]}>
        <Spinner size="large" color={vardumColors.green} />
      </View>
    );
  }
  if (isEmpty) {
    // One that has failed is left out beside others; alone, it may be all there is.
    const failure = answers.find(each => each.status === 'rejected');
    if (failure) throw failure.reason;
    return (
      <FadingIn>
        <NothingYet />
      </FadingIn>
    );
  }
  return (
    <FadingIn>
      <ScrollView contentContainerStyle={styles.content}>
        {carouselKinds.map(kind => (
          <ItemErrorBoundary key={kind.type} boundaryName="SolutionSuggestedCarousel">
            <SolutionCarousel kind={kind} id={id} solution={solution} />
          </ItemErrorBoundary>
        ))}
      </ScrollView>
    </FadingIn>
  );
}

function FadingIn({ children }: { children: ReactNode }) {
  const opacity = useAnimation({ initialValue: 0, value: 1, duration: 250, delay: 250 });
  return <Animated.View style={[styles.screen, { opacity }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  loading: { alignItems: 'center', justifyContent: 'center' },
  content: { paddingBottom: uiConstants.BOTTOM_TAB_BAR_HEIGHT },
});
