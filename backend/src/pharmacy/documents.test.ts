/*
 * Runs the documents that the application really sends, once as the user whose data they concern
 * and once as somebody else. signIn() collects the ids of an account into an Owner, the variables
 * table turns an Owner into the input of each document, and documentTable() works through that
 * table for a given client. Some ids exist only after a return and a pickup order were made, so
 * sendBack() and orderForPickup() have to run before the table does. The stranger's attempts come
 * before the owner's own run, because that run cancels and returns orders.
 */
import { documentTable } from '../../../jest/documentTable';
import { signInForTests } from '../../../jest/signIn';
import { getBuyAgainProducts } from '@/graphql/calls/pharmacy';
import { GET_PATIENT_ADDRESS_LIST } from '@/graphql/documents/account/addresses';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import * as cart from '@/graphql/documents/pharmacy/cart';
import * as delivery from '@/graphql/documents/pharmacy/delivery';
import * as discovery from '@/graphql/documents/pharmacy/discovery';
import * as orders from '@/graphql/documents/pharmacy/orders';
import * as placement from '@/graphql/documents/pharmacy/placement';
import * as returns from '@/graphql/documents/pharmacy/returns';

/**
 * Taken once when the module loads, so that each use of the order list asks with the same start.
 */
const now = new Date().toISOString();
/**
 * The modules are merged into one object, in which a later export replaces an earlier one of the
 * same name. Names therefore have to be unique across the modules, or a document would go
 * untested.
 */
const documents = { ...cart, ...delivery, ...discovery, ...orders, ...placement, ...returns };
/**
 * Derived from the exports, so a new document without an entry in variables is a type error.
 */
type Name = keyof typeof documents;

/** Whose data an operation touches. */
type Owner = {
  /**
   * Carries the prefix +91, unlike the number that signIn() takes.
   */
  mobileNumber: string;
  patientId: string;
  uhid: string;
  addressId: string;
  /** On its way, waiting for a prescription, delivered and paid, delivered and paid in cash. */
  moving: Order;
  waiting: Order;
  delivered: Order;
  cash: Order;
  /**
   * Stays 0 until orderForPickup() has placed such an order.
   */
  pickupOrderAutoId: number;
  /**
   * A payment reference of the first delivered order; it has to consist of digits, since one
   * document sends it as a number.
   */
  paymentOrderId: string;
  /**
   * Empty, like the item below, until sendBack() has made a return.
   */
  returnRequestId: string;
  returnedItemId: string;
};
/**
 * The sku is that of the first line only, which is enough to return one piece.
 */
type Order = { id: string; orderAutoId: number; transactionId: number; sku: string };

const application = { deviceType: 'ANDROID', appVersion: '9.0.0' };
const prescription = { fileUrl: 'https://files.example.com/p.jpg', lumyxFileId: 'file-1', uhid: 'U1' };

