import { StyleSheet, View } from 'react-native';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';

/** The heading above the bill of a checkout. */
export const TotalCharges = () => (
  <View style={styles.heading}>
    <Text {...generateTestID(common.totalCharges)} role="heading" aria-level={2} style={styles.title}>
      {common.totalCharges}
    </Text>
    <Separator />
  </View>
);

const styles = StyleSheet.create({
  heading: { gap: 6, marginHorizontal: 20, marginTop: 20, marginBottom: 12 },
  title: { ...fonts.IBMPlexSansBold(13), letterSpacing: 0.3, color: colors.SHERPA_BLUE },
});
