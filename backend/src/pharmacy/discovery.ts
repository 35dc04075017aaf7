/*
 * Suggests what else to buy and tells how and when it can be had. Lists for an account begin with
 * orderedBefore(), which leads from order lines back to products of the catalogue; lists for one
 * product begin with productOf() and are narrowed to what a pin code can get. Resolvers that read
 * an account go through signedIn() or ownPerson(), while those about a single product need no
 * context. Saving a search is the one request meant to store something, and the past searches are
 * read back from there.
 */
import { ageOf, isOnBadDay, type Account } from '../core/accounts.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { rememberSearch, searchesOf } from '../core/searches.ts';
import { priceCart } from './cartAnswer.ts';
import { cartOf } from './cart.ts';
import {
  alikeTo,
  alternativesTo,
  boughtWith,
  productOf,
  products,
  substitutesOf,
  type Product,
} from './catalogue.ts';
import { deliveryOf, isInStock, isServed, tatText } from './delivery.ts';
import { ordersOf } from './orders.ts';
import { catalogueRecord, deliverableRecord, descriptionOf, pictureOf, specialPrice } from './records.ts';

/** What was ordered before, the latest first, each once. */
function orderedBefore(account: Account, patientId?: string) {
  // Nothing is sorted here: that the latest comes first rests on the order in which ordersOf()
  // gives them.
  const lines = ordersOf(account, patientId).flatMap((order) => order.lines);
  // Products that have left the catalogue drop out through the empty array. The Set compares
  // objects by identity, so productOf() has to give the same object for the same code. The cut to
  // 30 comes last and therefore counts distinct products.
  return [...new Set(lines.flatMap(({ product }) => productOf(product.sku) ?? []))].slice(0, 30);
}

/** What sells well without a prescription. */
export const popular = products.filter(({ needsPrescription, id }) => !needsPrescription && id % 6 === 0);

/**
 * Products like those ordered before come first and popular ones fill the remaining places, up to
 * 12 in all. With 5 alike in stock, at most 7 popular ones follow; an account without orders gets
 * popular ones alone.
 */
export function getRecommendedProductsList(
  _: unknown,
  { patientUhid }: { patientUhid: string },
  context: Context,
) {
  const account = signedIn(context);
  const person = account.people.find(({ uhid }) => uhid === patientUhid);
  // An unknown uhid is refused, but an empty one passes: person is then undefined and the orders
  // are looked up without naming a person.
  if (patientUhid && !person) throw refuse('INVALID_UHID');
  const alike = orderedBefore(account, person?.id).flatMap((product) =>
    alikeTo(product, 4).filter(({ needsPrescription }) => !needsPrescription),
  );
  // Stock is checked before the list is cut, so products that are sold out take no places.
  const recommended = [...new Set([...alike, ...popular])].filter((product) => isInStock(product));
  return {
    recommendedProducts: recommended.slice(0, 12).map((product) => ({
      productSku: product.sku,
      productName: product.name,
      productImage: pictureOf(product),
      productPrice: product.price,
      productSpecialPrice: product.sellingPrice,
      isPrescriptionNeeded: product.needsPrescription ? 1 : 0,
      categoryName: product.type,
      status: 'enabled',
      mou: String(product.units),
      urlKey: product.urlKey,
      MaxOrderQty: product.maxQuantity,
      type_id: product.type,
    })),
  };
}

export function getPreviousOrdersSkus(
  _: unknown,
  { previousOrdersSkus: input }: { previousOrdersSkus?: { patientId: string } | null },
  context: Context,
) {
  // The id that ownPerson() returns is used from here on, not the one that was sent.
  const { id } = ownPerson(context, input?.patientId);
  return { SkuDetails: orderedBefore(signedIn(context), id).map(({ sku }) => sku) };
}

/**
 * Offers the fields of catalogueRecord() under other names, so that both forms of a product agree.
 * A change there shows here too; only is_in_stock changes its type, from a number to a boolean.
 */
const previousRecord = (product: Product) => {
  const record = catalogueRecord(product);
  return {
    id: product.id,
    status: record.status,
    sku: product.sku,
    name: product.name,
    price: product.price,
    specialPrice: specialPrice(product),
    mou: record.mou,
    image: record.image,
    thumbnail: record.thumbnail,
    smallImage: record.small_image,
    isExpress: record.is_express,
    isInContract: record.is_in_contract,
    isPrescriptionRequired: record.is_prescription_required,
    description: descriptionOf(product),
    subcategory: product.category,
    typeID: product.type,
    urlKey: product.urlKey,
    isInStock: record.is_in_stock === 1,
    maxOrderQty: product.maxQuantity,
    sellOnline: product.sellOnline,
    manufacturer: product.maker,
    dcAvailability: record.dc_availability,
    packSize: record.pack_size,
    packForm: product.packForm,
  };
};

export const getPreviousOrdersSkusV2 = (_: unknown, __: unknown, context: Context) => ({
  PreviousOrderSkusV2: orderedBefore(signedIn(context)).map(previousRecord),
});

type ForProduct = { sku: string; pincode?: string | null };

/**
 * Stock is read from the finished record, which was made for the pin code. The filter therefore
 * has to come after the map.
 */
const deliverable = (given: Product[], pincode: string | null | undefined) =>
  given.map((product) => deliverableRecord(product, pincode)).filter((record) => record.is_in_stock);

export function pharmaSubstitution(
  _: unknown,
  { substitutionInput: input }: { substitutionInput?: ForProduct | null },
) {
  // An unknown code gives an empty list, not an error. Direct substitutes stay ahead of the looser
  // alternatives.
  const product = productOf(input?.sku);
  const others = product ? [...substitutesOf(product), ...alternativesTo(product)] : [];
  return { substitutes: deliverable(others, input?.pincode) };
}

