/*
 * Cuts the text at single spaces, draws the words that isLink accepts as underlined links, and
 * puts a space back before each word but the first, so the spacing stays as written. An address
 * that fails to open is ignored silently.
 */
import { Fragment } from 'react';
import { Linking, StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { isLink } from './model';

/** A text whose addresses open in the system's browser. */
export const LinkedWordsText = ({ text, style }: { text: string; style?: StyleProp<TextStyle> }) => (
  <Text style={style}>
    {text.split(' ').map((word, index) => (
      <Fragment key={index}>
        {index > 0 && ' '}
        {isLink(word) ? (
          <Text role="link" onPress={() => void Linking.openURL(word).catch(() => {})} style={styles.link}>
            {word}
          </Text>
        ) : (
          word
        )}
      </Fragment>
    ))}
  </Text>
);

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
