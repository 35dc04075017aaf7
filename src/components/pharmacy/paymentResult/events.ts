/*
 * Reports a finished medicine order to analytics as one charged event with its list of items.
 * `medicinesCharged` combines the page's params, the payment record and the `Bought` snapshot,
 * taking the price of each item from `paidFor` and the delivery details from `destinationOf`. It
 * reads no store itself, so the caller must take the snapshot while the cart is still full.
 */
import { sumBy } from 'es-toolkit/math/sumBy';
import type { Maybe } from '@/common/maybe';
import { formatAddress } from '@/helpers/address';
import type { MembershipAttributes } from '@/helpers/analytics/membership';
import { roundedAge, type Profile } from '@/helpers/analytics/people';
import { itemsOf } from '@/helpers/analytics/pharmacyCart';
import { postCleverTapChargedEvent } from '@/helpers/analytics/senders';
import { convertNumberToDecimal } from '@/helpers/values';
import type { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import type { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import type { PaymentRecord, PharmacyResultParams } from './model';

/** What was bought, as the cart held it before it was emptied. */
export type Bought = {
  /**
   * Derived from the selectors, so the snapshot follows the shape of the store when that changes.
   */
  cart: ReturnType<typeof pharmacyCartSelector>;
  pharmacy: ReturnType<typeof pharmacyHomepageSelector>;
  membership: MembershipAttributes;
  isMember: boolean;
  userType: string;
  patient: Maybe<Profile>;
};

/**
 * One entry of the server cart, with the null cases of the list and of the entry removed.
 */
type Item = NonNullable<NonNullable<Bought['cart']['serverCartItems']>[number]>;

function paidFor({ isCouponApplicable, freeProduct, ...item }: Item) {
  const [price, quantity] = [item.price ?? 0, item.quantity ?? 0];
  // `couponDiscountPrice` is an amount taken off the price, and it counts only while the coupon is
  // applied to this item.
  const couponPrice = isCouponApplicable === 'APPLIED' ? (item.couponDiscountPrice ?? 0) : 0;
  // A selling price equal to the full price becomes 0, which here means that there is no special
  // price.
  const sellingPrice = item.sellingPrice === price ? 0 : (item.sellingPrice ?? 0);
  // The coupon goes before the selling price, and both are never combined. With a price of 100, a
  // selling price of 80 and a coupon of 30 the unit costs 70; without the coupon 80; with neither
  // 100.
  const unitPrice = couponPrice ? price - couponPrice : sellingPrice || price;
  const isOneFree = freeProduct && quantity > 1;
  return unitPrice * quantity - (isOneFree ? couponPrice || sellingPrice : 0);
}

/** Where the medicines are delivered or picked up. */
function destinationOf({ cart, pharmacy }: Bought) {
  // `cartAddressId` alone decides between Home and Pickup. If its address is not in the list, the
  // mode is still Home, with an empty shipping text and no pincode.
  const address = pharmacy.addresses?.find((one) => one?.id === cart.cartAddressId);
  const store = pharmacy.stores.find(({ storeid }) => storeid === pharmacy.storeId);
  // Used for pickup orders; a store that is not in the list gives an empty text.
  const pickUp = store ? `${store.storename}, ${store.address}` : '';
  return {
    Pincode: address?.zipcode,
    'Mode of Delivery': cart.cartAddressId ? 'Home' : 'Pickup',
    'Shipping information': cart.cartAddressId ? (address ? formatAddress(address) : '') : pickUp,
    'Store Id': pharmacy.storeId,
  };
}

export function medicinesCharged(params: PharmacyResultParams, payment: PaymentRecord, bought: Bought) {
  const { cart, patient } = bought;
  const items = itemsOf(cart.serverCartItems) as Item[];
  // The costs may be missing; savings, charges and the amount then count as 0, while `Grand_Total`
  // stays undefined.
  const costs = cart.serverCartAmount;
  // One value serves `Amount`, `Net after discount` and `Net Amount`, so the three cannot differ.
  const amount = convertNumberToDecimal(costs?.estimatedAmount ?? 0);
  const hasPrescription = Boolean(cart.prescriptionDetails?.length);
  // The first argument describes the order as a whole and the second its items, in the order of
  // the cart. Item prices are sent as text with two decimals, so 140 becomes `140.00`.
  postCleverTapChargedEvent(
    {
      Transaction_Id: params.paymentId,
      LOB: 'Pharmacy',
      'Orvana Member': bought.isMember ? 'True' : 'False',
      'Orvana Membership Value': bought.membership['Orvana Membership Value'] || undefined,
      'Coupon Applied': cart.cartCoupon?.coupon?.toUpperCase() ?? null,
      'Customer ID': patient?.id,
      'Discount Amount': (costs?.cartSavings ?? 0) + (costs?.couponSavings ?? 0),
      'Orvana Cashback': costs?.orvanaSavings?.membershipCashBack ?? 0,
      Total_quanitites_in_cart: sumBy(items, ({ quantity }) => quantity ?? 0),
      Total_items_in_cart: items.length,
      Amount: amount,
      'Net after discount': amount,
      'Payment Instrument': payment.paymentMethod,
      'Payment Type': payment.paymentMethod,
      'Payment Mode': payment.paymentMode,
      Grand_Total: costs?.cartTotal,
      'Payment Status': params.paymentStatus,
      'Prescription Added': hasPrescription,
      'Prescription Required': hasPrescription,
      'Net Amount': amount,
      'User Type': bought.userType,
      'Invoice Date': payment.paymentDateTime,
      'Patient Age': roundedAge(patient),
      'Patient UHID': patient?.uhid,
      'Service Area': 'Pharmacy',
      'Shipping Charges': costs?.deliveryCharges ?? 0,
      'Split Cart': cart.noOfShipments > 1 ? 'Yes' : 'No',
      Mobile: true,
      'Order Status': 'ORDER_CONFIRMED',
      ...destinationOf(bought),
    },
    items.map((item) => ({
      MRP: item.price,
      Name: item.name,
      skuId: item.sku,
      productType: item.typeId,
      itemQuantity: item.quantity,
      price: paidFor(item).toFixed(2),
      category: item.subcategory,
      subCategory: item.subcategory,
      subSubCategory: item.subcategory,
    })),
  );
}
