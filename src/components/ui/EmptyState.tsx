import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { Button } from './Button';
import { News } from './News';
import { Text } from './Text';
import { colors, fonts, viewStyles } from './theme';

type EmptyStateProps = {
  picture?: ReactNode;
  /** What there is none of. */
  title: string;
  /** The title's name for tests, in place of its words. */
  testID?: string;
  text?: string;
  /** Below the words, above all whose list it is, where the page shows one of several people. */
  note?: ReactNode;
  /** What to do about it. */
  button?: string;
  onPress?: () => void;
  isBusy?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The card that stands where there is nothing to show. What could not be loaded has `FailureCard`. */
export const EmptyState = ({ title, testID = title, text, button, ...props }: EmptyStateProps) => (
  <News role="status" says={text ? `${title} ${text}` : title} style={[styles.card, props.style]}>
    {props.picture}
    <Text {...generateTestID(testID)} style={styles.title}>
      {title}
    </Text>
    {!!text && (
      <Text {...generateTestID(text)} style={styles.text}>
        {text}
      </Text>
    )}
    {props.note}
    {!!button && (
      <Button title={button} disabled={props.isBusy} onPress={props.onPress} style={styles.button} />
    )}
  </News>
);

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, alignItems: 'center', gap: 8, margin: 16, padding: 24 },
  title: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, textAlign: 'center', color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
  button: { width: 'auto', minWidth: '60%', marginTop: 8, paddingHorizontal: 16 },
});