/** What the application sends with each document, in an order in which a user could do it. */
const variables: Record<Name, (owner: Owner) => object> = {
  // Fills in address, coupon, subscription and prescription together, so that one call goes
  // through many of the input types. SAVE_MEDICINE_ORDER_V4 names no medicines and orders what
  // this puts into the cart, so this entry has to stay ahead of it.
  SERVER_CART_SAVE_CART_V2: ({ patientId, addressId }) => ({
    cartInputDataV2: {
      patientId,
      medicineOrderCartLineItems: [{ medicineSKU: 'MED1001', quantity: 12 }],
      address: { id: addressId, zipcode: '500033', coordinate: { latitude: 17.4, longitude: 78.4 } },
      coupon: 'MEDS10',
      subscription: { subscriptionApplied: true },
      prescriptionType: 'UPLOADED',
      prescriptionDetails: [{ ...prescription, meta: { fileName: 'p', fileType: 'jpg' } }],
      isHCPreferred: true,
    },
  }),
  // The reminder is the id of a delivered order. When that order is somebody else's, the answer is
  // an empty cart and not a refusal, which the test below allows for.
  FETCH_CART_V2: ({ patientId, delivered }) => ({ patientId, reminderId: delivered.id }),
  FETCH_CART_NON_CART: ({ patientId }) => ({ patientId }),
  GET_CART_RECOMMENDED_PRODUCTS: () => ({}),
  GET_PHARMACY_PRESCRIPTION_OPTION: ({ patientId }) => ({
    pharmaPrescriptionOptionInput: {
      patientid: patientId,
      tatCity: 'Hyderabad',
      tatType: 'STORE',
      tatHours: 4,
      items: ['MED1001'],
    },
  }),
  GET_PHARMACY_TAT_INFO: () => ({
    SkuInfoInput: { sku: 'MED1001', qty: 1, addressInfo: { pincode: '500033', lat: 17.4, lng: 78.4 } },
  }),
  GET_RECOMMENDED_PRODUCTS_LIST: ({ uhid }) => ({ patientUhid: uhid }),
  GET_PREVIOUS_ORDERS_SKUS: ({ patientId }) => ({ previousOrdersSkus: { patientId } }),
  GET_PREVIOUS_ORDERS_SKUS_V2: () => ({}),
  GET_PRODUCT_SUBSTITUTES: () => ({
    substitutionInput: { sku: 'MED1001', pincode: '500033', isPharma: true, lat: 17.43, lng: 78.41 },
  }),
  PHARMACY_FREQUENTLY_BOUGHT_TOGETHER: () => ({
    pharmaBoughtTogetherInput: { sku: 'MED1001', pincode: '500033' },
  }),
  MEDICINE_HOMEPAGE_API_CALLS: ({ uhid, mobileNumber }) => ({
    patientUhid: uhid,
    mobile_number: mobileNumber,
    banner_context: 'PHARMACY_HOME',
    user_state: 'LOGGED_IN',
    banner_display_type: ['banner'],
    status: ['active', 'deferred_active', 'deferred_inactive', 'disabled'],
    plan_id: 'ORVANAPlan',
  }),
  GET_PERSONALIZED_OFFERS: () => ({ vertical: 'CONSULT' }),
  GET_OFFERS_LIST: ({ paymentOrderId }) => ({
    listOffersInput: { order: { order_id: paymentOrderId, amount: '300' }, payment_method_info: [] },
    is_juspay_pharma: true,
  }),
  SAVE_RECENT_SEARCH: () => ({ searchText: 'vitamin' }),
  GET_PATIENT_PAST_MEDICINE_SEARCHES: ({ patientId }) => ({ patientId, type: 'MEDICINE' }),
  SAVE_MEDICINE_ORDER_V4: ({ patientId }) => ({
    medicineOrderInput: {
      patientId,
      cartType: 'CART_ORDER',
      source: 'MOBILE',
      ...application,
      customerComment: '',
      showPrescriptionAtStore: false,
    },
  }),
  SAVE_MEDICINE_ORDER_V3: ({ patientId }) => ({
    medicineOrderInput: {
      patientId,
      cartType: 'UPLOAD_PRESCRIPTION',
      medicineDeliveryType: 'HOME_DELIVERY',
      bookingSource: 'MOBILE',
      ...application,
      customerComment: 'Need all medicine and for duration as per prescription,duration,10',
      showPrescriptionAtStore: false,
    },
  }),
  // The key patinetAddressId is spelt as the backend expects it; correcting it here alone would
  // break the request. The same goes for codPrefernce in the returns.
  SAVE_PRESCRIPTION_MEDICINE_ORDER_OMS: ({ patientId, addressId }) => ({
    prescriptionMedicineOMSInput: {
      patientId,
      medicineDeliveryType: 'HOME_DELIVERY',
      appointmentId: '',
      patinetAddressId: addressId,
      prescriptionImageUrl: prescription.fileUrl,
      lumyxPrescriptionFileId: 'file-1',
      isEprescription: 0,
      bookingSource: 'MOBILE',
      ...application,
      prescriptionOptionSelected: 'Call me for details',
      durationDays: null,
    },
  }),
  // The transaction is wanted as a number while the payment reference is text. Anything but digits
  // would become NaN, which JSON turns into null.
  UPDATE_MEDICINE_ORDER_SUBSTITUTION: ({ paymentOrderId }) => ({
    transactionId: Number(paymentOrderId),
    orderId: null,
    substitution: 'OK',
  }),
  GET_MEDICINE_ORDERS_OMS__LIST: ({ patientId }) => ({
    patientId,
    pageSize: 5,
    refStartDate: now,
  }),
  GET_MEDICINE_ORDER_OMS_DETAILS_WITH_ADDRESS: ({ patientId, moving }) => ({
    patientId,
    orderAutoId: moving.orderAutoId,
    billNumber: '',
  }),
  GET_MEDICINE_ORDER_LIVE_TAT: ({ moving }) => ({ orderAutoId: moving.orderAutoId }),
  GET_MEDICINE_ORDER_WIDGET_CONFIG: ({ moving }) => ({ orderAutoId: moving.orderAutoId }),
  GET_MEDICINE_ORDER_CANCEL_REASONS_V2: ({ moving }) => ({
    getMedicineOrderCancelReasonsV2Input: { orderId: moving.orderAutoId },
  }),
  // Has to come before the cancellation below, which ends the same order: a cancelled order waits
  // for no prescription.
  RE_UPLOAD_PRESCRIPTION: ({ waiting }) => ({
    prescriptionInput: {
      orderId: waiting.orderAutoId,
      fileUrl: prescription.fileUrl,
      lumyxPrescriptionFileId: 'file-2',
    },
  }),
  CANCEL_MEDICINE_ORDER_OMS: ({ waiting }) => ({
    medicineOrderCancelOMSInput: {
      orderNo: waiting.orderAutoId,
      cancelReasonCode: 'CR31',
      cancelReasonText: '',
    },
  }),
  ALERT_MEDICINE_ORDER_PICKUP: ({ patientId, pickupOrderAutoId }) => ({
    alertMedicineOrderPickupInput: { orderId: pickupOrderAutoId, patientId, remarks: '' },
  }),
  // The operations from here on name the same order in different ways: by transaction, by id, by
  // orderAutoId, or by orderAutoId as text. The first and the third are both numbers, so the
  // compiler does not notice when they are mixed up.
  PHARMA_RE_ORDER: ({ delivered }) => ({ transactionId: delivered.transactionId }),
  GET_MEDICINE_ORDER_INVOICE: ({ delivered }) => ({ orderId: delivered.id }),
  GET_RECENT_ORDERS: ({ patientId }) => ({ patientId, uiAppType: 'MOBILE' }),
  GET_STATUS_CATEGORIES: () => ({}),
  GET_ORDER_RETURN_ITEM_DETAILS: ({ delivered }) => ({ orderId: delivered.orderAutoId }),
  GET_RETURN_REASONS: () => ({}),
  GET_REFUND_PAYMENT_MODES: ({ delivered }) => ({ order_id: String(delivered.orderAutoId) }),
  CREATE_REFUND_DESTINATION_ACCOUNT: ({ delivered }) => ({
    refund_destination_account_input: { account_type: 'VPA', vpa: { address: 'asha@upi' } },
    service_order_id: String(delivered.orderAutoId),
  }),
  // Returns the order that was paid in advance. The one paid in cash was already sent back by
  // sendBack(), so the two returns do not get in each other's way.
  SAVE_RETURN_REQUEST: ({ delivered }) => ({
    billUploadLinkUrl: null,
    codPrefernce: null,
    orderAutoId: delivered.orderAutoId,
    refundType: 'PREPAID',
    refundAccountId: null,
    returnLineItems: [{ medicineSku: delivered.sku, quantity: 1, reasonCode: 'OTHER', images: [] }],
  }),
  GET_RETURN_REQUEST_DETAILS: ({ returnRequestId }) => ({ returnRequestId }),
  // Works on the return from sendBack(), whose item asks for pictures.
  UPLOAD_NEED_IMAGE: ({ returnRequestId, returnedItemId }) => ({
    needImageDetails: { returnRequestId, returnedItemDetails: [{ id: returnedItemId, images: ['a', 'b'] }] },
  }),
  // Saved before the next entry reads it, so that there is feedback to be found.
  SAVE_PHARMA_RETURNS_FEEDBACK: ({ returnRequestId }) => ({
    returnsFeedbackInput: { returnRequestId, rating: '3', reasons: ['Fast refund'], comments: '' },
  }),
  GET_PHARMA_RETURNS_FEEDBACK: ({ returnRequestId }) => ({ returnRequestId }),
};

