import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { Text } from '@/components/kit/texts/Text';
import { TextArea } from '@/components/shared/TextArea/TextArea';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = { text: string; onChange: (text: string) => void; onFocus?: () => void };

/** A field that opens when the member wants to say more. */
export function OwnWords({ text, onChange, onFocus }: Props) {
  const { t } = useTexts();
  const [hadText] = useState(Boolean(text));
  const [isOpen, setIsOpen] = useState(hadText);
  const invitation = t('posts.introduction.about_placeholder');
  if (!isOpen) {
    return (
      <Touchable onPress={() => setIsOpen(true)} style={[styles.box, styles.closed]} testID="introductionAddText">
        <Text center size={16} lineHeight={22} color={vardumColors.b60}>
          {invitation}
        </Text>
      </Touchable>
    );
  }
  return (
    <TextArea
      autoFocus={!hadText}
      value={text}
      onChange={onChange}
      onFocus={onFocus}
      defaultHeight={80}
      maxHeight={240}
      aria-label={invitation}
      style={styles.box}
      testID="introductionText"
    />
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 80, padding: 10, borderWidth: 1, borderRadius: 10, borderColor: vardumColors.b80 },
  closed: { justifyContent: 'center', borderStyle: 'dashed' },
});
