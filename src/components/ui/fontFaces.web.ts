/**
 * Maps each family name to two font files, which registerFonts on the web turns into two font-face
 * rules with separate character ranges. A text without marked letters or "₹" (U+20B9) therefore
 * needs no extended file. The keys become the CSS family names, so they must match what text
 * styles ask for. IBMPlexSans must stay among them: on a slow line its basic file is looked up in
 * the browser's cache to decide whether the fonts wait.
 */
type Face = {
  /** What every English text needs. */
  basic: string;
  /** Letters with marks, and "₹". */
  extended: string;
};

/** The font files behind each family name, in parts of which a browser fetches what its texts need. */
export const fontFaces: Record<string, Face> = {
  'IBMPlexSans-Bold': {
    basic: require('@fontsource/ibm-plex-sans/files/ibm-plex-sans-latin-700-normal.woff2'),
    extended: require('@fontsource/ibm-plex-sans/files/ibm-plex-sans-latin-ext-700-normal.woff2'),
  },
  'IBMPlexSans-SemiBold': {
    basic: require('@fontsource/ibm-plex-sans/files/ibm-plex-sans-latin-600-normal.woff2'),
    extended: require('@fontsource/ibm-plex-sans/files/ibm-plex-sans-latin-ext-600-normal.woff2'),
  },
  'IBMPlexSans-Medium': {
    basic: require('@fontsource/ibm-plex-sans/files/ibm-plex-sans-latin-500-normal.woff2'),
    extended: require('@fontsource/ibm-plex-sans/files/ibm-plex-sans-latin-ext-500-normal.woff2'),
  },
  IBMPlexSans: {
    basic: require('@fontsource/ibm-plex-sans/files/ibm-plex-sans-latin-400-normal.woff2'),
    extended: require('@fontsource/ibm-plex-sans/files/ibm-plex-sans-latin-ext-400-normal.woff2'),
  },
  'IBMPlexSans-Light': {
    basic: require('@fontsource/ibm-plex-sans/files/ibm-plex-sans-latin-300-normal.woff2'),
    extended: require('@fontsource/ibm-plex-sans/files/ibm-plex-sans-latin-ext-300-normal.woff2'),
  },
  'Lexend Deca': {
    basic: require('@fontsource/lexend-deca/files/lexend-deca-latin-400-normal.woff2'),
    extended: require('@fontsource/lexend-deca/files/lexend-deca-latin-ext-400-normal.woff2'),
  },
};
