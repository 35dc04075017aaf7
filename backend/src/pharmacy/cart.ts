import { ownAddress } from '../account/addresses.ts';
import { perAccount, type Account, type Person } from '../core/accounts.ts';
import type { Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { orvanaPlanId, orvanaPlans } from '../core/membership.ts';
import { isSamePerson } from '../records/owners.ts';
import { productOf } from './catalogue.ts';

type Line = { sku: string; quantity: number; setReminder: boolean; reminderDuration: number | null };

type Prescription = {
  fileUrl: string;
  lumyxFileId: string;
  uhid: string | null;
  appointmentId: string | null;
  addedBy: 'PATIENT' | 'AUTO_UPLOAD';
  meta: { medicineNames?: string | string[] | null; [more: string]: unknown };
};

type Place = { id: string; zipcode: string; latitude: number | null; longitude: number | null };

export type Cart = {
  patientId: string;
  lines: Line[];
  /** Null until somebody chose one: then the patient's usual address counts. */
  place: Place | null;
  coupon: string;
  /** The user's choice; benefits apply to members unless they chose otherwise. */
  benefits: boolean;
  subPlanId: string | null;
  prescriptionType: 'CONSULT' | 'LATER' | 'NA' | 'UPLOADED';
  prescriptions: Prescription[];
  source: 'CARE_PERSONA' | 'NA';
  prefersHealthCredits: boolean;
  deniedReminder: boolean;
  /** Grows with every change. */
  revision: number;
  /** What the application was last told to pay. */
  told: number | null;
  toldAt: number;
  /** The latest order of this cart, and of which state of it. */
  placed: { paymentOrderId: string; revision: number } | null;
};

const emptyCart = (patientId: string): Cart => ({
  patientId,
  lines: [],
  place: null,
  coupon: '',
  benefits: true,
  subPlanId: null,
  prescriptionType: 'NA',
  prescriptions: [],
  source: 'NA',
  prefersHealthCredits: false,
  deniedReminder: false,
  revision: 0,
  told: null,
  toldAt: 0,
  placed: null,
});

const cartsOf = perAccount(() => new Map<string, Cart>());

export function cartOf(account: Account, patientId: string) {
  const carts = cartsOf(account);
  let cart = carts.get(patientId);
  if (!cart) carts.set(patientId, (cart = emptyCart(patientId)));
  return cart;
}

/**
 * The cart that an order is placed from. When a doctor is to prescribe, the order names the patient of the
 * consultation, who need not be the one whose cart the application shows.
 */
export function cartToOrder(account: Account, patientId: string) {
  const [latest] = [...cartsOf(account).values()]
    .filter(
      (cart) => cart.lines.length && (cart.patientId === patientId || cart.prescriptionType === 'CONSULT'),
    )
    .toSorted((a, b) => b.toldAt - a.toldAt);
  return latest ?? cartOf(account, patientId);
}

/** The place of delivery stays, everything else starts anew. */
export function emptyAfterOrder(cart: Cart) {
  Object.assign(cart, { ...emptyCart(cart.patientId), place: cart.place, revision: cart.revision + 1 });
}

/** Takes out products that were paid for after the cart had changed. */
export function takeOut(cart: Cart, skus: readonly string[]) {
  cart.lines = cart.lines.filter(({ sku }) => !skus.includes(sku));
  cart.revision += 1;
}

type LineChange = {
  medicineSKU: string;
  quantity: number;
  isReminderSet?: boolean | null;
  reminderDuration?: number | null;
};

/** Sets quantities; tells what could not be had as asked. */
export function changeLines(cart: Cart, changes: LineChange[]): string[] {
  return changes.flatMap(({ medicineSKU, quantity, isReminderSet, reminderDuration }) => {
    if (quantity < 0) throw refuse('INVALID_QUANTITY');
    const product = productOf(medicineSKU);
    if (!product?.sellOnline) return quantity ? ['Some of the medicines are not sold online.'] : [];
    const { sku, maxQuantity, name } = product;
    const line = cart.lines.find((one) => one.sku === sku);
    if (!quantity) {
      cart.lines = cart.lines.filter((one) => one !== line);
      return [];
    }
    const changed = {
      sku,
      quantity: Math.min(quantity, maxQuantity),
      setReminder: isReminderSet ?? line?.setReminder ?? false,
      reminderDuration: reminderDuration ?? line?.reminderDuration ?? null,
    };
    if (line) Object.assign(line, changed);
    else cart.lines.push(changed);
    return quantity > maxQuantity ? [`You can order at most ${maxQuantity} of ${name}.`] : [];
  });
}

type PrescriptionChange = Partial<Omit<Prescription, 'addedBy' | 'meta'>> & {
  meta?: Prescription['meta'] | null;
};

const mostPrescriptions = 20;

export function changePrescriptions(cart: Cart, changes: PrescriptionChange[]) {
  for (const { fileUrl, lumyxFileId, uhid, appointmentId, meta } of changes) {
    const id = lumyxFileId || fileUrl || '';
    cart.prescriptions = cart.prescriptions.filter((one) => (one.lumyxFileId || one.fileUrl) !== id);
    if (!fileUrl) continue;
    if (cart.prescriptions.length >= mostPrescriptions) throw refuse('TOO_MANY_PRESCRIPTIONS');
    cart.prescriptions.push({
      fileUrl,
      lumyxFileId: lumyxFileId ?? '',
      uhid: uhid ?? null,
      appointmentId: appointmentId ?? null,
      addedBy: 'PATIENT',
      meta: meta ?? {},
    });
  }
}

/** Those by which a patient may be given medicines: one that names somebody else of the family lets nothing through. */
export const prescriptionsFor = ({ people }: Account, patient: Person, { prescriptions }: Cart) =>
  prescriptions.filter(({ uhid }) => {
    const owner = people.find((one) => one.uhid && one.uhid === uhid);
    return !owner || isSamePerson(owner, patient);
  });

const needsPrescription = ({ lines }: Cart) => lines.some(({ sku }) => productOf(sku)?.needsPrescription);

/** The refusal of an address without coordinates, which no rider would find. */
export const addressWithoutPoint =
  'Please update the address details with your postal address and delivery location';

type PlaceChange = {
  id?: string | null;
  zipcode?: string | null;
  coordinate?: { latitude?: number | null; longitude?: number | null } | null;
};

function placeOf(context: Context, { id, zipcode, coordinate }: PlaceChange): Place {
  if (id) {
    const address = ownAddress(context, id);
    return { id, zipcode: address.zipcode, latitude: address.latitude, longitude: address.longitude };
  }
  if (!/^[1-9]\d{5}$/.test(zipcode ?? '')) throw refuse('INVALID_ZIPCODE');
  return {
    id: '',
    zipcode: zipcode!,
    latitude: coordinate?.latitude ?? null,
    longitude: coordinate?.longitude ?? null,
  };
}

export type CartChange = {
  patientId: string;
  medicineOrderCartLineItems?: LineChange[] | null;
  address?: PlaceChange | null;
  coupon?: string | null;
  subscription?: {
    subscriptionApplied?: boolean | null;
    orvanaAddedToCart?: boolean | null;
    planPurchaseDetails?: { planId?: string | null; subPlanId?: string | null } | null;
  } | null;
  prescriptionType?: Cart['prescriptionType'] | null;
  prescriptionDetails?: PrescriptionChange[] | null;
  cartSource?: Cart['source'] | null;
  isHCPreferred?: boolean | null;
  isReminderSet?: boolean | null;
};

function changePlan(
  cart: Cart,
  { orvanaAddedToCart, planPurchaseDetails }: NonNullable<CartChange['subscription']>,
) {
  if (orvanaAddedToCart === false) cart.subPlanId = null;
  if (!orvanaAddedToCart) return;
  const { planId, subPlanId } = planPurchaseDetails ?? {};
  const plan = orvanaPlans.find((one) => one.subPlanId === subPlanId);
  if (planId !== orvanaPlanId || !plan) throw refuse('INVALID_PLAN_ID');
  cart.subPlanId = plan.subPlanId;
}

/** Takes over what the change names. A refused change leaves the cart as it was. */
export function changeCart(context: Context, saved: Cart, change: CartChange): string[] {
  const cart = structuredClone(saved);
  const messages = changeLines(cart, change.medicineOrderCartLineItems ?? []);
  if (change.address) cart.place = placeOf(context, change.address);
  if (change.address?.id && cart.place?.latitude == null) messages.push(addressWithoutPoint);
  if (typeof change.coupon === 'string') cart.coupon = change.coupon.trim().toUpperCase();
  if (change.subscription) {
    cart.benefits = change.subscription.subscriptionApplied ?? cart.benefits;
    changePlan(cart, change.subscription);
  }
  changePrescriptions(cart, change.prescriptionDetails ?? []);
  cart.prescriptionType = change.prescriptionType ?? cart.prescriptionType;
  // No doctor calls about what needs no prescription.
  if (cart.prescriptionType === 'CONSULT' && !needsPrescription(cart)) cart.prescriptionType = 'NA';
  cart.source = change.cartSource ?? cart.source;
  cart.prefersHealthCredits = change.isHCPreferred ?? cart.prefersHealthCredits;
  if (change.isReminderSet === false) {
    cart.deniedReminder = true;
    for (const line of cart.lines) line.setReminder = false;
  } else if (cart.lines.some(({ setReminder }) => setReminder)) cart.deniedReminder = false;
  cart.revision += 1;
  Object.assign(saved, cart);
  return messages;
}
