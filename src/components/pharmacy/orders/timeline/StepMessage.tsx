/*
 * Shows the message of a step as one text and replaces the first web address in it with a short
 * link. The caller supplies the press handler; the address itself is not passed to it.
 */
import { StyleSheet, type ColorValue } from 'react-native';
import type { ReactNode } from 'react';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { orders } from '@/config/strings/pharmacyOrders';
import { generateTestID } from '@/helpers/testId';
import { aroundAddress } from './model';

export type OrderMessage = {
  heading?: string;
  description?: string;
  onPress?: (() => void) | null;
  /**
   * Not drawn by StepMessage; the card places it below the message itself.
   */
  component?: ReactNode;
};

type StepMessageProps = OrderMessage & {
  accent: ColorValue;
  /** Makes the whole text a link, not only the address in it. */
  isLink?: boolean;
};

/** What there is to know about a step. */
export function StepMessage({ heading, description = '', onPress, accent, isLink }: StepMessageProps) {
  const { before, after, hasAddress } = aroundAddress(description);
  // Without a handler neither the role nor the press is set, so that screen readers announce no
  // link that does nothing.
  const press = onPress ? { role: 'link' as const, onPress } : undefined;
  const start = !!heading && <Text style={{ color: accent }}>{heading}</Text>;
  // A message that is a link as a whole keeps its address as written, since a second link inside
  // it would compete for the tap.
  if (isLink || !hasAddress)
    return (
      <Text {...(isLink && press)} style={styles.text}>
        {start}
        {description}
      </Text>
    );
  return (
    <Text style={styles.text}>
      {start}
      {before}
      <Text {...generateTestID('button-clickHere')} {...press} style={styles.link}>
        {orders.click_here_cta_txt}
      </Text>
      {after}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.SHERPA_BLUE_FOR_ORDER_SUMMARY },
  link: { color: colors.DARK_BLUE, textDecorationLine: 'underline' },
});
