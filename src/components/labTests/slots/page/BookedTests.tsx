import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { rupees } from '@/helpers/money';
import { fullName } from '@/helpers/text';
import { useAllCurrentPatients } from '@/providers/patients';

type BookedTestsProps = {
  patients: readonly {
    patientId: string;
    cartItems: readonly { id: string | number; name?: string | null }[];
  }[];
  /** The price of the tests alone, in rupees; absent if nothing is to be paid. */
  price?: number;
};

/** What the visit is for: who comes here from a prescription has seen neither the cart nor its price. */
export function BookedTests({ patients, price }: BookedTestsProps) {
  const { allCurrentPatients: family } = useAllCurrentPatients();
  return (
    <View>
      {patients.map(({ patientId, cartItems }) => (
        <Text key={patientId} style={styles.text}>
          <Text style={styles.name}>{fullName(family.find(({ id }) => id === patientId))}</Text>
          {`: ${cartItems.map(({ name }) => name).join(', ')}`}
        </Text>
      ))}
      {price !== undefined && (
        <Text style={styles.text}>
          Tests: <Text style={styles.name}>{rupees(price)}</Text>. What the visit costs is added at the
          checkout.
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 19, color: colors.SHERPA_BLUE },
  name: fonts.IBMPlexSansSemiBold(13),
});