const { names, unanswered, notRefused } = documentTable(documents, variables);

/**
 * Reads the ids through the same documents that the application uses. The full list of orders is
 * returned as well, as a snapshot to compare with later.
 */
async function signIn(mobile: string) {
  const { client } = await signInForTests(mobile);
  const people = await client.query({
    query: GET_PATIENTS_MOBILE,
    variables: { mobileNumber: `+91${mobile}` },
  });
  const { id: patientId, uhid } = people.data.getPatientByMobileNumber!.patients![0]!;
  const addresses = await client.query({ query: GET_PATIENT_ADDRESS_LIST, variables: { patientId } });
  const list = await client.query({
    query: orders.GET_MEDICINE_ORDERS_OMS__LIST,
    variables: { patientId },
  });
  const all = list.data.getMedicineOrdersOMSList!.medicineOrdersList!;
  // Picks an order by status and by its position among those with that status. For example,
  // order('DELIVERED', 1) skips the first delivered order and gives the second, so the sample
  // history has to keep the one paid in cash in second place.
  const order = (status: string, at = 0): Order => {
    // If the history lacks such an order, found is undefined and reading its id throws, so
    // signIn() fails at once instead of handing on a gap.
    const found = all.filter(({ currentStatus }) => currentStatus === status)[at]!;
    return {
      id: found.id,
      orderAutoId: found.orderAutoId!,
      transactionId: found.transactionId!,
      sku: found.medicineOrderLineItems![0]!.medicineSKU!,
    };
  };
  // The payment reference is taken from the details of the delivered order, which needs this
  // further request.
  const details = await client.query({
    query: orders.GET_MEDICINE_ORDER_OMS_DETAILS_WITH_ADDRESS,
    variables: { patientId, orderAutoId: order('DELIVERED').orderAutoId },
  });
  const { medicineOrderPayments } = details.data.getMedicineOrderOMSDetailsWithAddress!.medicineOrderDetails!;
  // The last three values only hold a place; the helpers below write the real ones into this same
  // object.
  const owner: Owner = {
    mobileNumber: `+91${mobile}`,
    paymentOrderId: medicineOrderPayments![0]!.paymentRefId!,
    patientId,
    uhid: uhid!,
    addressId: addresses.data.getPatientAddressList!.addressList![0]!.id,
    moving: order('OUT_FOR_DELIVERY'),
    waiting: order('ON_HOLD'),
    delivered: order('DELIVERED'),
    cash: order('DELIVERED', 1),
    pickupOrderAutoId: 0,
    returnRequestId: '',
    returnedItemId: '',
  };
  return { client, owner, all };
}

