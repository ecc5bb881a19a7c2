import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { HTMLView } from './HTMLView';

const looksOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

it('draws markup as one text, with the looks of its tags', () => {
  render(
    <HTMLView
      html="<p>One <b>bold</b></p><p>Two<br/>three</p>"
      baseFontStyle={{ color: 'red' }}
      tagsStyles={{ b: { fontSize: 30 } }}
    />,
  );
  expect(screen.getByText('One bold\nTwo\nthree').props.numberOfLines).toBe(1);
  expect(looksOf('bold')).toMatchObject({ fontWeight: '700', fontSize: 30 });
});

it.each([
  ['<p></p><p>One</p><br><p>Two</p>', 'One\n\nTwo'],
  ['One<br><div><p>Two</p></div>', 'One\nTwo'],
  [
    'Buy<ul>\n<li>rice</li><li>salt</li></ul>',
    'Buy\n\u00A0\u00A0\u00A0\u00A0•\u00A0rice\n\u00A0\u00A0\u00A0\u00A0•\u00A0salt',
  ],
  ['<ol><li>rice</li></ol>', '\u00A0\u00A0\u00A0\u00A01.\u00A0rice'],
])('breaks the lines of %j', (html, text) => {
  render(<HTMLView html={html} />);
  expect(screen.getByText(text, { normalizer: written => written })).toBeTruthy();
});

it('tells which link was pressed, if anybody asks', () => {
  const onLinkPress = jest.fn();
  const html = 'By <a href="https://a.example">Dana</a>, <a href="javascript:x()">no link</a>';
  render(<HTMLView html={html} onLinkPress={onLinkPress} />);
  fireEvent.press(screen.getByText('Dana'));
  fireEvent.press(screen.getByText('no link'));
  expect(onLinkPress.mock.calls).toEqual([['https://a.example']]);
  screen.rerender(<HTMLView html={html} />);
  expect(screen.getByText('Dana').props.onPress).toBeUndefined();
});

it('lies from right to left for Hebrew inside tags', () => {
  render(<HTMLView html="<p><b>שלום</b> Dana</p>" wrapperProps={{ testID: 'text' }} />);
  expect(StyleSheet.flatten(screen.getByTestId('text').props.style)).toMatchObject({ writingDirection: 'rtl' });
});
