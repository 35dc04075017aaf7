import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';

/** A chooser under what it is for. */
export const ChooserCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 4, marginHorizontal: 16, marginVertical: 8, padding: 16 },
  title: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
});
