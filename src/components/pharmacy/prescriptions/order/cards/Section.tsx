import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

type SectionProps = { title: string; style?: StyleProp<ViewStyle>; children: ReactNode };

/** A part of an order's summary under its heading. */
export const Section = ({ title, style, children }: SectionProps) => (
  <View style={style}>
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  title: {
    ...fonts.IBMPlexSansBold(13),
    marginBottom: 10,
    paddingBottom: 6,
    borderBottomWidth: 0.5,
    borderBottomColor: colors.SHERPA_BLUE,
    color: colors.SHERPA_BLUE,
  },
});