/**
 * Changes the owner it is given and returns nothing, so it has to be awaited before the owner is
 * used in the table.
 */
async function orderForPickup({ client, owner }: Awaited<ReturnType<typeof signIn>>) {
  const { data } = await client.mutate({
    mutation: placement.SAVE_PRESCRIPTION_MEDICINE_ORDER_OMS,
    variables: {
      prescriptionMedicineOMSInput: {
        patientId: owner.patientId,
        medicineDeliveryType: 'STORE_PICKUP',
        shopId: 'VP500033',
        prescriptionImageUrl: prescription.fileUrl,
      },
    },
  });
  owner.pickupOrderAutoId = data.savePrescriptionMedicineOrderOMS!.orderAutoId!;
}

/** Sends medicines back that were paid in cash; the reason asks for pictures. */
async function sendBack({ client, owner }: Awaited<ReturnType<typeof signIn>>) {
  const { data } = await client.mutate({
    mutation: returns.SAVE_RETURN_REQUEST,
    variables: {
      orderAutoId: owner.cash.orderAutoId,
      refundType: 'COD',
      codPrefernce: 'HEALTH_CREDITS',
      returnLineItems: [{ medicineSku: owner.cash.sku, quantity: 1, reasonCode: 'DAMAGED', images: [] }],
    },
  });
  const returnRequestId = data.saveReturnRequest!.returnRequestID!;
  const details = await client.query({
    query: returns.GET_RETURN_REQUEST_DETAILS,
    variables: { returnRequestId },
  });
  // One piece of one medicine was returned, so the first item is the one meant. The reason DAMAGED
  // without images has to leave it asking for pictures, or UPLOAD_NEED_IMAGE would have nothing to
  // answer.
  const [item] = details.data.getReturnRequestedDetails!.returnedItemDetails!;
  expect(item).toMatchObject({ itemNeedImage: true });
  Object.assign(owner, { returnRequestId, returnedItemId: item!.id });
}

