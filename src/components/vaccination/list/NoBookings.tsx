/*
 * Fills the place of an empty list with a picture, a title and a text. News also receives both
 * texts as one string with the role of a status, so the words it says and the words on the screen
 * come from the same constants and cannot drift apart.
 */
import { StyleSheet } from 'react-native';
import { NoVaccineBooking } from '@/components/ui/icons/NoVaccineBooking';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { vaccineBooking } from '@/config/strings/vaccination';

const { title_no_booking: TITLE, no_vaccination_booking: TEXT } = vaccineBooking;

export const NoBookings = () => (
  <News role="status" says={`${TITLE} ${TEXT}`} style={styles.block}>
    <NoVaccineBooking style={styles.picture} resizeMode="contain" />
    <Text style={styles.title}>{TITLE}</Text>
    <Text style={styles.text}>{TEXT}</Text>
  </News>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 8, padding: 20 },
  picture: { width: 140, height: 140 },
  title: { ...fonts.IBMPlexSansSemiBold(16), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
});
