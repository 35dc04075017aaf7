/*
 * Input types shared by the operations that book, price or move a visit. Nearly every field may be
 * missing or null, even entries within the lists, so whoever reads them has to check first.
 */
import type { GroupPlan } from './prices.ts';
import type { Prescription } from './orders.ts';

/** What the application sends with several operations. */
export type LineInput = {
  itemId: number;
  price?: number | null;
  groupPlan?: GroupPlan | null;
  couponDiscAmount?: number | null;
};

export type PatientInput = {
  patientID?: string | null;
  lineItems?: (LineInput | null)[] | null;
  totalPrice?: number | null;
  prescriptionComments?: string | null;
  prescriptions?: (Prescription | null)[] | null;
};

export type SlotInput = {
  slotDetails?: { slotDisplayTime?: string | null } | null;
  paidSlot?: boolean | null;
};
