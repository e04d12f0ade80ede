import { Montserrat_400Regular } from '@expo-google-fonts/montserrat/400Regular';
import { Montserrat_500Medium } from '@expo-google-fonts/montserrat/500Medium';
import { Montserrat_700Bold } from '@expo-google-fonts/montserrat/700Bold';
import { Poppins_400Regular } from '@expo-google-fonts/poppins/400Regular';
import { Poppins_700Bold } from '@expo-google-fonts/poppins/700Bold';
import { Asset } from 'expo-asset';

/** Under the names that the app's styles use, each with its cuts. Text shows at once and changes its face later. */
const faces: readonly [family: string, weight: string, file: number][] = [
  ['Poppins-Regular', '400', Poppins_400Regular],
  ['Poppins-Regular', '700', Poppins_700Bold],
  ['Montserrat-Regular', '400', Montserrat_400Regular],
  ['Montserrat-Regular', '700', Montserrat_700Bold],
  ['Montserrat-Medium', '500', Montserrat_500Medium],
  ['Montserrat-Bold', '700', Montserrat_700Bold],
];

for (const [family, weight, file] of faces) {
  const source = `url(${Asset.fromModule(file).uri})`;
  document.fonts.add(new FontFace(family, source, { weight, display: 'swap' }));
}
