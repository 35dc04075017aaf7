/*
 * Draws a fixed card that explains booking by request in three steps. It takes no props and keeps
 * no state: the words come from the string config, and Steps lays them out in the order given.
 */
import { StyleSheet, View } from 'react-native';
import { BORform } from '@/components/ui/icons/BORform';
import { BORHeader } from '@/components/ui/icons/BORHeader';
import { CTCalender } from '@/components/ui/icons/CTCalender';
import { CTDoctor } from '@/components/ui/icons/CTDoctor';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { BORJourney } from '@/config/strings/consultations';
import { Steps } from './Steps';

/**
 * Used twice, as the visible heading and as the title handed to Steps, so that the two can't drift
 * apart.
 */
const HOW = 'How Request Appointment Works';

/** How an appointment by request comes about. */
export const BookingRequestCard = () => (
  <View style={styles.card}>
    <View style={styles.header}>
      <BORHeader style={styles.icon} />
      <Text style={styles.heading}>{HOW}</Text>
    </View>
    <Steps
      title={HOW}
      steps={[
        { icon: <BORform />, text: BORJourney.point1 },
        { icon: <CTDoctor />, text: BORJourney.point2 },
        { icon: <CTCalender />, text: BORJourney.point3 },
      ]}
    />
  </View>
);

/**
 * The heading takes the width that the icon leaves, so a long or enlarged text wraps inside the
 * card.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.pageCard, gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 32, height: 32 },
  heading: { ...fonts.IBMPlexSansSemiBold(14), flex: 1, color: colors.SHERPA_BLUE },
});
