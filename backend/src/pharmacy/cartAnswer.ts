/*
 * Prices a cart and shapes the result into the answer that the client gets. The destination is
 * settled first, because its pin code goes into the pricing; then plan, membership and benefits
 * are worked out, and `priceItems` gets it all in one call. `priceCart` stops there and assigns
 * nothing to the cart, so it suits callers that need only the figures. `answerOf` builds on it,
 * lays out lines, address, coupon and subscription, and also notes on the cart which total was
 * told and when.
 */
import { getPatientAddressList } from '../account/addresses.ts';
import { isOnBadDay, type Account } from '../core/accounts.ts';
import { originOf, signedIn, type Context } from '../core/context.ts';
import { addressFrom } from '../core/documents.ts';
import { membershipOf, orvanaPlanId, orvanaPlans } from '../core/membership.ts';
import { addressWithoutPoint, type Cart } from './cart.ts';
import { productOf } from './catalogue.ts';
import { areaOf } from './delivery.ts';
import { priceItems, type Priced } from './pricing.ts';
import { pictureOf } from './records.ts';

/** Where the cart goes. An address that was deleted since no longer counts. */
function destinationOf(context: Context, cart: Cart) {
  // The addresses of everybody on the account are gathered, so a cart for one person can go to an
  // address saved for another.
  const saved = signedIn(context).people.flatMap(
    ({ id }) => getPatientAddressList(null, { patientId: id }, context).addressList,
  );
  // A place without an id refers to no saved address and is taken as it is. This has to come
  // before the search, which would otherwise put the patient's default address in its stead.
  if (cart.place && !cart.place.id) return { place: cart.place, address: null };
  const address =
    saved.find(({ id }) => id === cart.place?.id) ??
    saved.find(({ patientId, defaultAddress }) => patientId === cart.patientId && defaultAddress) ??
    null;
  // Null here means that the cart's id matches nothing and the patient has no default address
  // either. The old place is then dropped as well.
  if (!address) return { place: null, address };
  const { id, zipcode, latitude, longitude } = address;
  // The place is rebuilt from the saved address, not from the cart, so an address that was edited
  // counts with its present pin code and position.
  return { place: { id, zipcode, latitude, longitude }, address };
}

const planOf = (cart: Cart) => orvanaPlans.find(({ subPlanId }) => subPlanId === cart.subPlanId);

export function priceCart(context: Context, cart: Cart) {
  const { place, address } = destinationOf(context, cart);
  const plan = planOf(cart);
  const membership = membershipOf(signedIn(context));
  // A plan in the cart counts like a membership already held, so its benefits apply to the very
  // order it is bought with. With neither of them, `cart.benefits` alone has no effect.
  const benefits = cart.benefits && Boolean(plan ?? membership);
  // Every sku in the cart must be in the catalogue: the `!` only quiets the type check and catches
  // nothing at run time.
  const items = cart.lines.map(({ sku, quantity }) => ({ product: productOf(sku)!, quantity }));
  const priced = priceItems(items, {
    // Until a place is chosen the cart shows what is to be had in the operator's home town.
    pincode: place?.zipcode ?? '500033',
    coupon: cart.coupon,
    isMember: Boolean(plan ?? membership),
    benefits,
    planPrice: plan?.currentSellingPrice ?? 0,
    hasAddress: address !== null,
  });
  return { priced, place, address, plan, membership, benefits };
}

/**
 * Reminders are looked up by position, so the priced items must keep the order of the cart's
 * lines. An item beyond the last line, as a gift may be, gets no reminder.
 */
