import moreItalic from '@fontsource-variable/inter/files/inter-latin-ext-wght-italic.woff2';
import moreUpright from '@fontsource-variable/inter/files/inter-latin-ext-wght-normal.woff2';
import italic from '@fontsource-variable/inter/files/inter-latin-wght-italic.woff2';
import upright from '@fontsource-variable/inter/files/inter-latin-wght-normal.woff2';
import unicode from '@fontsource-variable/inter/unicode.json';
import { Asset } from 'expo-asset';

/** A phone has a file for each of these; here, one file holds every weight. */
const WEIGHTS = {
  Inter: 400,
  'Inter-Light': 300,
  'Inter-Regular': 400,
  'Inter-Medium': 500,
  'Inter-SemiBold': 600,
  'Inter-Bold': 700,
  'Inter-ExtraBold': 800,
  'Inter-Italic': 400,
  'Inter-SemiBoldItalic': 600,
};

const face = (family: string, weight: number, file: number, range: string): string =>
  `@font-face{font-family:"${family}";font-weight:${weight};font-display:swap;` +
  `src:url("${Asset.fromModule(file).uri}") format("woff2");unicode-range:${range}}`;

/**
 * Names the faces. The browser fetches a file when a text first needs it, and shows the text
 * meanwhile; the letters of more languages, and the rupee sign, are in files of their own.
 */
export const provideFonts = (): void => {
  const style = document.createElement('style');
  style.textContent = Object.entries(WEIGHTS)
    .flatMap(([family, weight]) => {
      const isItalic = family.endsWith('Italic');
      return [
        face(family, weight, isItalic ? italic : upright, unicode.latin),
        face(family, weight, isItalic ? moreItalic : moreUpright, unicode['latin-ext']),
      ];
    })
    .join('\n');
  document.head.append(style);
};
