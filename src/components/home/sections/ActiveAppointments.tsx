/*
 * Shows a card with the number of active appointments on home, which reports the press and opens
 * the consult tab.
 */
import { useNavigation } from '@react-navigation/native';
import { AppRoutes } from '@/common/routes';
import { useHomeEvents } from '@/components/shared/homePages/events';
import { HOME_SOURCE, type HomeNavigation } from '@/components/shared/homePages/types';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { useHome } from '../HomeContext';
import { AppointmentsCard } from './AppointmentsCard';

export function ActiveAppointments() {
  const navigation = useNavigation<HomeNavigation>();
  const { activeAppointmentCount } = useHome();
  const { postHomeCleverTapEvent } = useHomeEvents();
  // The count is a text, so it is compared with "0" and turned into a number only for the card:
  // "2" shows 2, and "0" shows no card.
  if (activeAppointmentCount === '0') return null;
  return (
    <AppointmentsCard
      title="Active Appointments"
      count={Number(activeAppointmentCount)}
      onPress={() => {
        void postHomeCleverTapEvent(CleverTapEventName.CONSULT_ACTIVE_APPOINTMENTS, HOME_SOURCE);
        navigation.navigate(AppRoutes.Consult);
      }}
    />
  );
}
