/*
 * Guards the palette, the fonts, the text and card styles, and the fixed size of text. The
 * expected values are those of a platform other than iOS, where the medium face has the weight
 * normal.
 */
import { render, screen } from '@testing-library/react-native';
import { fontFaces } from './fontFaces';
import { Text, TextInput } from './Text';
import { colors, fonts, getTextStyle, theme, viewStyles } from './theme';

// The exact count means that adding or removing a colour must change this number too. LIGHT_GREY
// and LIGHT_GRAY differ in value, so neither can replace the other.
test('the palette is whole and keeps its near names apart', () => {
  expect(Object.keys(colors)).toHaveLength(342);
  expect(theme.colors).toBe(colors);
  expect(colors).toMatchObject({
    BUTTON_ORANGE: '#fc9916eb',
    BUTTON_ORANGE_NEW: '#FC9916',
    LIGHT_GREY: '#c1c9c4',
    LIGHT_GRAY: '#d8d8d8',
    light: '#edf2f9',
  });
});

// Both lists are sorted before comparing, so order is free, but a font missing on either side
// fails.
test('every text style names a font that the application carries', () => {
  const families = Object.values(fonts).map((font) => font().fontFamily);
  expect(families.sort()).toEqual(Object.keys(fontFaces).sort());
});

// The row without a letter shows that bold is the fallback, and the size left out becomes 12.
test.each([
  ['M', 'IBMPlexSans-Medium'],
  ['R', 'IBMPlexSans'],
  ['SB', 'IBMPlexSans-SemiBold'],
  ['L', 'IBMPlexSans-Light'],
  ['B', 'IBMPlexSans-Bold'],
  [undefined, 'IBMPlexSans-Bold'],
] as const)('weight %s is drawn in %s', (letter, fontFamily) => {
  expect(getTextStyle(letter)).toMatchObject({ fontFamily, fontSize: 12 });
});

test('a text style carries what the caller gives and leaves the rest to the platform', () => {
  expect(viewStyles.text('SB', 14, '#FC9916', 1, 18, 0.35)).toEqual({
    fontFamily: 'IBMPlexSans-SemiBold',
    fontSize: 14,
    color: '#FC9916',
    opacity: 1,
    lineHeight: 18,
    letterSpacing: 0.35,
  });
  // toStrictEqual, unlike toEqual, tells a key set to undefined from an absent one, so this fixes
  // that values left out stay as undefined keys.
  expect(viewStyles.text('M', 14, '#02475b')).toStrictEqual({
    fontFamily: 'IBMPlexSans-Medium',
    fontWeight: 'normal',
    fontSize: 14,
    color: '#02475b',
    opacity: undefined,
    lineHeight: undefined,
    letterSpacing: undefined,
  });
});

// A default parameter replaces only undefined, so 0 survives; a fallback with || would turn it
// into 16.
test('a card keeps a padding of nothing', () => {
  expect(viewStyles.card(0)).toMatchObject({ padding: 0, margin: 20, borderRadius: 10, elevation: 10 });
});

test('text keeps its size whatever the phone is set to', async () => {
  await render(
    <>
      <Text testID="text">Hello</Text>
      <TextInput testID="input" />
    </>,
  );
  expect(screen.getByTestId('text').props.allowFontScaling).toBe(false);
  expect(screen.getByTestId('input').props.allowFontScaling).toBe(false);
});
