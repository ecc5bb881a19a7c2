import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { i18n } from './i18n';
import { useTexts } from './useTexts';

function CancelButton() {
  const { t } = useTexts();
  return <Text>{t('common.buttons.cancel')}</Text>;
}

it('an open screen follows the language', async () => {
  await i18n.setLocale('en');
  render(<CancelButton />);
  expect(screen.getByText('Cancel')).toBeTruthy();
  const translate = jest.spyOn(i18n, 't').mockReturnValue('ביטול');
  await act(() => i18n.setLocale('he'));
  expect(screen.getByText('ביטול')).toBeTruthy();
  translate.mockRestore();
  await act(() => i18n.setLocale('en'));
});
