import { addSpaceOnCapitalsAndCapitalize, snakeToCamel, toLowerStartCase } from './casing';
import { stringToColor } from './colors';
import { isolateName, isRTL } from './direction';
import { isOnlyEmoji, substringWithEmoji } from './emoji';
import { enrichTextWithLinks } from './links';
import { findAndEncodeUnclosedHtmlTags, noHTMLtags } from './markup';
import { getInitials, getLastName, possesify } from './names';
import { getCurrencySign, numberWithCommas, toCurrency } from './numbers';
import { isObjectID } from './serverValues';
import { arrayToStringWithComma, shortenLongWords, trimEndString } from './shortening';
import { getQueriesFromUrl, getQueryStringParams, increaseQuality, prefixWebsite } from './urls';

/** Each row: what the function is given, and what it answers. */
const table = <Input, Output>(name: string, read: (input: Input) => Output, rows: [Input, Output][]) =>
  test.each(rows)(`${name}: %j gives %j`, (input, expected) => expect(read(input)).toEqual(expected));

describe('names', () => {
  table('getInitials', getInitials, [
    ['Maya (Studio)', 'MS'],
    ['dana ben david', 'DD'],
    ['Dana', 'D'],
    ['  Dana   Levi ', 'DL'],
    ['🌻 Noa', '🌻N'],
    ['דנה לוי', 'דל'],
    ['', ''],
    [undefined, ''],
  ]);
  table('getLastName', getLastName, [
    ['Dana ben  David', 'ben David'],
    ['Dana', ''],
  ]);
  table('possesify', possesify, [
    ['Dana Levi', "Dana's"],
    ['דנה לוי', "\u202Aדנה's"],
  ]);
});

describe('direction', () => {
  table<unknown, boolean>('isRTL', isRTL, [
    ['שלום', true],
    ['12 שלום', true],
    ['(שלום)', true],
    ['<b>שלום</b>', true],
    ['🎉 مرحبا', true],
    ['hello שלום', false],
    ['\u2068נועם\u2069’s Journey', false],
    ['12 <b', false],
    ['', false],
    [undefined, false],
    [7, false],
  ]);
  table('a name in an English sentence', (name: string) => isolateName(name, 'Your friend'), [
    ['Dana', 'Dana'],
    ['דנה', '\u2068דנה\u2069'],
    ['Dana\u202E', '\u2068Dana\u202E\u2069'],
    ['Dana\u2069\u202E', '\u2068Dana\u202E\u2069'],
  ]);
  table('isOnlyEmoji', isOnlyEmoji, [
    ['🎉🎉', true],
    ['👩‍👩‍👧', true],
    ['🎉 🎉', false],
    ['🎉a', false],
    ['  ', false],
    [null, false],
  ]);
});

describe('links and addresses', () => {
  table('getQueryStringParams', getQueryStringParams, [
    ['?a=1&b=x+y%21&c', { a: '1', b: 'x y!', c: '' }],
    ['#name=%D7%93%D7%A0%D7%94', { name: 'דנה' }],
    ['a=100%&b=2', { a: '100%', b: '2' }],
    ['a=b=c', { a: 'b' }],
    ['', {}],
    [undefined, {}],
  ]);
  table('getQueriesFromUrl', getQueriesFromUrl, [
    ['https://app.example/post/1?a=1#b=2', { a: '1' }],
    ['https://app.example/post/1#b=2', { b: '2' }],
    ['https://app.example/post/1', {}],
  ]);
  table('prefixWebsite', prefixWebsite, [
    ['bakery.example', 'http://bakery.example'],
    ['https://bakery.example', 'https://bakery.example'],
    ['httpbin.example', 'http://httpbin.example'],
    [' https://bakery.example ', 'https://bakery.example'],
    [' ', ''],
    ['', ''],
  ]);

  test('a long address is shown cut, and leads to the whole one', () => {
    const url = 'https://app.example/a-very-long-title-of-a-post-about-schools-in-town';
    const html = enrichTextWithLinks(`ראו ${url} 100%`);
    expect(html).toContain(`href="${url}"`);
    expect(html).toMatch(/>app\.example\/.{25}&hellip;<\/a> 100%$/);
    expect(enrichTextWithLinks('https://app.example', { replaceFn: () => 'here' })).toBe('here');
  });

  test.each([
    ['We moved home.It was great', false],
    ['We moved home.Info follows', false],
    ['See www.site.org', true],
    ['See Site.org/Home.It', true],
    ['See SITE.ORG', true],
    ['See http://home.It', true],
    ['Ask dana@home.It', true],
  ])('%s: linked %s', (text, isLinked) => {
    expect(enrichTextWithLinks(text).includes('<a ')).toBe(isLinked);
  });

  test('increaseQuality asks for another size', () => {
    expect(increaseQuality({ thumbnail: '/c_fill,w_50,h_60/a.jpg', width: 400, height: 300 })).toBe(
      '/c_fill,w_400,h_300/a.jpg',
    );
  });
});

describe('numbers', () => {
  table('toCurrency', (amount: unknown): unknown => toCurrency(amount, 'USD', 2), [
    [1234.5, '$1,234.5'],
    ['1,234', '$1,234'],
    [undefined, 0],
    ['a lot', 0],
  ]);
  table('getCurrencySign', getCurrencySign, [
    ['USD', '$'],
    ['ILS', '₪'],
    ['nonsense', 'nonsense'],
  ]);
  table('numberWithCommas', numberWithCommas, [
    [1200000, '1,200,000'],
    ['999', '999'],
    [0, ''],
    [undefined, ''],
  ]);
});

describe('case and shape', () => {
  table('addSpaceOnCapitalsAndCapitalize', addSpaceOnCapitalsAndCapitalize, [
    ['marketPlace', 'Market Place'],
    ['aBCD', 'A BC D'],
    ['', ''],
  ]);
  table('snakeToCamel', snakeToCamel, [['no_country_found', 'noCountryFound']]);
  table('toLowerStartCase', toLowerStartCase, [['REAL_ESTATE deals', 'Real Estate Deals']]);
  table('shortenLongWords', shortenLongWords, [['Constantinople is 🎉🎉🎉🎉🎉', 'Constant.. is 🎉🎉🎉🎉🎉']]);
  table('noHTMLtags', noHTMLtags, [
    [' <p>a &amp; <b>b</b></p> <i', 'a &amp; b'],
    [null, ''],
  ]);
  table('findAndEncodeUnclosedHtmlTags', findAndEncodeUnclosedHtmlTags, [
    ['<p>I <3 you</p>', '<p>I &#60;3 you</p>'],
    ['1 <', '1 &#60;'],
  ]);
  table('isObjectID', isObjectID, [
    ['5f1e2d3c4b5a69788796a5b4', true],
    ['5F1E2D3C4B5A69788796A5B4', false],
    ['5f1e', false],
  ]);
  table('stringToColor', stringToColor, [
    ['', '#000000'],
    ['abc', '#627801'],
  ]);

  test('texts are cut between whole characters', () => {
    expect(substringWithEmoji('a🎉b', 1, 2)).toBe('🎉');
    expect(trimEndString('cities', 's')).toBe('citie');
    expect(trimEndString('cities', '')).toBe('cities');
    expect(arrayToStringWithComma(['Dana', 'Noa', 'Ali'], 2)).toBe('Dana, Noa + 1');
    expect(arrayToStringWithComma(['Dana', 'Noa'], 2)).toBe('Dana, Noa');
  });
});
