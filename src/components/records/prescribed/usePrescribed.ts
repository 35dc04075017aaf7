/*
 * Joins the delivery estimate of a prescription with the actions that order its medicines and
 * tests. The prescription feeds `useDelivery` at once, while the orders wait for a press. Either
 * action first sends its analytics event and then hands over to `usePrescriptionOrders`, whose
 * busy state blocks both.
 */
import type { RouteName } from '@/common/routes';
import { medicinesOf } from '@/components/shared/prescriptions/ordering/model';
import { usePrescriptionOrders } from '@/components/shared/prescriptions/ordering/usePrescriptionOrders';
import type { EPrescription } from '@/helpers/pharmacy/ePrescriptions';
import type { Attributes } from '@/platform/analytics';
import { useCurrentPatient } from '@/providers/patients';
import type { PrescribedMedicine } from './dosage';
import { medicinesOrdered, testsOrdered } from './events';
import { useDelivery } from './useDelivery';

export type PrescribedTest = { itemname?: string | null; testInstruction?: string | null };

/**
 * `findings` and `about` go to analytics alone, while `ePrescription` and the lists are what the
 * orders are made from.
 */
export type Prescription = {
  medicines?: readonly (PrescribedMedicine | null)[] | null;
  tests?: readonly (PrescribedTest | null)[] | null;
  ePrescription: EPrescription;
  /** The patient for whom the prescription was written. */
  patientId?: string | null;
  /** What events tell of the prescription: all that the doctor has written, and whose it is. */
  findings: Attributes;
  about: Attributes;
};

/** Turns what a doctor has prescribed into orders. `prescription` is missing until it is loaded. */
export function usePrescribed(
  route: RouteName,
  prescription?: Prescription,
  onDeliveryFailure?: (error: unknown) => void,
) {
  const patient = useCurrentPatient();
  const { medicines, tests } = prescription ?? {};
  const estimate = useDelivery(medicines, !!prescription, onDeliveryFailure);
  const orders = usePrescriptionOrders({
    route,
    cartFailure: 'ConsultDetails_onAddToCart_PHR',
    uploadSource: 'Health Records',
  });

  return {
    isBusy: orders.isBusy,
    estimate,
    orderMedicines() {
      // A press before the prescription is there, or during a running order, sends neither an
      // event nor an order.
      if (!prescription || orders.isBusy) return;
      const { ePrescription, patientId, findings, about } = prescription;
      // The event goes out before the order starts, so it tells of the attempt and not of its
      // outcome.
      medicinesOrdered(patient, findings, about, medicinesOf(medicines).isComplete);
      // The prescription's own patient wins, and the one in `ePrescription` is used only where
      // that is null or undefined.
      orders.orderMedicines({ ...ePrescription, patientId: patientId ?? ePrescription.patientId }, medicines);
    },
    bookTests() {
      if (!prescription || orders.isBusy) return;
      testsOrdered(patient, prescription.about);
      // The promise is not awaited, so callers cannot learn from `bookTests` when the order is
      // done.
      void orders.orderTests(prescription.ePrescription, tests, prescription.patientId ?? undefined);
    },
  };
}
