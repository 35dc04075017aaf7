import { StyleSheet, View } from 'react-native';
import { NoVaccineBooking } from '@/components/ui/icons/NoVaccineBooking';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { vaccineBooking } from '@/config/strings/vaccination';

export const NoBookings = () => (
  <View style={styles.page}>
    <NoVaccineBooking style={styles.picture} resizeMode="contain" />
    <Text role="heading" aria-level={2} style={styles.title}>
      {vaccineBooking.title_no_booking}
    </Text>
    <Text style={styles.text}>{vaccineBooking.no_vaccination_booking}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 12, marginTop: 40 },
  picture: { width: 140, height: 140 },
  title: { ...fonts.IBMPlexSansSemiBold(16), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
});
