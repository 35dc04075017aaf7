import { withoutPicture } from '../../demo/medicines.ts';
import { medicineTexts, packTexts } from '../../demo/packTexts.ts';
import { DAY, dayText, HOUR } from '../core/dates.ts';
import { packOf, products, type Product } from './catalogue.ts';
import { deliveryOf } from './delivery.ts';

/** The path of a product's picture, if there is one; the application knows the address that it follows. */
export const pictureOf = ({ sku, substance }: Product, side = '') =>
  withoutPicture.includes(substance) ? '' : `/medicines/${sku}${side}.png`;

/** The reduced price; null when the product sells at its list price. */
export const specialPrice = ({ price, sellingPrice }: Product) =>
  sellingPrice < price ? sellingPrice : null;

export function descriptionOf(product: Product) {
  if (!product.substance) return product.about;
  return `${product.about} Take it as your doctor or pharmacist tells you.`;
}

/** The number of a pack and what it counts; a size without a number stands as it is. */
export function packRecord({ packSize }: Product) {
  const { amount, unit } = packOf(packSize);
  return { pack_size: amount ? String(amount) : packSize, unit_of_measurement: unit };
}

/** Why lists put a product forward: 1 for the house's own brand, 2 for what it recommends of others. */
function merchandisingOf({ type, name }: Product) {
  if (type === 'PL') return '1';
  return name.includes('Thermometer') ? '2' : null;
}

/** A product as the catalogue service describes it, for a place of delivery. */
export function catalogueRecord(product: Product, pincode?: string | null) {
  const delivery = deliveryOf(product, pincode || '500033');
  const available = delivery.exists ? 'yes' : 'no';
  const picture = pictureOf(product);
  return {
    id: product.id,
    sku: product.sku,
    name: product.name,
    price: product.price,
    special_price: specialPrice(product),
    mou: String(product.units),
    image: picture,
    thumbnail: picture,
    small_image: picture,
    is_express: delivery.storeType === 'store' ? 'Yes' : 'No',
    is_in_contract: available,
    is_prescription_required: product.needsPrescription ? 1 : 0,
    description: descriptionOf(product),
    subcategory: product.category,
    type_id: product.type,
    url_key: product.urlKey,
    status: 'enabled',
    is_in_stock: delivery.exists ? 1 : 0,
    MaxOrderQty: product.maxQuantity,
    sell_online: product.sellOnline ? 1 : 0,
    manufacturer: product.maker,
    dc_availability: available,
    pack_form: product.packForm,
    ...packRecord(product),
    suggested_qty: String(product.monthly),
    category_id: product.categoryId,
    merchandising: merchandisingOf(product),
  };
}

/** A product as `catalogueRecord` gives it, with the price and the arrival time of its delivery. */
export function deliverableRecord(product: Product, pincode?: string | null) {
  const { at } = deliveryOf(product, pincode || '500033');
  return {
    ...catalogueRecord(product, pincode),
    tat: at.toISOString(),
    // Riders rest at night.
    tatDuration: [Math.max(1, Math.round((at.getTime() - Date.now()) / HOUR))],
    tatPrice: product.sellingPrice,
  };
}

const sentence = (text: string) => text && `${text[0]!.toUpperCase()}${text.slice(1)}.`;

function overviewOf({ about, sideEffects }: Product) {
  const use = about.replace(/^.* is used for /, '').replace(/\.$/, '');
  return {
    ...medicineTexts,
    AboutProduct: about,
    Uses: sentence(use),
    MedicinalBenefits: `Taken as advised, $name helps with ${use}.`,
    SideEffects: sentence(sideEffects),
  };
}

