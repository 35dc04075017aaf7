import { colors } from './colors';
import { pharmaColors } from './pharmaColors';

/** Accents for texts: the palette's own are too light to be read on white by everybody. */
export const readable = {
  green: pharmaColors.couponText,
  blue: colors.BUTTON_TEAL_BLUE,
  amber: '#7A5200',
  /** For less important texts. */
  faded: colors.BLUE_BAYOUX,
};
