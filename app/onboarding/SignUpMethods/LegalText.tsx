import type { ComponentProps } from 'react';

import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { appConfig } from '@/core/config/appConfig';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

type Page = 'terms' | 'privacy';

const openPage = (page: Page) =>
  navigationService.navigate(screenNames.WebView, { title: ' ', url: `${appConfig.web.url}/${page}` });

type Props = Omit<ComponentProps<typeof TranslatedText>, 'children' | 'map'> & {
  /** Of the sentence; its slots become links to the two pages. */
  textKey: string;
  termsKey: string;
  linkProps: ComponentProps<typeof TranslatedText>;
};

/** What the newcomer agrees to, with links to the terms and to the privacy policy. */
export function LegalText({ textKey, termsKey, linkProps, ...textProps }: Props) {
  const { t } = useTexts();
  const link = (key: string, page: Page) => ({
    ...linkProps,
    text: t(key),
    role: 'link' as const,
    onPress: () => openPage(page),
    // For the browser's keyboard; phones have their own ways into a text.
    tabIndex: 0,
    onKeyDown: ({ key: pressed }: { key?: string }) => pressed === 'Enter' && openPage(page),
  });
  return (
    <TranslatedText
      {...textProps}
      map={[link(termsKey, 'terms'), link('onboarding.sign_up.legal.privacy_policy', 'privacy')]}>
      {t(textKey)}
    </TranslatedText>
  );
}
