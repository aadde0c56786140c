import { Inter_300Light } from '@expo-google-fonts/inter/300Light';
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_400Regular_Italic } from '@expo-google-fonts/inter/400Regular_Italic';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_600SemiBold_Italic } from '@expo-google-fonts/inter/600SemiBold_Italic';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { Inter_800ExtraBold } from '@expo-google-fonts/inter/800ExtraBold';
import { Asset } from 'expo-asset';

/**
 * The keys become the font-family names, so a style has to use exactly these. 'Inter' and
 * 'Inter-Regular' share one face.
 */
const FACES = {
  Inter: Inter_400Regular,
  'Inter-Light': Inter_300Light,
  'Inter-Regular': Inter_400Regular,
  'Inter-Medium': Inter_500Medium,
  'Inter-SemiBold': Inter_600SemiBold,
  'Inter-Bold': Inter_700Bold,
  'Inter-ExtraBold': Inter_800ExtraBold,
  'Inter-Italic': Inter_400Regular_Italic,
  'Inter-SemiBoldItalic': Inter_600SemiBold_Italic,
};

/** Names the faces; the browser fetches one when a text first uses it, and shows text meanwhile. */
export const provideFonts = (): void => {
  const style = document.createElement('style');
  // The rules name no weight or slant, so each face is a family of its own: bold text is had by
  // asking for 'Inter-Bold', not by a font weight.
  style.textContent = Object.entries(FACES)
    .map(
      ([family, source]) =>
        `@font-face{font-family:"${family}";src:url("${Asset.fromModule(source).uri}");font-display:swap}`,
    )
    .join('\n');
  document.head.append(style);
};
