import { Dimensions, type ColorValue, type TextStyle, type ViewStyle } from 'react-native';
import { osName, target } from '@/platform/os';
import { colors } from './colors';

export { colors };

// Until a face has arrived a browser draws the next of the list, and a serif where there is none.
const family = (name: string) => (target === 'web' ? `${name}, sans-serif` : name);

const face =
  (name: string, more?: TextStyle) =>
  (fontSize = 12): TextStyle => ({ fontFamily: family(name), fontSize, ...more });

export const fonts = {
  IBMPlexSansBold: face('IBMPlexSans-Bold'),
  IBMPlexSansSemiBold: face('IBMPlexSans-SemiBold'),
  IBMPlexSansMedium: face('IBMPlexSans-Medium', { fontWeight: osName === 'ios' ? '500' : 'normal' }),
  // iPhones know a face that comes with the application by the name that stands in its file.
  IBMPlexSansRegular: face(target === 'ios' ? 'IBMPlexSans-Regular' : 'IBMPlexSans'),
  IBMPlexSansLight: face('IBMPlexSans-Light'),
  LexendDecaNormal: face('Lexend Deca'),
};

type FontWeightLetter = 'B' | 'L' | 'M' | 'R' | 'SB';

const facesByLetter = new Map<string | undefined, (size?: number) => TextStyle>([
  ['L', fonts.IBMPlexSansLight],
  ['M', fonts.IBMPlexSansMedium],
  ['R', fonts.IBMPlexSansRegular],
  ['SB', fonts.IBMPlexSansSemiBold],
]);

/** The text style of a weight letter; any letter but L, M, R and SB means bold. */
export function getTextStyle(
  weight?: FontWeightLetter,
  size?: number,
  color?: ColorValue,
  opacity?: number,
  lineHeight?: number,
  letterSpacing?: number,
): TextStyle {
  const font = facesByLetter.get(weight) ?? fonts.IBMPlexSansBold;
  return { ...font(size), color, opacity, lineHeight, letterSpacing };
}

const screen = Dimensions.get('screen');

const card = (
  padding = 16,
  margin = 20,
  borderRadius = 10,
  backgroundColor: ColorValue = '#fff',
  elevation = 10,
): ViewStyle => ({
  padding,
  margin,
  borderRadius,
  backgroundColor,
  elevation,
  shadowColor: colors.SHADOW_GRAY,
  shadowOffset: { width: 0, height: 5 },
  shadowOpacity: 0.5,
  shadowRadius: 8,
});

const cardViewStyle: ViewStyle = {
  borderRadius: 10,
  backgroundColor: colors.WHITE,
  shadowColor: colors.SHADOW_GRAY,
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.4,
  shadowRadius: 8,
  elevation: 4,
};

/** On wide screens what rises from the bottom stands in the middle. */
const sheetColumn: ViewStyle = { alignSelf: 'center', width: '100%', maxWidth: 600 };

const fixedViewStyles = {
  container: { flex: 1, backgroundColor: colors.DEFAULT_BACKGROUND_COLOR },
  newContainer: { flex: 1, backgroundColor: '#FFFFFF' },
  separator: { height: 1, backgroundColor: colors.LIGHT_BLUE, width: '100%', opacity: 0.1 },
  shadow: { shadowOffset: { width: 0, height: 6 }, shadowOpacity: 0.8, shadowRadius: 5 },
  borderRadius: { borderRadius: 5, overflow: 'hidden' },
  disabled: { opacity: 0.5 },
  footerButtonStyle: { margin: 16 },
  cardViewStyle,
  /** A card among others down a page. */
  pageCard: { ...cardViewStyle, marginHorizontal: 20, marginVertical: 8, padding: 16 },
  sheetColumn,
  /** A panel that rises from the bottom. */
  sheet: {
    ...sheetColumn,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.WHITE,
  },
  /** Holds together what stands on white without a card. */
  frame: { borderWidth: 1, borderRadius: 8, borderColor: colors.D4_GRAY },
  cardContainer: {
    shadowColor: colors.SHADOW_GRAY,
    shadowOffset: { width: 0, height: 5 },
    shadowOpacity: 0.5,
    shadowRadius: 8,
    elevation: 16,
    backgroundColor: colors.CARD_BG,
  },
  shadowStyle: {
    shadowColor: colors.SHADOW_GRAY,
    shadowOffset: { width: 0, height: 5 },
    shadowOpacity: 0.4,
    shadowRadius: 10,
    elevation: 16,
  },
  lightSeparatorStyle: { borderBottomWidth: 0.5, borderBottomColor: 'rgba(2, 71, 91, 0.2)' },
  mediumSeparatorStyle: { borderBottomWidth: 0.5, borderBottomColor: 'rgba(2, 71, 91, 0.3)' },
  darkSeparatorStyle: { borderBottomWidth: 0.5, borderBottomColor: colors.TEXT_LIGHT_BLUE },
  imagePlaceholderStyle: { backgroundColor: '#eee', borderRadius: 5 },
  overlayStyle: {
    position: 'absolute',
    width: screen.width,
    height: screen.height,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
} satisfies Record<string, ViewStyle>;

export const viewStyles = {
  ...fixedViewStyles,
  yellowTextStyle: { ...fonts.IBMPlexSansBold(13), color: colors.APP_YELLOW, lineHeight: 24 },
  card,
  text: getTextStyle,
};

export const theme = { colors, fonts, viewStyles };