export function pharmaBoughtTogether(
  _: unknown,
  { addOnsInput: input }: { addOnsInput?: ForProduct | null },
) {
  const product = productOf(input?.sku);
  const addOns = product ? deliverable(boughtWith(product), input?.pincode) : [];
  // Scores fall by one along the list and are counted after the filter: three records get 3, 2 and
  // 1.
  return { addOns: addOns.map((record, at) => ({ ...record, boost_score: addOns.length - at })) };
}

/** Small things that sell well, and the medicine on prescription that was ordered last: it may run out. */
export function getCartRecommendedProductsList(_: unknown, __: unknown, context: Context) {
  const isSmall = (product: Product) => isInStock(product) && product.sellingPrice < 200;
  // As the latest orders come first, find() picks the most recent match. It cannot repeat an entry
  // of popular, which holds nothing on prescription.
  const refill = orderedBefore(signedIn(context)).find((one) => one.needsPrescription && isSmall(one));
  const others = popular.filter(isSmall).slice(0, 10);
  return {
    cartRecommendedProducts: [...others, ...(refill ? [refill] : [])].map((product, at) => ({
      ...catalogueRecord(product),
      tag: at < 3 ? 'bestseller' : null,
    })),
  };
}

/** Searches keep codes only; names and pictures come from the catalogue. */
export function getPatientPastMedicineSearches(
  _: unknown,
  { patientId }: { patientId: string },
  context: Context,
) {
  const person = ownPerson(context, patientId);
  return searchesOf(signedIn(context), person.id).flatMap(({ type, typeId }) => {
    // For a search by text typeId is the text itself, so it serves as the name as well.
    if (type === 'MEDICINE_SEARCH') return { searchType: type, typeId, name: typeId, image: null };
    // Searches of other types become false here and are dropped like products that are no longer
    // found.
    const product = type === 'MEDICINE' && productOf(typeId);
    if (!product) return [];
    return { searchType: type, typeId: product.sku, name: product.name, image: pictureOf(product) };
  });
}

type SearchInput = { saveRecentSearchTextInput?: { searchText: string } | null };

export function saveRecentSearchData(
  _: unknown,
  { saveRecentSearchTextInput: input }: SearchInput,
  context: Context,
) {
  // Spaces are trimmed before the cut, so leading ones use up none of the 100 characters. A text
  // of spaces alone becomes empty: it is not stored and success is false.
  const typeId = (input?.searchText ?? '').trim().slice(0, 100);
  if (typeId) rememberSearch(signedIn(context), { type: 'MEDICINE_SEARCH', typeId });
  return { success: typeId !== '' };
}

type SkuInput = { skuInfoInput: { sku: string; qty?: number | null; addressInfo: { pincode: string } } };

/** When a product would arrive at an address. */
export function getSkuInfo(_: unknown, { skuInfoInput: { sku, qty, addressInfo } }: SkuInput) {
  const product = productOf(sku);
  if (!product) throw refuse('INVALID_SKU');
  const { exists, at, storeType } = deliveryOf(product, addressInfo.pincode);
  // Some hubs name no hour.
  const isVague = exists && storeType === 'hub' && product.id % 2 === 0;
  const unserved = isServed(addressInfo.pincode) ? '' : 'Sorry, we do not deliver to this pin code yet.';
  // A vague delivery still carries its tat, but showTat tells the caller to show the message
  // instead. Product 12 from a hub is such a case. For stat, product 95 gives 105 people, as 95 %
  // 90 is 5, and product 12 gives an empty text.
  return {
    tatInfo: {
      tatResponse: {
        tat: exists ? tatText(at) : null,
        inventoryExist: exists,
        items: [{ sku: product.sku, qty: qty ?? 1 }],
      },
      showTat: exists && !isVague,
      message: isVague ? 'Delivery within 2 to 3 days' : unserved,
    },
    stat: product.id % 5 ? '' : `${100 + (product.id % 90)} people bought this recently`,
  };
}

type OptionInput = { pharmaPrescriptionOptionInput?: { patientid: string } | null };

const ADULT = 18;

/** How a prescription can be given for what the cart holds. */
export function pharmaPrescriptionOption(
  _: unknown,
  { pharmaPrescriptionOptionInput: input }: OptionInput,
  context: Context,
) {
  const patient = ownPerson(context, input?.patientid);
  const account = signedIn(context);
  const { priced } = priceCart(context, cartOf(account, patient.id));
  // A person whose age is not known counts as an adult.
  const isChild = (ageOf(patient) ?? Infinity) < ADULT;
  // On a bad day there is no doctor who could call.
  const hasDoctors = !isOnBadDay(account);
  const canConsult = hasDoctors && priced.items.length > 0 && !isChild;
  // Hidden and disabled are separate: for a child the consultation is hidden but stays enabled, on
  // a bad day it is both hidden and disabled.
  const option = (id: string, title: string, visible: boolean, message = '', note = '') => ({
    id,
    title,
    visible,
    enable: id !== 'noPrescriptionDoConsult' || hasDoctors,
    message,
    note,
    completionTime: id === 'noPrescriptionDoConsult' ? 20 : null,
  });
  // All three options are listed whatever the case; the caller has to go by visible.
  return {
    pharmaPrescriptionOption: [
      option('havePrescription', 'Upload Prescription Now', true),
      option(
        'noPrescriptionDoConsult',
        'Get a Free Prescription',
        canConsult,
        'A doctor calls you within 20 minutes.',
        isChild ? 'Doctors see children before they prescribe for them.' : '',
      ),
      option('sharePrescriptionLater', 'Share Prescription later', false),
    ],
  };
}
