import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useRevocableSubmit } from '@/components/kit/hooks/useRevocableSubmit';
import { Text } from '@/components/kit/texts/Text';
import { CountriesIcons } from '@/components/shared/CountriesIcons';
import { vardumColors } from '@/core/tokens';

import type { Way } from './matchNationality';

const looks = {
  filled: { color: vardumColors.white, style: { backgroundColor: vardumColors.green } },
  outlined: { color: vardumColors.green, style: { borderWidth: 1, borderColor: vardumColors.green } },
  plain: { color: vardumColors.green, style: { minHeight: 60 } },
};

export type Answer = {
  text: string;
  look: keyof typeof looks;
  /** The wizard waits for it, and so do the other answers. */
  onPress: (signal: AbortSignal) => Promise<void>;
  testID?: string;
};

type Props = Way & { question: string; questionWidth?: number; answers: Answer[] };

/** Asks the member, over the first step, how the two countries are meant. */
export function ChoicePrompt({ originCountry, destinationCountry, question, questionWidth, answers }: Props) {
  const [given, setGiven] = useState<number>();
  const { submit, isBusy } = useRevocableSubmit('', (signal, answer: Answer) => answer.onPress(signal));

  return (
    <View style={styles.place}>
      <ScrollView style={styles.card} contentContainerStyle={styles.content}>
        <CountriesIcons
          originCountry={destinationCountry}
          destinationCountry={originCountry}
          size={50}
          originCountryIconStyle={styles.below}
          destinationCountryIconStyle={styles.overlapping}
        />
        <Text center size={16} lineHeight={22} color={vardumColors.b30} style={{ maxWidth: questionWidth }}>
          {question}
        </Text>
        <View style={styles.answers}>
          {answers.map((answer, index) => {
            const { color, style } = looks[answer.look];
            const isWaiting = isBusy && given === index;
            return (
              <Touchable
                key={index}
                disabled={isBusy}
                aria-busy={isWaiting}
                activeOpacity={0.5}
                onPress={() => {
                  setGiven(index);
                  void submit(answer);
                }}
                style={[styles.answer, style]}
                testID={answer.testID}>
                {isWaiting ? (
                  <ActivityIndicator size="small" color={color} />
                ) : (
                  <Text center bold={answer.look === 'filled'} size={14} color={color}>
                    {answer.text}
                  </Text>
                )}
              </Touchable>
            );
          })}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  // Beside the card the dimmed screen can be touched.
  place: { flex: 1, justifyContent: 'center', padding: 15, pointerEvents: 'box-none' },
  card: { flexGrow: 0, borderRadius: 10, backgroundColor: vardumColors.white },
  content: { alignItems: 'center', gap: 15, paddingHorizontal: 15, paddingTop: 25, paddingBottom: 15 },
  below: { zIndex: 0 },
  overlapping: { marginLeft: -7 },
  answers: { alignSelf: 'stretch', gap: 10 },
  answer: {
    minHeight: 50,
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 10,
  },
});
