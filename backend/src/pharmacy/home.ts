/*
 * Builds what the pharmacy's home page, category tree and offers show, as tiles, banners and rows
 * of products from the catalogue. The exported functions take an origin and hand it on to
 * pictureAddress for the pictures. Categories are found by their title, both here in idOf and in
 * the table of icons, so renaming one in the catalogue means renaming it here too.
 */
import { pictureAddress } from '../core/pictures.ts';
import { brands, categories, productOf, products } from './catalogue.ts';
import { popular } from './discovery.ts';
import { discountOf, productsIn } from './listing.ts';
import { catalogueRecord } from './records.ts';

/**
 * Keyed by the title of a category. A tile without an entry falls back to 'storefront', but
 * listBanner counts on finding one.
 */
const categoryIcons: Record<string, string> = {
  'Fever & Pain': 'thermometer',
  Diabetes: 'drop',
  'Heart & Blood Pressure': 'heartbeat',
  'Stomach Care': 'pill',
  'Allergy, Cold & Breathing': 'wind',
  Infections: 'virus',
  'Thyroid & Hormones': 'dna',
  'Skin Care': 'sparkle',
  'Eye & Ear Care': 'eye',
  'Mind & Nerves': 'brain',
  'Vitamins & Nutrition': 'orange',
  'First Aid': 'first-aid-kit',
  'Health Devices': 'wave-sine',
  'Baby Care': 'baby',
  'Personal Care': 'hand-soap',
};

/**
 * Serves brands and categories alike, as both have an id, a title and a urlKey.
 */
const tile = (origin: string, { id, title, urlKey }: (typeof brands)[number]) => ({
  category_id: id,
  title,
  url_key: urlKey,
  image_url: pictureAddress(origin, 'tile', categoryIcons[title] ?? 'storefront', title),
});

/** What a list of products shows above them. */
export const listBanner = (origin: string, categoryId: string) => {
  // The id may be that of a part: '12-3' is cut to '12' and shows the banner of the whole
  // category. An id that belongs to no category gives undefined.
  const title = categories.find(({ id }) => id === categoryId.split('-')[0])?.title;
  return title && pictureAddress(origin, 'banner', categoryIcons[title]!, title);
};

/**
 * Together with everydayTiles this splits the categories by isMedicine, so each one lands in
 * exactly one of the two.
 */
const medicineTiles = (origin: string) =>
  categories.filter(({ isMedicine }) => isMedicine).map((category) => tile(origin, category));
const everydayTiles = (origin: string) =>
  categories.filter(({ isMedicine }) => !isMedicine).map((category) => tile(origin, category));

export const brandTiles = (origin: string) =>
  brands.map((brand) => tile(origin, brand)).toSorted((a, b) => a.title.localeCompare(b.title));

/**
 * The title must be in the catalogue, or reading the id throws.
 */
const idOf = (title: string) => categories.find((category) => category.title === title)!.id;

/**
 * The percentages are fixed texts; unlike those in offerBrands they are not worked out from
 * prices.
 */
const deals = (origin: string) => [
  {
    category_id: idOf('Health Devices'),
    image_url: pictureAddress(origin, 'banner', 'wave-sine', 'Health devices|Up to 45% off'),
  },
  {
    category_id: idOf('Vitamins & Nutrition'),
    image_url: pictureAddress(origin, 'banner', 'orange', 'Vitamins|Up to 35% off'),
  },
];

/**
 * The order of the keys is the order on the page: orders is at position 1, hot_sellers at 2.
 * Sections such as recommended_products get metadata from homeWidgets but no contents.
 */
const sections = {
  orders: 'My Orders',
  hot_sellers: 'Hot Sellers',
  shop_by_health_areas: 'Shop by Health Areas',
  deals_of_the_day: 'Deals of the Day',
  recommended_products: 'Recommended for You',
  orvanaBanners: 'Offers for You',
  shop_by_category: 'Shop by Category',
  health_devices: 'Health Devices',
  shop_by_brand: 'Shop by Brand',
};

/**
 * Shows 12 products at most. The category_id does not filter anything: hot_sellers passes popular
 * products under the id of the vitamins.
 */
const row = (list: typeof products, category_id: string, pincode?: string) => ({
  category_id,
  products: list.slice(0, 12).map((product) => catalogueRecord(product, pincode)),
});

/** The sections of the pharmacy's home page, and what each shows. */
export const homeWidgets = (origin: string, pincode?: string) => ({
  metadata: Object.entries(sections).map(([section_key, section_name], at) => ({
    section_key,
    section_name,
    section_position: at + 1,
    visible: true,
  })),
  hot_sellers: row(popular, idOf('Vitamins & Nutrition'), pincode),
  health_devices: row(productsIn(idOf('Health Devices')), idOf('Health Devices'), pincode),
  shop_by_health_areas: medicineTiles(origin),
  shop_by_category: everydayTiles(origin),
  shop_by_brand: brandTiles(origin).map((brand) => ({
    ...brand,
    image_url: pictureAddress(origin, 'logo', 'storefront', brand.title),
  })),
  deals_of_the_day: deals(origin),
});

/**
 * The first two lead to a category, the third to a product by its sku, which must be in the
 * catalogue.
 */
export const homeBanners = (origin: string) => [
  {
    name: 'Baby Care',
    image: pictureAddress(origin, 'banner', 'baby', 'For little ones|Up to 35% off'),
    category_id: idOf('Baby Care'),
    sku: '',
    ip_id: '1',
    ip_section_name: 'Home',
  },
  {
    name: 'First Aid',
    image: pictureAddress(origin, 'banner', 'first-aid-kit', 'First aid at home|Everything in one box'),
    category_id: idOf('First Aid'),
    sku: '',
    ip_id: '2',
    ip_section_name: 'Home',
  },
  {
    name: 'Infrared Thermometer',
    image: pictureAddress(origin, 'banner', 'thermometer', 'Infrared thermometer|Measures without touch'),
    category_id: '',
    sku: productOf('tarnwell-infrared-thermometer-1-piece')!.sku,
    ip_id: '3',
    ip_section_name: 'Home',
  },
];

/**
 * Two groups made up here, not categories of the catalogue; their ids belong to this tree alone.
 */
export const categoryTree = (origin: string) => [
  { category_id: '1', title: 'Medicines', url_key: 'medicines', Child: medicineTiles(origin) },
  { category_id: '2', title: 'Everyday Care', url_key: 'everyday-care', Child: everydayTiles(origin) },
];

// Special offers

export const offerCategories = (origin: string) => everydayTiles(origin);

/** Brands of which something costs at least a fifth less. */
export const offerBrands = (origin: string) =>
  brands.flatMap((brand, at) => {
    const discounts = productsIn(brand.id).map(discountOf);
    // The discounts are whole percents, so 19.6 counts as 20. A brand without products is left out
    // too, as the maximum of nothing is -Infinity.
    if (Math.max(...discounts) < 20) return [];
    // Discounts of 5, 12 and 25 give '5-25' and 'Up to 25% off'. The position is that among all
    // brands, so it skips numbers where a brand was left out.
    return {
      id: brand.id,
      url_key: brand.urlKey,
      position: String(at + 1),
      discount: `${Math.min(...discounts)}-${Math.max(...discounts)}`,
      promotional_message: `Up to ${Math.max(...discounts)}% off`,
      image: pictureAddress(origin, 'logo', 'storefront', brand.title),
    };
  });
