/*
 * Joins the hooks for adding tests, booking again, changing the patient and moving or cancelling,
 * so that a list of orders needs just one. `cards` goes to the order cards, while the other parts
 * carry the state of what is being asked. `reload` is shared by the patient and order changes.
 */
import type { OrderCardActions } from '@/components/shared/orders/labTests/card/actions';
import { DIAGNOSTIC_EDIT_PAITENT_SOURCE } from '@/config/tables/labTestWords';
import { useAddTests } from '../again/useAddTests';
import { usePatientChange } from '../again/usePatientChange';
import { useReorder } from '../again/useReorder';
import type { Reload } from './useChangeRequests';
import { useOrderChange } from './useOrderChange';

const { CANCELLATION } = DIAGNOSTIC_EDIT_PAITENT_SOURCE;

/** What the cards of the list let the user change about an order. `OrderChangeLayers` draws what is asked then. */
export function useCardChanges(reload: Reload) {
  const addTests = useAddTests();
  const { reorder, onPressReorder } = useReorder();
  const patient = usePatientChange(reload);
  const change = useOrderChange(reload, {
    addTests,
    // Coming from a cancellation, the patient change is told so by its second argument; the cards
    // below leave it out.
    choosePatient: (order) => patient.choose(order, CANCELLATION),
    correctPatient: (order) => patient.correct(order, CANCELLATION),
  });
  const cards = {
    onPressReschedule: change.start,
    onPressReorder,
    onPressAddTest: addTests,
    // Wrapped so that only the order is passed on, whatever else a card may hand over.
    onPressEditPatient: (order) => patient.choose(order),
    onPressModifyPatient: (order) => patient.correct(order),
  } satisfies Partial<OrderCardActions>;
  return { cards, patient, change, reorder };
}

export type OrderChanges = ReturnType<typeof useCardChanges>;
