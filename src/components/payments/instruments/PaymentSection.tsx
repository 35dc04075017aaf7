import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

type PaymentTitleProps = { title: string; icon?: ReactNode; style?: StyleProp<ViewStyle> };

/** What ways to pay have in common. */
export const PaymentTitle = ({ title, icon, style }: PaymentTitleProps) => (
  <View style={[styles.header, style]}>
    {icon}
    <Text {...generateTestID(title)} role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
  </View>
);

type PaymentSectionProps = {
  title?: string;
  icon?: ReactNode;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A box with ways to pay, under their title. */
export const PaymentSection = ({ title, icon, children, style }: PaymentSectionProps) => (
  <View style={[styles.section, style]}>
    {!!title && <PaymentTitle title={title} icon={icon} />}
    <View style={styles.box}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8, marginTop: 20, marginHorizontal: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...fonts.IBMPlexSansSemiBold(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  box: { ...viewStyles.frame, backgroundColor: colors.WHITE },
});
