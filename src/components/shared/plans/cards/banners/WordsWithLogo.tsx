/*
 * Lays out a line of text with a logo inside it, by joining the words into pieces and drawing each
 * piece as Text or as the given Logo.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import type { IconProps } from '@/components/ui/icons/IconBase';
import { Text } from '@/components/ui/Text';

type WordsWithLogoProps = {
  text: string;
  style: StyleProp<TextStyle>;
  Logo: ComponentType<Pick<IconProps, 'resizeMode' | 'style'>>;
  logoStyle: IconProps['style'];
};

/** A line in which the word "<orvana>" is the logo of the membership. */
export function WordsWithLogo({ text, style, Logo, logoStyle }: WordsWithLogoProps) {
  // "Doctors of", the mark and "for you" come out as three pieces. The mark must stand between
  // spaces: with a comma attached it remains plain text.
  const pieces = text.split(' ').reduce<string[]>((joined, word) => {
    const last = joined.at(-1);
    // The first word, the mark and the word after a mark each begin a new piece.
    if (word === '<orvana>' || last === undefined || last === '<orvana>') return [...joined, word];
    return [...joined.slice(0, -1), `${last} ${word}`];
  }, []);
  return (
    <View style={styles.line}>
      {pieces.map((piece, index) =>
        piece === '<orvana>' ? (
          <Logo key={index} resizeMode="cover" style={logoStyle} />
        ) : (
          <Text key={index} style={style}>
            {piece}
          </Text>
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
});
