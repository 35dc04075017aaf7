/*
 * Turns short properties into the style of one Text. The properties left over after the named ones
 * are split by name: those in `lengths` become style entries, the others go to Text untouched.
 * Styles are applied from general to specific, so fs={11} replaces the default size of 14, and the
 * caller's own `style` overrides them all.
 */
import type { ComponentProps } from 'react';
import type { TextStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

const faces = {
  '400': fonts.IBMPlexSansRegular,
  '500': fonts.IBMPlexSansMedium,
  '600': fonts.IBMPlexSansSemiBold,
  '700': fonts.IBMPlexSansBold,
};

/**
 * `satisfies` rejects a value that is no TextStyle key, while `as const` keeps the short names
 * usable as a type.
 */
const lengths = {
  o: 'opacity',
  fs: 'fontSize',
  lh: 'lineHeight',
  ls: 'letterSpacing',
  m: 'margin',
  mh: 'marginHorizontal',
  mv: 'marginVertical',
  mt: 'marginTop',
  mb: 'marginBottom',
  ml: 'marginLeft',
  mr: 'marginRight',
} as const satisfies Record<string, keyof TextStyle>;
type Length = keyof typeof lengths;

type AppTextProps = Omit<ComponentProps<typeof Text>, 'children'> &
  Partial<Record<Length, number>> & {
    text: string;
    /** The name of a colour. */
    c?: keyof typeof colors;
    fw?: keyof typeof faces;
    ta?: TextStyle['textAlign'];
  };

/** Text whose usual styles are short properties. A property of 0 sets nothing. */
export function AppText({ text, c, fw = '400', ta, style, ...given }: AppTextProps) {
  const entries = Object.entries(given);
  const isLength = (name: string): name is Length => name in lengths;
  const set = entries.filter(([name, value]) => isLength(name) && value);
  // Filters by name alone, so a length of 0 is dropped altogether and not passed to Text as a
  // property.
  const others = entries.filter(([name]) => !isLength(name));
  return (
    <Text
      {...Object.fromEntries(others)}
      style={[
        { ...faces[fw](14), color: colors[c ?? 'SHERPA_BLUE'] },
        ta && { textAlign: ta },
        Object.fromEntries(set.map(([name, value]) => [lengths[name as Length], value])),
        style,
      ]}
    >
      {text}
    </Text>
  );
}
