/*
 * Puts the pharmacy together as one Domain: the queries, the mutations and the HTTP routes, most
 * of them taken from the modules beside it. The resolvers written out here are those of the cart,
 * which find the account and the patient's cart, change it if need be and answer with it priced.
 * history.ts is imported for its effect alone: loading it hands the demo orders to beginWith.
 */
import type { Domain } from '../core/domain.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { cancelMedicineOrderOMS, getMedicineOrderCancelReasonsV2 } from './cancellation.ts';
import { cartOf, changeCart, changeLines, type CartChange } from './cart.ts';
import { answerOf, priceCart } from './cartAnswer.ts';
import { catalogueRoutes } from './catalogueRoutes.ts';
import { contentRoutes } from './contentRoutes.ts';
import { isServed, prescriptionArrival, tatText } from './delivery.ts';
import { deliveryRoutes } from './deliveryRoutes.ts';
import {
  getCartRecommendedProductsList,
  getPatientPastMedicineSearches,
  getPreviousOrdersSkus,
  getPreviousOrdersSkusV2,
  getRecommendedProductsList,
  getSkuInfo,
  pharmaBoughtTogether,
  pharmaPrescriptionOption,
  pharmaSubstitution,
  saveRecentSearchData,
} from './discovery.ts';
import './history.ts';
import {
  alertMedicineOrderPickup,
  getMedicineOrderInvoice,
  invoiceRoute,
  pharmaReOrder,
  reUploadPrescription,
} from './orderActions.ts';
import {
  getMedicineOrderLiveTat,
  getMedicineOrderOMSDetailsWithAddress,
  getMedicineOrdersOMSList,
  getMedicineOrderWidgetConfig,
} from './orderQueries.ts';
import { ordersOf } from './orders.ts';
import { packShotRoute } from './packShots.ts';
import { saveMedicineOrderV4 } from './placement.ts';
import { saveMedicineOrderV3, savePrescriptionMedicineOrderOMS } from './prescriptionOrders.ts';
import { getOrderStatusCategories, getRecentOrders } from './recentOrders.ts';
import { createRefundDestinationAccount, getRefundPayoutMode } from './refundAccounts.ts';
import {
  getPharmaReturnsFeedback,
  getReturnRequestedDetails,
  savePharmaReturnsFeedback,
  uploadNeedImage,
} from './returnProgress.ts';
import { getOrderReturnItemsDetails, returnReasons, saveReturnRequest } from './returns.ts';
import { searchRoutes } from './searchRoutes.ts';
import { updateMedicineOrderSubstitution } from './substitution.ts';
import { attachVerified } from './verifiedPrescriptions.ts';

/**
 * changeCart applies the input and returns messages, which go out with the answer.
 */
function saveCartV2(_: unknown, { cartInputV2 }: { cartInputV2: CartChange }, context: Context) {
  const account = signedIn(context);
  const cart = cartOf(account, ownPerson(context, cartInputV2.patientId).id);
  const messages = changeCart(context, cart, cartInputV2);
  // Has to come after the change and before the answer, so that it works on the new contents and
  // the answer shows what it attached.
  attachVerified(account, cart);
  return answerOf(context, cart, messages);
}

/**
 * reminderId is compared with the id of an order, not with its number.
 */
type CartKey = { patientId: string; reminderId?: string | null };

/** A reminder is that of an order: it brings what is to be refilled and not in the cart yet. */
function fetchCartV2(_: unknown, { patientId, reminderId }: CartKey, context: Context) {
  const account = signedIn(context);
  const cart = cartOf(account, ownPerson(context, patientId).id);
  // Looks only among the orders of this patient. Without a reminder, or with an unknown id,
  // nothing is found and the cart is answered as it is.
  const order = ordersOf(account, patientId).find(({ id }) => id === reminderId);
  // If an order has reminders on A and B and the cart already holds A, only B is due. Fetching
  // again with the same reminder therefore adds nothing and leaves quantities alone.
  const due = (order?.lines ?? []).filter(
    ({ product, reminder }) => reminder && !cart.lines.some(({ sku }) => sku === product.sku),
  );
  if (due.length) {
    changeLines(
      cart,
      due.map(({ product, quantity }) => ({ medicineSKU: product.sku, quantity, isReminderSet: true })),
    );
    // Raised by hand after changeLines, as pharmaReOrder does, and only when something was added,
    // so a plain fetch keeps the revision.
    cart.revision += 1;
  }
  return answerOf(context, cart);
}

/**
 * getPreviousOrdersSkus stands among the mutations although its V2 is a query; clients have to
 * call each under its own kind, so moving one breaks them.
 */
export const pharmacy: Domain = {
  name: 'pharmacy',
  Query: {
    fetchCartV2,
    // Answers just how long an order by prescription would take. The cart is priced only to learn
    // the address that goes with it, and where its zipcode is not served the text is null.
    fetchCart: (_, { patientId }: CartKey, context) => {
      const { id } = ownPerson(context, patientId);
      const { address } = priceCart(context, cartOf(signedIn(context), id));
      return {
        nonCartTat: {
          tatHours: isServed(address?.zipcode) ? tatText(prescriptionArrival(address?.zipcode)) : null,
        },
      };
    },
    getCartRecommendedProductsList,
    pharmaPrescriptionOption,
    getSkuInfo,
    getRecommendedProductsList,
    getPreviousOrdersSkusV2,
    pharmaSubstitution,
    pharmaBoughtTogether,
    getPatientPastMedicineSearches,
    getMedicineOrdersOMSList,
    getMedicineOrderOMSDetailsWithAddress,
    getMedicineOrderLiveTat,
    getMedicineOrderWidgetConfig,
    getMedicineOrderCancelReasonsV2,
    getMedicineOrderInvoice,
    getRecentOrders,
    getOrderStatusCategories,
    getOrderReturnItemsDetails,
    // The reasons are a constant, the same for each order, so a function is put around them to
    // make a resolver.
    getReturnReasons: () => returnReasons,
    getReturnRequestedDetails,
    getPharmaReturnsFeedback,
    getRefundPayoutMode,
  },
  Mutation: {
    saveCartV2,
    saveMedicineOrderV4,
    saveMedicineOrderV3,
    savePrescriptionMedicineOrderOMS,
    updateMedicineOrderSubstitution,
    cancelMedicineOrderOMS,
    alertMedicineOrderPickup,
    reUploadPrescription,
    pharmaReOrder,
    getPreviousOrdersSkus,
    saveRecentSearchData,
    saveReturnRequest,
    uploadNeedImage,
    savePharmaReturnsFeedback,
    createRefundDestinationAccount,
  },
  // Hono tries handlers in the order they were added, so a route with a broader path belongs
  // further down the list.
  routes: (app) => {
    for (const add of [
      catalogueRoutes,
      searchRoutes,
      deliveryRoutes,
      contentRoutes,
      invoiceRoute,
      packShotRoute,
    ])
      add(app);
  },
};
