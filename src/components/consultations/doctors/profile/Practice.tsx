/*
 * Puts the doctor's places and hours into one card, and drops the card when it would hold neither.
 */
import { Hospitals } from './Hospitals';
import { facilitiesOf } from './model';
import { SectionCard } from './Section';
import { Timings } from './Timings';
import type { SectionProps } from './useProfile';

/** Where and when the doctor sees people. */
export function Practice({ doctor, profile }: SectionProps) {
  const hasPlaces = facilitiesOf(doctor).length > 0;
  // Doctors booked by request show no hours, even if the record has them.
  const hasTimes = !profile.isByRequest && !!doctor.consultHours?.length;
  if (!hasPlaces && !hasTimes) return null;
  return (
    <SectionCard>
      {hasPlaces && <Hospitals doctor={doctor} profile={profile} />}
      {hasTimes && <Timings doctor={doctor} />}
    </SectionCard>
  );
}
