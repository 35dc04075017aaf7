/*
 * Renders the health-check section of home by the number of booked checks: above zero a card leads
 * to the appointments page, otherwise a banner leads to booking. The count comes from the home
 * context, and the functions that open the pages come from `useWelvioPages`.
 */
import { useHomeEvents } from '@/components/shared/homePages/events';
import { SectionTitleHeader } from '@/components/ui/SectionTitleHeader';
import { AppConfig } from '@/config/AppConfig';
import { useHome } from '../HomeContext';
import { AppointmentsCard } from '../sections/AppointmentsCard';
import { CustomBanner } from '../sections/CustomBanner';
import { useWelvioPages } from './useWelvioPages';

/** The preventive health check: what is booked, or else the way to book one. */
export function Welvio() {
  const { healthCheckCount: count } = useHome();
  const { openWelvioBookings, openWelvioAppointments } = useWelvioPages();
  const { postHomeBannerEvent } = useHomeEvents();
  return (
    <>
      <SectionTitleHeader title="Velora Welvio" />
      {count > 0 ? (
        <AppointmentsCard
          title={count === 1 ? 'Welvio Appointment' : 'Welvio Appointments'}
          count={count}
          onPress={() => void openWelvioAppointments()}
        />
      ) : (
        <CustomBanner
          imageUrl={AppConfig.Configuration.WELVIO_BANNER_IMAGE}
          label="Book a health check"
          onPress={() => {
            // Posted before the page is opened, so the press is recorded even if the page then
            // fails to open.
            postHomeBannerEvent(1, true);
            void openWelvioBookings();
          }}
        />
      )}
    </>
  );
}
