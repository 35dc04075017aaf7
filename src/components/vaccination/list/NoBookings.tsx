import { EmptyState } from '@/components/ui/EmptyState';
import { NoVaccineBooking } from '@/components/ui/icons/NoVaccineBooking';
import { vaccineBooking } from '@/config/strings/vaccination';

export const NoBookings = () => (
  <EmptyState
    picture={<NoVaccineBooking style={{ width: 140, height: 140 }} resizeMode="contain" />}
    title={vaccineBooking.title_no_booking}
    text={vaccineBooking.no_vaccination_booking}
  />
);