/** What concerns nobody's data, or that of whoever asks. */
const openToAll: Name[] = [
  'GET_CART_RECOMMENDED_PRODUCTS',
  'GET_PERSONALIZED_OFFERS',
  'GET_PHARMACY_TAT_INFO',
  'GET_PREVIOUS_ORDERS_SKUS_V2',
  'GET_PRODUCT_SUBSTITUTES',
  'PHARMACY_FREQUENTLY_BOUGHT_TOGETHER',
  'SAVE_RECENT_SEARCH',
  'GET_STATUS_CATEGORIES',
  'GET_RETURN_REASONS',
];

test('answers every operation of the pharmacy for its user, and none about somebody else', async () => {
  const asha = await signIn('9820000001');
  const other = await signIn('9820000002');
  // The return and the pickup order are made before the stranger tries. With 0 and empty ids in
  // their place, a refusal would say nothing about whose data it is.
  await sendBack(asha);
  await orderForPickup(asha);
  // Operations that belong to nobody in particular are left out, since a stranger may well get an
  // answer from them.
  const asked = names.filter((name) => !openToAll.includes(name));
  // The reminder of a link that was passed on adds nothing to one's own cart.
  expect(await notRefused(other.client, asha.owner, asked, other.owner)).toEqual([
    expect.stringMatching(/^FETCH_CART_V2: .*"medicineOrderCartLineItems":\[\]/),
  ]);
  // Runs last on this account because it uses up its orders. An empty list means that no document
  // was left without an answer.
  expect(await unanswered(asha.client, asha.owner)).toEqual([]);
  // Signs in afresh to read the stranger's orders again. They have to equal the first snapshot:
  // the attempts on foreign data must not have changed the stranger's own orders either.
  const untouched = await signIn('9820000002');
  expect(untouched.all).toEqual(other.all);
});

// Uses an account of its own, so the orders placed and cancelled above have no part in the result.
test('offers to buy again what was ordered before', async () => {
  const { client } = await signIn('9820000003');
  // Goes through the application's own function and not a bare document, so the way it puts the
  // answers together is tested too.
  const products = await getBuyAgainProducts(client);
  expect(products.length).toBeGreaterThan(4);
  expect(products).toContainEqual(
    expect.objectContaining({ name: expect.stringContaining('Thermometer'), is_in_stock: 1, sell_online: 1 }),
  );
});
