/*
 * Shows an error text and a way out where there is no booking to show. The two numbers come from
 * the route's params, as there is no record to read them from.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { VeloraLogo } from '@/components/ui/VeloraLogo';
import { takeToHomePage } from '@/helpers/navigation';
import type { ConfirmationParams } from './params';

const text =
  "Oops, couldn't get the details for this booking. Please recheck internet connectio and try again.";

/** Stands in place of a booking that could not be loaded, with the numbers by which the user can ask for it. */
export function MissingBooking({ params }: { params: ConfirmationParams }) {
  // A screen that was opened directly, as by a link, may have nothing behind it to go back to, so
  // the button then leads home. A missing appointment id shows as empty, a missing display id as
  // 0.
  const navigation = useNavigation();
  return (
    <View style={styles.page}>
      <VeloraLogo resizeMode="contain" />
      <Text role="alert" style={styles.text}>
        {text}
      </Text>
      <Text style={styles.text}>{`Booking ID : ${params.appointmentId ?? ''}`}</Text>
      <Text style={styles.text}>{`Display ID :${params.displayId ?? 0} `}</Text>
      <TextButton
        title="Go Back"
        onPress={() => (navigation.canGoBack() ? navigation.goBack() : takeToHomePage())}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 12, padding: 30 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
});
