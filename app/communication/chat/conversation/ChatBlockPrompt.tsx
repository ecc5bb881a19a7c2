import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { asPlainWords } from '@/components/kit/texts/textSegments';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { isolateName } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = {
  participantFullName: string;
  handleReportClick: () => void;
  toggleChatUserBlocking: () => void;
  handleAllowClick: () => void;
};

/** Stands in place of the field until the member has decided whether to talk with who has written. */
export function ChatBlockPrompt({
  participantFullName,
  handleReportClick,
  toggleChatUserBlocking,
  handleAllowClick,
}: Props) {
  const { t } = useTexts();
  const row = turnedRow(useIsRightToLeft());
  const name = asPlainWords(isolateName(participantFullName, t('chat.block.allow_button')));
  const answers = [
    { key: 'report', color: vardumColors.red, onPress: handleReportClick },
    { key: 'decline', color: vardumColors.red, onPress: toggleChatUserBlocking },
    { key: 'allow', color: vardumColors.azureTwo, onPress: handleAllowClick },
  ];
  return (
    <View style={styles.prompt}>
      <View style={styles.box}>
        <TranslatedText size={14} lineHeight={20} color={vardumColors.b30} style={styles.text}>
          {t('chat.block.message', { participantFullName: name })}
        </TranslatedText>
      </View>
      <View style={[row, styles.answers]}>
        {answers.map(({ key, color, onPress }, index) => (
          <Fragment key={key}>
            {index > 0 && <View style={styles.separator} />}
            <Touchable role="button" onPress={onPress} style={styles.answer}>
              <Text bold center size={16} numberOfLines={1} color={color}>
                {t(`chat.block.${key}_button`)}
              </Text>
            </Touchable>
          </Fragment>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  prompt: { marginTop: 20, backgroundColor: vardumColors.white },
  box: {
    padding: 20,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: vardumColors.b90,
    backgroundColor: vardumColors.paleGreyTwo,
  },
  text: { textAlign: 'center' },
  answers: { height: 60 },
  answer: { flex: 1, justifyContent: 'center', height: 60, paddingHorizontal: 5 },
  separator: { width: 1, height: 30, backgroundColor: vardumColors.b90 },
});
