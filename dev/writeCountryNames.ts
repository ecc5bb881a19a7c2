import { writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { format, resolveConfig } from 'prettier';

import { uniq } from '@/core/collections';
import { countries } from '@/core/countries/countries';
import { toPlainLetters } from '@/core/text/plainLetters';

// Writes the names of all countries in the languages that the table of countries lacks, from the Unicode consortium's
// collection. Run it after a new version of that has been installed, or a name has been added here.

/** What people say and the collection doesn't tell, by alpha-2 codes. */
const everydayNames: Record<string, Record<string, string[]>> = {
  ar: {
    us: ['أمريكا', 'أميركا'],
    gb: ['بريطانيا', 'إنجلترا', 'إنكلترا'],
    ae: ['دبي'],
    mm: ['بورما'],
  },
  de: {
    us: ['Vereinigte Staaten von Amerika', 'Amerika'],
    gb: ['Großbritannien', 'Schottland', 'Nordirland'],
    by: ['Weißrussland'],
    md: ['Moldawien'],
    mm: ['Birma'],
    at: ['Oesterreich'],
    dk: ['Daenemark'],
    ro: ['Rumaenien'],
    tr: ['Tuerkei'],
  },
  fil: { us: ['Amerika'], gb: ['Inglatera'], nl: ['Olanda'] },
  hi: {
    us: ['अमरीका'],
    gb: ['ब्रिटेन', 'इंग्लैंड'],
    nl: ['हॉलैंड'],
    ae: ['दुबई'],
    in: ['हिंदुस्तान'],
    mm: ['बर्मा'],
  },
  ja: { us: ['米国'], gb: ['イングランド'], ae: ['ドバイ'], mm: ['ビルマ'] },
  ko: { us: ['아메리카'], gb: ['잉글랜드'], nl: ['홀란드'], ae: ['두바이'], mm: ['버마'] },
  ml: { us: ['അമേരിക്ക'], gb: ['ബ്രിട്ടൻ', 'ഇംഗ്ലണ്ട്'], nl: ['ഹോളണ്ട്'], ae: ['യുഎഇ', 'ദുബായ്'] },
  pl: { us: ['Ameryka'], gb: ['Anglia', 'Szkocja'], nl: ['Niderlandy'], mm: ['Birma'] },
  pt: { us: ['América'], gb: ['Inglaterra', 'Grã-Bretanha', 'Escócia'], nl: ['Holanda'], mm: ['Birmânia'] },
  ru: {
    us: ['Америка'],
    gb: ['Англия', 'Шотландия'],
    nl: ['Голландия'],
    ae: ['Эмираты', 'Дубай'],
    by: ['Белоруссия'],
    md: ['Молдавия'],
    kr: ['Южная Корея'],
    kp: ['Северная Корея'],
    mm: ['Бирма'],
  },
  th: { gb: ['อังกฤษ', 'บริเตน'], nl: ['ฮอลแลนด์'], ae: ['ดูไบ'], mm: ['พม่า'] },
  ur: { us: ['امریکہ'], gb: ['برطانیہ', 'انگلینڈ', 'انگلستان'], nl: ['ہالینڈ'], ae: ['دبئی'], mm: ['برما'] },
  zh: { gb: ['英格兰'], ae: ['阿联酋', '迪拜'], kr: ['南韩'], kp: ['北韩'] },
};

/** Their full names tell how they are governed. */
const calledShort = ['hk', 'mo', 'ps'];

const load = createRequire(__filename);

function collectNames(language: string) {
  const { territories } = load(`cldr-localenames-full/main/${language}/territories.json`).main[language]
    .localeDisplayNames as { territories: Record<string, string> };

  const entries = countries.map(({ alpha2 }) => {
    const code = alpha2.toUpperCase();
    const short = territories[`${code}-alt-short`];
    const name = (calledShort.includes(alpha2) && short) || territories[code];
    if (!name) throw new Error(`No name for ${code} in "${language}"`);
    const shown = alpha2 === 'mm' ? name.replace(/\s*[(（].*/, '') : name;
    // Whatever is part of the name is found with it.
    const variants = [short, territories[`${code}-alt-variant`]].filter(
      other => other && !toPlainLetters(shown).includes(toPlainLetters(other)),
    );
    // An everyday name stands for itself: whoever types just that means this country before all others.
    return [alpha2, uniq([shown, ...variants, ...(everydayNames[language]?.[alpha2] ?? [])])] as const;
  });
  // English serves where the names are the same.
  return entries.filter(([, names], index) => names.join() !== countries[index]?.name);
}

async function write(language: string) {
  const file = path.join(__dirname, '../app/core/countries/names', `${language}.ts`);
  const text = `export const names = ${JSON.stringify(Object.fromEntries(collectNames(language)), null, 2)};`;
  writeFileSync(file, await format(text, { ...(await resolveConfig(file)), filepath: file }));
}

void Promise.all(Object.keys(everydayNames).map(write));
