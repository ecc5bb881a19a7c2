import { toAddress } from '../assetSource';

/** The font of Android phones, in whose place the browser stands: texts are as wide here as there. */
const FAMILY = 'Roboto';

const scripts = {
  latin: { unicodeRange: 'U+0-58F, U+1D00-2BFF' },
  hebrew: { unicodeRange: 'U+590-5FF, U+FB1D-FB4F' },
  arabic: { unicodeRange: 'U+600-77F, U+FB50-FDFF, U+FE70-FEFF' },
};

const faces: [number, keyof typeof scripts, weight: string][] = [
  [require('@expo-google-fonts/roboto/300Light/Roboto_300Light.ttf'), 'latin', '300'],
  [require('@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf'), 'latin', '400'],
  [require('@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf'), 'latin', '500'],
  [require('@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf'), 'latin', '700'],
  [require('@expo-google-fonts/noto-sans-hebrew/400Regular/NotoSansHebrew_400Regular.ttf'), 'hebrew', '400'],
  [require('@expo-google-fonts/noto-sans-hebrew/500Medium/NotoSansHebrew_500Medium.ttf'), 'hebrew', '500'],
  [require('@expo-google-fonts/noto-sans-hebrew/700Bold/NotoSansHebrew_700Bold.ttf'), 'hebrew', '700'],
  [require('@expo-google-fonts/noto-sans-arabic/400Regular/NotoSansArabic_400Regular.ttf'), 'arabic', '400'],
  [require('@expo-google-fonts/noto-sans-arabic/700Bold/NotoSansArabic_700Bold.ttf'), 'arabic', '700'],
];

/** The browser fetches a file when a text first needs it, and shows the text in another font until then. */
faces.forEach(([file, script, weight]) =>
  document.fonts.add(new FontFace(FAMILY, `url(${toAddress(file)})`, { weight, display: 'swap', ...scripts[script] })),
);
