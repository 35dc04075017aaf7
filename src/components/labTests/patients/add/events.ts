/*
 * Gathers what analytics is told about this page: that it was opened, and for whom tests are
 * booked. Cart, city and patients are read from the providers, so callers pass just what those do
 * not know. The first hook reports by itself on mounting, while the second returns two functions
 * to be called when a choice is made.
 */
import { useEffect, useEffectEvent } from 'react';
import {
  DIAGNOSTIC_PATIENT_SELECTED_TYPE as SelectionType,
  DIAGNOSTIC_PATIENT_SELECTION_PAGE_VIEWED_SOURCE as Source,
} from '@/config/tables/labTestWords';
import {
  DiagnosticPatientSelected,
  DiagnosticPatientSelectionPageViewed,
} from '@/helpers/analytics/labTests/checkout';
import { keptUserType } from '@/helpers/labTests/userType';
import { useAppCommonData } from '@/providers/AppCommonData';
import type { Patient } from '@/providers/appCommonValues';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { isFromLink } from '../../slots/page/model';
import { bookingOf } from '../bookingOf';

export type AddPatientsParams = {
  /** Where the user came from. */
  movedFrom?: string;
  /** The names under which the content service lists the item. */
  ctag?: object;
};

/**
 * An empty city name is replaced too, not just a missing one.
 */
const useCity = () => useAppCommonData().diagnosticServiceabilityData?.city || 'Not available';
const nameOf = ({ firstName, lastName }: Patient) => `${firstName ?? ''} ${lastName ?? ''}`;

/** Reports that the page was opened. */
export function useViewedEvent(params: AddPatientsParams, patientCount: number) {
  const { cartItems } = useDiagnosticsCart();
  const { currentPatient: patient } = useAllCurrentPatients();
  const city = useCity();
  // An effect event sees the values of the latest render without being a dependency of the effect.
  // A link as the origin wins over movedFrom.
  const tell = useEffectEvent(async () =>
    DiagnosticPatientSelectionPageViewed({
      patient,
      items: cartItems,
      patientCount,
      source: isFromLink(params) ? Source.DEEPLINK : (params.movedFrom ?? ''),
      userType: await keptUserType(),
      city,
      tags: params.ctag,
    }),
  );
  // The empty list makes this run on mounting, not again when the cart or the patients change.
  useEffect(() => void tell(), []);
}

/** Report for whom tests are booked. */
export function useChosenEvents() {
  const { cartItems, patientCartItems } = useDiagnosticsCart();
  const city = useCity();
  // Items in the cart that are not ticked are left out of the reports.
  const ids = cartItems.filter(({ isSelected }) => isSelected).map(({ id }) => id);
  const common = { city, cartItems: ids };
  return {
    // For one patient who got the tests without a choice by the user: the ticked items are
    // reported as theirs.
    automatic: (patient: Patient) =>
      DiagnosticPatientSelected({
        ...common,
        patientUhids: [patient.uhid],
        patientName: nameOf(patient),
        urlItems: ids,
        selectionType: SelectionType.AUTOMATIC,
      }),
    manual(patients: readonly Patient[]) {
      // Here the items are taken per patient from the booking, since each may have a different
      // set.
      const booking = bookingOf(patientCartItems, patients);
      DiagnosticPatientSelected({
        ...common,
        patientUhids: booking.patientUhids,
        urlItems: booking.itemIdsPerPatient,
        patientName: booking.patients.map(nameOf).join(', '),
        selectionType: SelectionType.MANUAL,
      });
    },
  };
}
