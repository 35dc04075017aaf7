import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SectionName } from '@/components/ui/SectionName';
import { colors, viewStyles } from '@/components/ui/theme';

type PaymentSectionProps = {
  title?: string;
  icon?: ReactNode;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A box with ways to pay, under what they have in common. */
export const PaymentSection = ({ title, icon, children, style }: PaymentSectionProps) => (
  <View style={[styles.section, style]}>
    {!!title && <SectionName leftText={title} leftImage={icon} isInside />}
    <View style={styles.box}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8, marginTop: 20, marginHorizontal: 16 },
  box: { ...viewStyles.frame, backgroundColor: colors.WHITE },
});
