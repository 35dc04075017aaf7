/*
 * Gives the payment record pages their shared text style and a grey note built on it. StatusText
 * puts the caller's style last, so it wins over the colour and the base style.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, useWindowDimensions, type TextProps } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

type StatusTextProps = PropsWithChildren<TextProps & { testID: string; color?: string }>;

/** The one text style of these pages. */
export const StatusText = ({ testID, color = colors.SHERPA_BLUE, style, ...props }: StatusTextProps) => (
  <Text {...generateTestID(testID)} {...props} style={[styles.text, { color }, style]} />
);

/** What is to be said below the facts. */
export function StatusNote({ text }: { text?: string }) {
  // The margin follows the window: at a width of 400 it is 40 on each side.
  const { width } = useWindowDimensions();
  if (!text) return null;
  return (
    <StatusText testID="note" color={colors.SHADE_GREY} style={{ marginHorizontal: width / 10 }}>
      {text}
    </StatusText>
  );
}

const styles = StyleSheet.create({ text: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 20 } });