const linesOf = (account: Account, cart: Cart, { items }: Priced, city: string) =>
  items.map(({ product, quantity, delivery, isGift = false, ...item }, at) => ({
    sku: product.sku,
    name: product.name,
    quantity,
    // A gift has its usual price, too, which is no part of the total.
    price: productOf(product.sku)!.price,
    sellingPrice: product.sellingPrice,
    couponDiscountPrice: item.couponDiscount,
    isCouponApplicable: item.couponStatus,
    itemCouponCashback: item.couponCashback,
    cashback: item.cashback,
    freeProduct: isGift,
    isExpress: delivery.storeType === 'store',
    isInStock: delivery.exists,
    isShippable: delivery.exists,
    isPrescriptionRequired: product.needsPrescription ? '1' : '0',
    sellOnline: true,
    maxOrderQty: product.maxQuantity,
    mou: String(product.units),
    packForm: product.packForm,
    packSize: product.packSize,
    cartSource: cart.source,
    magentoId: product.id,
    magentoStatus: 'enabled',
    setReminder: cart.lines[at]?.setReminder ?? false,
    reminderDuration: cart.lines[at]?.reminderDuration ?? null,
    shipmentNo: item.shipmentNo,
    storeType: delivery.storeType,
    // On a bad day the pharmacy near by cannot say when it delivers.
    tat:
      delivery.exists && !(isOnBadDay(account) && delivery.storeType === 'store')
        ? delivery.at.toISOString()
        : null,
    tatCity: city,
    tatDuration: delivery.hours,
    subcategory: product.category,
    thumbnail: pictureOf(product),
    typeId: product.type,
    urlKey: product.urlKey,
  }));

export function answerOf(context: Context, cart: Cart, messages: string[] = []) {
  const { priced, place, address, plan, membership, benefits } = priceCart(context, cart);
  // Fills in city, state and coordinates where no saved address supplies them. It is undefined for
  // an unknown pin code, and the texts then end up empty.
  const area = areaOf(place?.zipcode);
  const { coupon, amount, noOfShipments } = priced;
  // Each message is said once, in the order of its first appearance: A, B, A becomes "A B".
  const message = [...new Set(messages)].join(' ');
  // Answering changes the cart: it keeps the total that was last told. The time beside it comes
  // from a clock that starts with the process, so it serves to measure elapsed time and is no
  // date.
  cart.told = amount.estimatedAmount;
  cart.toldAt = performance.now();
  // Parts that do not apply stay empty instead of being filled with defaults: without a place
  // there is no address, without a coupon no coupon details. A plan's months are turned into days
  // by way of the year, so 3 months give 3 * 365 / 12 = 91.25, rounded to 91.
  return {
    // The cart alone leads on to the address.
    message: { value: message, showOnlyAtCart: message === addressWithoutPoint },
    data: {
      patientId: cart.patientId,
      address: place && {
        id: place.id,
        zipcode: place.zipcode,
        city: address?.city ?? area?.city ?? '',
        state: address?.state ?? area?.state ?? '',
        coordinate: {
          latitude: place.latitude ?? area?.latitude ?? null,
          longitude: place.longitude ?? area?.longitude ?? null,
        },
      },
      amount,
      couponDetails: coupon && {
        coupon: coupon.code,
        valid: Boolean(coupon.coupon),
        message: coupon.reason ?? 'Coupon applied',
        textOffer: coupon.coupon?.textOffer ?? '',
        orvanaBenefits: benefits,
      },
      isHCPreferred: cart.prefersHealthCredits,
      medicineOrderCartLineItems: linesOf(signedIn(context), cart, priced, address?.city ?? area?.city ?? ''),
      noOfShipments,
      prescriptionDetails: cart.prescriptions.map((one) => ({
        ...one,
        fileUrl: addressFrom(originOf(context), one.fileUrl),
        meta: { ...one.meta, medicineNames: [one.meta.medicineNames ?? []].flat() },
      })),
      prescriptionType: cart.prescriptionType,
      reminderDetails: {
        // Refills are for who has ordered before.
        isFeatureEnabled: signedIn(context).kind !== 'hospitalPatient',
        isReminderSet: cart.lines.some(({ setReminder }) => setReminder),
        isUserDenied: cart.deniedReminder,
      },
      subscriptionDetails: {
        orvanaAddedToCart: Boolean(plan),
        subscriptionApplied: benefits,
        userSubscriptionId: membership?.id ?? null,
        planPurchaseDetails: plan && {
          planId: orvanaPlanId,
          subPlanId: plan.subPlanId,
          planAmount: plan.price,
          currentSellingPrice: plan.currentSellingPrice,
          durationInMonth: plan.durationInMonth,
          validDuration: Math.round((plan.durationInMonth * 365) / 12),
        },
      },
    },
  };
}
