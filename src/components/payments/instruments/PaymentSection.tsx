import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

type PaymentSectionProps = {
  title?: string;
  /** Names the title for tests where its text would not do. */
  titleId?: string;
  icon?: ReactNode;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A box with ways to pay, under what they have in common. */
export const PaymentSection = ({ title, titleId = title, icon, children, style }: PaymentSectionProps) => (
  <View style={[styles.section, style]}>
    {!!title && (
      <View style={styles.header}>
        {icon}
        <Text {...generateTestID(titleId)} role="heading" aria-level={2} style={styles.title}>
          {title}
        </Text>
      </View>
    )}
    <View style={styles.box}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8, marginTop: 20, marginHorizontal: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...fonts.IBMPlexSansSemiBold(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  box: { borderWidth: 1, borderRadius: 8, borderColor: colors.D4_GRAY, backgroundColor: colors.WHITE },
});
