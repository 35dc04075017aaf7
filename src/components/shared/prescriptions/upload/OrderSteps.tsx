/*
 * Draws a fixed banner with a title and two steps joined by an arrow: upload the prescription,
 * then go on through customer care. It takes no properties and reacts to nothing.
 */
import { StyleSheet, View } from 'react-native';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { appointments } from '@/config/strings/appointments';

/** How medicines are ordered with nothing but a prescription. */
export const OrderSteps = () => (
  <View style={styles.banner}>
    <Text style={styles.title}>{appointments.order_medicine_steps}</Text>
    <View style={styles.row}>
      <Text style={styles.step}>{'UPLOAD\nYOUR PRESCRIPTION'}</Text>
      <ArrowRight />
      <Text style={styles.step}>{appointments.order_through_customercare}</Text>
    </View>
  </View>
);

/**
 * Both steps have flex 1 and so split equally what the arrow and the gaps leave of the row,
 * however long their texts are.
 */
const styles = StyleSheet.create({
  banner: { gap: 12, marginBottom: 20 },
  title: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  step: {
    ...fonts.IBMPlexSansSemiBold(10),
    flex: 1,
    lineHeight: 15,
    borderWidth: 1,
    borderColor: colors.LIGHT_BORDER_COLOR,
    borderRadius: 8,
    padding: 8,
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.WHITE,
    textAlign: 'center',
  },
});
