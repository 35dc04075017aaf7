import { AppConfig } from '@/config/AppConfig';

/** The passport number of each order, by the number under which people know the order. */
export type PassportNumbers = Readonly<Record<string, string>>;

/** The order of one patient. */
export type PassportOrder = {
  displayId?: number | null;
  patientObj?: {
    firstName?: string | null;
    lastName?: string | null;
    gender?: string | null;
    dateOfBirth?: string | null;
  } | null;
};

export const numberOf = ({ displayId }: PassportOrder, numbers: PassportNumbers) =>
  numbers[String(displayId)] ?? '';

type Tested = { diagnosticOrderLineItems?: readonly ({ itemId?: number | null } | null)[] | null };

/** Whether the reports of all these orders are for travellers. */
export function needPassports(orders: readonly Tested[]) {
  const forTravellers = AppConfig.Configuration.DIAGNOSTICS_COVID_ITEM_IDS;
  return (
    orders.length > 0 &&
    orders.every((order) =>
      order.diagnosticOrderLineItems?.some((line) => line?.itemId && forTravellers.includes(line.itemId)),
    )
  );
}
