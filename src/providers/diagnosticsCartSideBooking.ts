import { pickBy } from 'es-toolkit/object/pickBy';
import { omitBy } from 'es-toolkit/object/omitBy';
import type { JsonRecord } from './appCommonValues';
import {
  cartValues,
  type DiagnosticsCartItem,
  type DiagnosticsCartValues,
  type ItemId,
  type SideBooking,
} from './diagnosticsCartValues';

type Latest = () => DiagnosticsCartValues;
type Change = (part: Partial<DiagnosticsCartValues>) => void;
type PlacedOrder = JsonRecord & { patientId?: string | null };

const isOfCart = (_: unknown, name: string) => name in cartValues;

/** The user's own cart, also while it is put aside. */
export const ownOf = <Values extends Pick<DiagnosticsCartValues, 'cartAside'>>(values: Values) => ({
  ...values,
  ...values.cartAside,
});
export const ownCart = (latest: Latest, change: Change) => ({
  latest: () => ownOf(latest()),
  change(part: Partial<DiagnosticsCartValues>) {
    const { cartAside } = latest();
    if (cartAside)
      change({ ...omitBy(part, isOfCart), cartAside: { ...cartAside, ...pickBy(part, isOfCart) } });
    else change(part);
  },
});

/** Whose cart the screens fill: the user's own, or for a time that of a side booking. */
export function sideBookingOperations(latest: Latest, change: Change) {
  /** Brings back the user's own cart. Does nothing if another side booking than `which` has begun. */
  function endSideBooking(which = latest().sideBooking) {
    const { sideBooking, cartAside } = latest();
    if (sideBooking && sideBooking === which)
      change({ ...cartAside, cartAside: undefined, sideBooking: undefined });
  }
  function begin(sideBooking: SideBooking, part: Partial<typeof cartValues>) {
    endSideBooking();
    const cartAside = pickBy(latest(), isOfCart) as typeof cartValues;
    change({ ...cartValues, ...part, sideBooking, cartAside });
  }

  return {
    /** Tests are to join a placed order. */
    beginOrderChange: (order: PlacedOrder, orderedIds: readonly ItemId[]) =>
      begin(
        { kind: 'change', order, orderedIds },
        { modifiedPatientCart: [{ patientId: order.patientId ?? '', cartItems: [] }] },
      ),
    /** Rejected samples of an order are to be collected again. */
    beginResample: (order: PlacedOrder, cartItems: DiagnosticsCartItem[]) =>
      begin(
        { kind: 'resample', order },
        { resamplePatientCart: [{ patientId: order.patientId ?? '', cartItems }] },
      ),
    endSideBooking,
  };
}

export type SideBookingOperations = ReturnType<typeof sideBookingOperations>;

const noOrder: JsonRecord = {};
const noIds: readonly ItemId[] = [];

/** The placed order that a side booking is about. */
export const ordersOf = ({ sideBooking }: DiagnosticsCartValues) => ({
  modifiedOrder: sideBooking?.kind === 'change' ? sideBooking.order : noOrder,
  modifiedOrderItemIds: sideBooking?.kind === 'change' ? sideBooking.orderedIds : noIds,
  resampleOrder: sideBooking?.kind === 'resample' ? sideBooking.order : undefined,
});