/** What the pack of an everyday product says. Codes stand for the bullets. */
function packTextsOf({ name, brand, packSize }: Product) {
  const isImported = brand === 'Tarnwell';
  return {
    key_benefits: 'u2022Checked for its qualityu2022 Sealed until you open it',
    direction_for_use_dosage: 'Use it as the pack says.',
    size: packOf(packSize).letter,
    expiry_date: dayText(Date.now() + 365 * DAY),
    packer_name: isImported ? '' : `${brand} Packing`,
    packer_address: isImported ? '' : 'Hyderabad, India',
    importer_name: isImported ? `${brand} Imports` : '',
    importer_address: isImported ? 'Mumbai, India' : '',
    import_date: isImported ? dayText(Date.now() - 90 * DAY) : '',
    ...packTexts[name.slice(0, name.lastIndexOf(','))],
  };
}

type Attribute = { label: string; valueOf: (product: Product) => string };

/** By what the products of a family differ: the size of a pack, or also that of who wears them. */
function attributesOf(family: Product[]): Attribute[] {
  const packs = family.map(({ packSize }) => packOf(packSize));
  const letters = new Set(packs.map(({ letter }) => letter));
  // The unit stands beside the label.
  const size = ({ packSize }: Product) => (packOf(packSize).unit ? packSize.replace(/ .*/, '') : packSize);
  if (letters.size < 2 || letters.size === packs.length) return [{ label: 'pack_size', valueOf: size }];
  return [
    { label: 'size', valueOf: ({ packSize }) => packOf(packSize).letter },
    { label: 'pack_size', valueOf: ({ packSize }) => String(packOf(packSize).amount) },
  ];
}

/** The sizes of a product, when there are several. */
function variantsOf(product: Product, pincode?: string | null) {
  if (!product.family) return null;
  const family = products.filter((one) => one.family === product.family);
  const attributes = attributesOf(family).map(({ label, valueOf }) => {
    const labels = [...new Set(family.map(valueOf))];
    return {
      label,
      values: labels.map((value, at) => ({ code: String(at + 1), label: value })),
      codeOf: (one: Product) => String(labels.indexOf(valueOf(one)) + 1),
    };
  });
  return {
    attributes: attributes.map(({ label, values }) => ({ label, values })),
    products: Object.fromEntries(
      family.map((one) => [
        attributes.map(({ codeOf }) => codeOf(one)).join('_'),
        {
          sku: one.sku,
          is_in_stock: deliveryOf(one, pincode || '500033').exists ? 1 : 0,
          unit_of_measurement: packOf(one.packSize).unit,
        },
      ]),
    ),
  };
}

/** What a medicine consists of. Where its strength is in percent only the parts: the page puts them together. */
function contentOf({ substance, strength }: Product) {
  const [, amount, unit] = /^([\d.]+)(%.*)/.exec(strength) ?? [];
  return unit
    ? { generic: substance, Strength: amount, Unit: unit }
    : { Composition: `${substance} ${strength}`, generic: substance, Strength: strength, Unit: '' };
}

/** Everything that the page of a product shows. */
export function pageRecord(product: Product, pincode?: string | null) {
  return {
    ...catalogueRecord(product, pincode),
    storage: 'Store in a cool and dry place, away from children.',
    ...(!product.substance && packTextsOf(product)),
    // As the catalogue is kept by hand, some types stand in capitals, and single pieces have no pack.
    type_id: product.id % 82 === 7 ? product.type.toUpperCase() : product.type,
    pack_form: product.packSize === '1 piece' ? '' : product.packForm,
    image: product.substance ? [pictureOf(product)] : [pictureOf(product), pictureOf(product, '-back')],
    banned: product.isBanned ? 'Yes' : 'No',
    is_returnable: product.needsPrescription ? 'No' : 'Yes',
    consume_type: product.form && (product.units > 1 ? 'ORAL' : ''),
    product_form: product.form,
    product_information: product.about,
    country_of_origin: 'India',
    marketer_address: `${product.maker}, Hyderabad, India`,
    generic_name: product.substance || product.category,
    multi_variants_products: variantsOf(product, pincode),
    PharmaOverview: product.substance
      ? [{ ...contentOf(product), NewPharmaOverview: overviewOf(product) }]
      : [],
  };
}
