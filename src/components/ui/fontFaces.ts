import { IBMPlexSans_300Light } from '@expo-google-fonts/ibm-plex-sans/300Light';
import { IBMPlexSans_400Regular } from '@expo-google-fonts/ibm-plex-sans/400Regular';
import { IBMPlexSans_500Medium } from '@expo-google-fonts/ibm-plex-sans/500Medium';
import { IBMPlexSans_600SemiBold } from '@expo-google-fonts/ibm-plex-sans/600SemiBold';
import { IBMPlexSans_700Bold } from '@expo-google-fonts/ibm-plex-sans/700Bold';
import { LexendDeca_400Regular } from '@expo-google-fonts/lexend-deca/400Regular';

/** The font file behind each family name that text styles use. */
export const fontFaces = {
  'IBMPlexSans-Bold': IBMPlexSans_700Bold,
  'IBMPlexSans-SemiBold': IBMPlexSans_600SemiBold,
  'IBMPlexSans-Medium': IBMPlexSans_500Medium,
  IBMPlexSans: IBMPlexSans_400Regular,
  'IBMPlexSans-Light': IBMPlexSans_300Light,
  'Lexend Deca': LexendDeca_400Regular,
};
