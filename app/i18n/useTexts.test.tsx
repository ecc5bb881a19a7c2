import { act, render, renderHook, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { getDateInEnglish } from '@/core/dates/dateNames';
import { translateTimeAMPM } from '@/core/dates/formats';
import { dateAndTimeFormats } from '@/core/vocabulary/dates';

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

it('nothing keeps what it was told in another language', async () => {
  const { result } = renderHook(useTexts);
  const { t, p, ago, dates } = result.current;
  await act(() => i18n.setLocale('de'));
  expect([t, p, ago, dates].filter(lookUp => Object.values(result.current).includes(lookUp))).toEqual([]);
  await act(() => i18n.setLocale('en'));
});

function Start() {
  const { dates } = useTexts();
  return <Text testID="start">{dates.getFormattedDateAndTime('2026-05-01T21:30', dateAndTimeFormats.dateTime)}</Text>;
}

it('dates on an open screen take the names of each language, and English ones for the server', async () => {
  render(<Start />);
  for (const [language, text] of [
    ['de', 'Freitag, Mai 1. um 9:30 PM'],
    ['ko', '금요일, 5월 1일 · 9:30 PM'],
    ['he', 'שישי, מאי 1 בשעה \u200E9:30 PM'],
    ['en', 'Friday, May 1st at 9:30 PM'],
  ] as const) {
    await act(() => i18n.setLocale(language));
    expect(screen.getByTestId('start')).toHaveTextContent(text);
    expect(getDateInEnglish('2026-05-01', dateAndTimeFormats.dayMonthYear)).toBe('01 May, 2026');
    expect(translateTimeAMPM('2026-05-01T21:30')).toBe('9:30PM');
  }
});
