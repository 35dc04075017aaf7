import { StyleSheet, View } from 'react-native';
import { RadioButtonIcon } from '@/components/ui/icons/RadioButtonIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Section } from './Section';

/** An order by prescription has no price yet: it is paid for at the door. */
export const PaymentMethod = () => (
  <Section title="PAYMENT OPTION">
    <View style={styles.card}>
      <RadioButtonIcon />
      <Text style={styles.text}>Cash On Delivery</Text>
    </View>
  </Section>
);

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
  text: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
});
