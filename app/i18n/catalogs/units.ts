import { type Language } from '../locales';

type Units = Record<'imperial_units' | 'metric_units', { smallArea: string; distance: string }>;

const units = (squareFeet: string, miles: string, squareMetres = 'm²', kilometres = 'km'): Units => ({
  imperial_units: { smallArea: squareFeet, distance: miles },
  metric_units: { smallArea: squareMetres, distance: kilometres },
});

/** The units of a home's size and of the way to a place. */
export const unitsByLanguage: Record<Language, Units> = {
  en: units('sq ft', 'mi'),
  he: units('רגל רבועה', 'מייל', 'מ״ר', 'ק״מ'),
  fr: units('pi²', 'mi'),
  esmx: units('ft²', 'mi'),
  fil: units('sq ft', 'mi'),
  ar: units('قدم²', 'ميل', 'م²', 'كم'),
  ko: units('ft²', 'mi'),
  ml: units('ച. അടി', 'മൈൽ', 'ച. മീ.', 'കി.മീ.'),
  pl: units('ft²', 'mi'),
  ptbr: units('ft²', 'mi'),
  de: units('ft²', 'mi'),
  hi: units('वर्ग फ़ुट', 'मील', 'वर्ग मी॰', 'कि॰मी॰'),
  ja: units('ft²', 'mi'),
  th: units('ตร.ฟุต', 'ไมล์', 'ตร.ม.', 'กม.'),
  ur: units('مربع فٹ', 'میل', 'مربع میٹر', 'کلو میٹر'),
  zhCN: units('平方英尺', '英里', '平方米', '公里'),
  ru: units('кв. фут', 'ми', 'м²', 'км'),
};
