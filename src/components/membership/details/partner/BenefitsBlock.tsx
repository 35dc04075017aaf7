import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/ui/theme';
import { TermsAndConditions } from '../sections/TermsAndConditions';

/** What a plan gives and on which terms, on white down to the end of the page. */
export const BenefitsBlock = ({ children }: PropsWithChildren) => (
  <View style={styles.block}>
    {children}
    <TermsAndConditions />
  </View>
);

const styles = StyleSheet.create({
  // Lies across the margins of the page.
  block: { gap: 16, margin: -20, marginTop: 0, padding: 20, backgroundColor: colors.WHITE },
});
