import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

type PaymentTitleProps = {
  title: string;
  /** Names the title for tests in place of its text. */
  titleId?: string;
  icon?: ReactNode;
  /** Stands behind the title. */
  note?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** What ways to pay have in common. */
export const PaymentTitle = ({ title, titleId = title, icon, note, style }: PaymentTitleProps) => (
  <View style={[styles.header, style]}>
    {icon}
    <Text {...generateTestID(titleId)} role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    {note}
  </View>
);

type PaymentSectionProps = Partial<PaymentTitleProps> & { children?: ReactNode };

/** A box with ways to pay, under their title. */
export const PaymentSection = ({ title, children, style, ...heading }: PaymentSectionProps) => (
  <View style={[styles.section, style]}>
    {!!title && <PaymentTitle title={title} {...heading} />}
    <View style={styles.box}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8, marginTop: 20, marginHorizontal: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...fonts.IBMPlexSansSemiBold(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  box: { ...viewStyles.frame, backgroundColor: colors.WHITE },
});
