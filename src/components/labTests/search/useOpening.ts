/*
 * Does the side work of an opening search: it tags the screen once, loads the patients if none is
 * current, and fetches the categories into the cart as soon as the city is known.
 */
import { useEffect, useEffectEvent } from 'react';
import { fetchDiagnosticWidgets } from '@/helpers/labTests/widgets';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { useAuth } from '@/providers/Auth';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { useEndOfSideBooking } from '../useEndOfSideBooking';

/** What the search needs around it, once when it opens. */
export function useOpening(cityId: number | undefined) {
  const cart = useDiagnosticsCart();
  const { getPatientApiCall } = useAuth();
  const hasPatient = Boolean(useCurrentPatient());

  useEndOfSideBooking();
  useEffect(() => tagScreenForUxCam('Diagnostic search Page'), []);

  // The empty catch keeps a failed call from ending as an unhandled rejection; the search works on
  // without patients.
  const loadPatients = useEffectEvent(() => void getPatientApiCall().catch(() => {}));
  useEffect(() => {
    if (!hasPatient) loadPatients();
  }, [hasPatient]);

  // An effect event reads the cart of the latest render, so a list that is already filled is not
  // fetched again when the city changes.
  const loadCategories = useEffectEvent((city: number) => {
    if (!cart.categoryList.length) void fetchDiagnosticWidgets(city, cart.setCategoryList);
  });
  useEffect(() => {
    if (cityId) loadCategories(cityId);
  }, [cityId]);
}
