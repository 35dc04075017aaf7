/*
 * Takes `cartData` from the parameters of the home route and orders from it in one of two ways:
 * from the case sheet of an appointment, which is fetched first, or from a `refill` that already
 * carries its prescription and lines. Each way has its own effect, and both wait for a current
 * patient. The work itself sits in effect events, so it uses the values of the latest render
 * without their changes starting another order.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { inTime } from '@/common/inTime';
import { AppRoutes } from '@/common/routes';
import { ePrescriptionOf, fetchCaseSheet } from '@/components/records/caseSheet/caseSheet';
import { useMedicineCart } from '@/components/records/consults/useMedicineCart';
import type { HomeRoute } from '@/components/shared/homePages/types';
import { usePrescriptionOrders } from '@/components/shared/prescriptions/ordering/usePrescriptionOrders';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { CommonBugFender } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';

/** Orders what a doctor has prescribed or a care manager has prepared, when a link opens home for that. */
export function useReorder() {
  const { cartData } = useRoute<HomeRoute>().params ?? {};
  const client = useClient();
  const { orderMedicines, orderTests } = usePrescriptionOrders({
    route: AppRoutes.TabBar,
    cartFailure: 'Home_onAddToCart',
    cartParams: { redirectToMedicinesOnError: true },
  });

  const reorderFromCaseSheet = useEffectEvent(async (appointmentId: string, cartFor: string) => {
    try {
      const sheet = await inTime(fetchCaseSheet(client, appointmentId), 'a case sheet');
      // The user has followed a link to a cart, so they are told that there is none.
      if (!sheet) return handleGraphQlError();
      const { medicinePrescription, diagnosticPrescription } = sheet.details;
      const prescription = ePrescriptionOf(sheet);
      // `cartFor` picks one part of the case sheet; a value other than these two orders nothing.
      if (cartFor === 'Medicines') orderMedicines(prescription, medicinePrescription);
      if (cartFor === 'Diagnostics')
        await orderTests(prescription, diagnosticPrescription, sheet.patient?.id);
    } catch (error) {
      void CommonBugFender('Home_Screen_Casesheet_API', error);
      handleGraphQlError(error);
    }
  });

  // Reduced to a boolean so that switching from one patient to another does not run the effects,
  // and so the order, again.
  const isUserKnown = Boolean(useCurrentPatient());
  const { id, cartFor, refill } = cartData ?? {};
  useEffect(() => {
    if (isUserKnown && id && cartFor) void reorderFromCaseSheet(id, cartFor);
  }, [isUserKnown, id, cartFor]);

  const cart = useMedicineCart('Home_Screen_Refill');
  // The effect also runs when home is opened without a refill, hence the check.
  const orderRefill = useEffectEvent((given: typeof refill) => {
    if (given) cart.order([given.prescription], given.lines, 'CARE_PERSONA');
  });
  // `refill` is compared by identity, so a new object in the route parameters orders again even if
  // its content is the same.
  useEffect(() => {
    if (isUserKnown) orderRefill(refill);
  }, [isUserKnown, refill]);
}
