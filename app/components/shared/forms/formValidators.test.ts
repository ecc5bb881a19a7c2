import { appConfig } from '@/core/config/appConfig';

import { formValidators, regexs, type Validator } from './formValidators';

const { email, url, time, minLength, maxLength, minWords, maxWords } = formValidators;
const relayed = `noa@facebook.${new URL(appConfig.web.url).hostname}`;

it.each<[string, Validator, Record<string, boolean>]>([
  [
    'email',
    email(),
    {
      '': true,
      'noa.berg+berlin@mail.example.org': true,
      '"noa berg"@example.org': true,
      'noa@[127.0.0.1]': true,
      'noa@example': false,
      'noa berg@example.org': false,
      'noa.@example.org': false,
      'noa@example.org ': false,
      [relayed]: false,
    },
  ],
  [
    'url',
    url(),
    {
      '': true,
      'example.org': true,
      'HTTPS://www.my-site.example.org:8080/a?b and more': true,
      'site.community': true,
      'see\nexample.org': true,
      'see example.org': false,
      example: false,
    },
  ],
  ['time', time(), { '': true, 'at 9:30 pm': true, '930PM': true, '25:00pm': true, '13:00': false }],
  ['minLength', minLength(2), { ab: true, a: false }],
  ['maxLength', maxLength(2), { ab: true, abc: false }],
  ['minWords', minWords(2), { 'one  two': true, ' one ': false }],
  ['maxWords', maxWords(2), { '': true, 'one two ': true, 'one two\nthree': false }],
])('%s knows what is valid', (_, validate, cases) => {
  expect(Object.fromEntries(Object.keys(cases).map(text => [text, validate(text).isValid]))).toEqual(cases);
});

it.each([
  [minLength(2), 'Min. 2 chars'],
  [minLength(2, 'Too short'), 'Too short'],
  [email(''), 'Please enter a valid Email'],
])('says what is wrong', (validate, errorText) => {
  expect(validate('a')).toEqual({ isValid: false, errorText });
});

it('reads an amount with at most two decimals', () => {
  const amounts = ['12', '12.5', '12.50', '12.', '.5', '12.345', ''];
  expect(amounts.filter(amount => regexs.isNumberWithAllowedDecimal.test(amount))).toEqual(amounts.slice(0, 4));
});
