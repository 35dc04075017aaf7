/*
 * Gives the product's facts a common look, and hides the heading along with a missing text so that
 * callers can pass optional fields straight in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HtmlText } from '@/components/ui/HtmlText';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

type FactProps = { title: string; text?: string | null; html?: string; children?: ReactNode };

/** A heading with a text below it; nothing if there is no text. */
export function Fact({ title, text, html, children }: FactProps) {
  // Any element counts as a child, even one that renders nothing. Callers that wrap something
  // optional must therefore check it themselves, or the heading stands alone.
  if (!text && !html && !children) return null;
  return (
    <View style={styles.fact}>
      <Text style={styles.title}>{title}</Text>
      {!!text && <Text style={styles.text}>{text}</Text>}
      {!!html && <HtmlText html={html} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  fact: { gap: 4 },
  title: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
