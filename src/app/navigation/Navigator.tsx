/*
 * Draws NavigatorContainer within three nested providers and hands it all props unchanged.
 * LabTestMembership and PatientDeleted stand inside the diagnostics cart only, so they cannot read
 * the medicine cart or the cache. LinkedBooking stands beside the container with all three around
 * it.
 */
import type { ComponentProps } from 'react';
import { CacheProvider } from '@/providers/Cache';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { MedicineCartProvider } from '@/providers/MedicineCart';
import { LinkedBooking } from '@/app/links/LinkedBooking';
import '@/app/ordersAgain';
import { LabTestMembership } from '@/app/startup/LabTestMembership';
import { PatientDeleted } from '@/app/startup/PatientDeleted';
import { NavigatorContainer } from './NavigatorContainer';

/** The navigator inside the providers that only its screens need. */
export default function Navigator(props: ComponentProps<typeof NavigatorContainer>) {
  return (
    <DiagnosticsCartProvider>
      <LabTestMembership />
      <PatientDeleted />
      <MedicineCartProvider>
        <CacheProvider>
          <NavigatorContainer {...props} />
          <LinkedBooking />
        </CacheProvider>
      </MedicineCartProvider>
    </DiagnosticsCartProvider>
  );
}
