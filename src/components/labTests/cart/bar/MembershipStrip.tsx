/*
 * Lays out one row for the cart summary: the logo, a text, and whatever controls the caller passes
 * as children. The row knows nothing of plans or prices, and stripStyles lends callers the look
 * that their controls need to match it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

/** What there is to say of the membership in the summary of the cart, with what can be done about it. */
export const MembershipStrip = ({ text, children }: { text?: string; children?: ReactNode }) => (
  <View style={styles.strip}>
    <OrvanaLogo style={styles.logo} />
    <Text {...generateTestID('orvanaNudge')} style={styles.text}>
      {text}
    </Text>
    {children}
  </View>
);

/**
 * The text has flex 1, so it takes the width that logo and children leave and pushes the children
 * to the far end, even while there is no text.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 6,
    backgroundColor: colors.LIGHT_BLUE_BG,
  },
  logo: { width: 34, height: 18 },
  text: { ...fonts.IBMPlexSansMedium(12), flex: 1, lineHeight: 16, color: colors.SHERPA_BLUE },
});

export const stripStyles = StyleSheet.create({
  action: { ...fonts.IBMPlexSansBold(13), lineHeight: 18, color: colors.TANGERINE_YELLOW },
  cross: { width: 14, height: 14 },
});
