import { useRef, useState } from 'react';

import { Text } from '@/components/kit/texts/Text';
import { isAppAdmin } from '@/core/roles';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import type { StoreState } from '@/store/state';

import { translationClient } from './translationClient';

/** Administrators look after communities whose language they may not read. */
const mayTranslate = ({ auth: { user } }: StoreState) =>
  Boolean(user && isAppAdmin(user) && user.settings?.language !== user.community?.defaultLanguage);

type Props = {
  /** The text as it was written. */
  initialValue: string;
  /** Receives the text to show. */
  onChange: (text: string) => void;
};

/** Turns a text into English, and back. */
export function TranslateButton(props: Props) {
  return useAppSelector(mayTranslate) ? <Toggle {...props} /> : null;
}

type Mode = 'see_translation' | 'loading' | 'see_original' | 'error';

function Toggle({ initialValue, onChange }: Props) {
  const { t } = useTexts();
  const [mode, setMode] = useState<Mode>('see_translation');
  const translation = useRef<string>(undefined);

  const translate = async () => {
    if (translation.current === undefined) {
      setMode('loading');
      const [first] = await translationClient.translateToEnglish(initialValue);
      translation.current = first?.translatedText;
    }
    if (translation.current !== undefined) onChange(translation.current);
    setMode(translation.current === undefined ? 'error' : 'see_original');
  };
  const press = () => {
    if (mode === 'see_translation') void translate();
    if (mode !== 'see_original') return;
    onChange(initialValue);
    setMode('see_translation');
  };

  return (
    <Text bold size={10} lineHeight={20} color={vardumColors.b30} role="button" onPress={press}>
      {t(`common.buttons.translate.${mode}`)}
    </Text>
  );
}
