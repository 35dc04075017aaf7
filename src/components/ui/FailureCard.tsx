import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { general } from '@/config/strings/general';
import { generateTestID } from '@/helpers/testId';
import { Button } from './Button';
import { News } from './News';
import { Text } from './Text';
import { colors, fonts, viewStyles } from './theme';

type FailureCardProps = {
  heading?: string;
  /** What went wrong, or what is missing. */
  text?: string;
  /** A picture beside the text. */
  picture?: ReactNode;
  button?: string;
  /** What the button does, such as to load again. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The card that stands in place of something that could not be loaded. */
export const FailureCard = ({
  heading,
  text = general.genericError,
  picture,
  button = 'TRY AGAIN',
  onPress,
  style,
}: FailureCardProps) => (
  <News role="alert" style={[styles.card, style]}>
    <View style={styles.row}>
      {picture}
      <View style={styles.words}>
        {!!heading && (
          <Text {...generateTestID(heading)} style={[styles.heading, !picture && styles.centred]}>
            {heading}
          </Text>
        )}
        <Text {...generateTestID(text)} style={[styles.text, !picture && styles.centred]}>
          {text}
        </Text>
      </View>
    </View>
    {onPress && (
      <Button title={button} onPress={onPress} style={picture ? styles.smallButton : styles.button} />
    )}
  </News>
);

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, alignSelf: 'stretch', gap: 16, margin: 16, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1, gap: 6 },
  heading: { ...fonts.IBMPlexSansMedium(17), lineHeight: 24, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'center', width: 'auto', minWidth: '60%', paddingHorizontal: 16 },
  smallButton: { alignSelf: 'flex-end', width: '42%' },
});
