import { colors } from './colors';

/** Accents for texts. */
export const readable = {
  green: colors.APP_GREEN,
  blue: colors.SKY_BLUE,
  /** For less important texts. */
  faded: colors.TEXT_LIGHT_BLUE,
};
