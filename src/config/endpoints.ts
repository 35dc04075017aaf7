/*
 * Composes the addresses of the REST services from the hosts and keys of the build, once, when the
 * module loads. Most services that need a credential are pairs of address and credential, to be
 * read by position; lists with a single element are addresses without one. `AppConfig` spreads the
 * result first, so an equal key in its other groups of values would win.
 */
import { addressOf, settings } from '@/config/settings';

/**
 * Most hosts are used as they are. Only those for notifications and the API go through
 * `addressOf`, which fills in the environment.
 */
const { hosts, keys } = settings;
const isProduction = settings.environment === 'PROD';
const ownBackEnd = isProduction || settings.environment === 'PERFORM';

/** An address and the credential that its callers send with it. */
type Endpoint = [address: string, credential: string];

/**
 * Host and path are joined without a separator, so a path has to begin with a slash. An empty path
 * gives the bare host, to which the caller adds the rest. The key is passed on unchanged, so it
 * must already contain a scheme such as `Bearer`.
 */
const pharmacy = (path: string): Endpoint => [hosts.pharmacy + path, keys.pharmacy];
/**
 * Pairs built like those of the pharmacy, but with the host and key of the search service: '/init'
 * is appended directly to the host.
 */
const search = (path: string): Endpoint => [hosts.search + path, keys.search];
/**
 * Only `assetsBaseurl` follows the environment in this way: QA reads from the test assets, PROD
 * from the public ones. The pictures and JSON files below come from `hosts.assets` everywhere.
 */
const files = `${isProduction ? hosts.assets : hosts.testAssets}/files`;

/** The REST services beside the back end's GraphQL endpoint. Several entries are the start of an address. */
export const endpoints = {
  GET_SKU: pharmacy('/popcsrchsku_api.php'),
  MED_DETAIL: pharmacy(''),
  STORES_LIST: pharmacy(''),
  MED_CART_ITEMS_DETAILS: pharmacy('/popcscrchcart_api.php'),
  GET_LOCATION_CODE: pharmacy('/v1/srcode/'),
  GET_SUBSTITUTES: pharmacy('/popcsrchprdsubt_api.php'),
  PRODUCTS_BY_CATEGORY: pharmacy('/categoryproducts_api.php'),
  MEDICINE_PAGE: pharmacy('/velorahub_api.php?version=v2'),
  MEDICINE_PAGE_WIDGETS: pharmacy('/v1/home/widgets'),
  MEDICINE_PAGE_CATEGORY_TREE: pharmacy('/categorytree_api.php'),
  MEDICINE_PAGE_BANNERS: pharmacy('/v1/home/banner/mobile'),
  SPECIAL_OFFERS_CATEGORY: pharmacy('/specialoffercategory_api.php'),
  SPECIAL_OFFERS_BRANDS: pharmacy('/specialofferbrand_api.php'),
  SPECIAL_OFFERS_BRANDS_PRODUCTS: pharmacy('/popcsrchspecialoffer_api.php'),
  ALL_BRANDS: pharmacy('/allbrands_api.php'),

  TURRET_SEARCH_INITIALIZATION: search('/init'),
  TURRET_SEARCH_HIT: search('/hit'),
  TURRET_SEARCH_ADD_TO_CART: search('/addToCart'),
  TURRET_MED_SEARCH_SUGGESTION: search('/search'),
  TURRET_MED_SEARCH: search('/fullSearch'),
  TRACK_EVENT: [`${hosts.searchEvents}/v1/analytics/events/track`],

  // This one takes its credential as `Authentication`, the others as `Authorization`.
  GET_STORE_INVENTORY: [`${hosts.stores}/TAT/Velora/GetStoreInventory`, keys.stores] as Endpoint,
  UATTAT_CONFIG: [hosts.deliveryTime, keys.deliveryTime] as Endpoint,
  SERVICEABLE_CONFIG: [`${hosts.serviceability}/pincode`, keys.serviceability] as Endpoint,

  NOTIFICATION_SERVICE_URL: addressOf(hosts.notifications),
  NOTIFICATION_SERVICE_API_KEY: keys.notifications,

  IMAGES_BASE_URL: [`${hosts.assets}/pub/media`],
  SPECIAL_OFFERS_IMAGES_BASE_URL: [`${hosts.assets}/pub/media`],
  COUPON_IMAGES_BASE_URL: [hosts.assets],
  SPECIAL_OFFERS_PAGE_COUPONS: [`${hosts.coupons}/offers`],

  MAPS_API_BASE_URL: hosts.maps,

  DRUPAL_CONFIG: [`${hosts.content}/api`, keys.content] as Endpoint,
  DRUPAL_CONFIG_URL: hosts.content,
  SPECIAL_OFFERS_PAGE_WIDGETS: [`${hosts.content}/api/special-offer/getwidget`],
  // Behind the operator's gateway, which adds the account that these partners ask for.
  GET_TEST_PACKAGES: [`${hosts.partners}/laboratory/packages`, {}] as [address: string, account: object],
  GET_PACKAGE_DATA: [`${hosts.partners}/laboratory/package`],
  SUBSCRIPTION_SERVICE_EMAIL: settings.invoiceMail || `${hosts.partners}/mail/subscription-invoice`,

  // Only performance tests prefetch from a back end of their own.
  PREFETCH_URL: `${addressOf(hosts.api, ownBackEnd ? undefined : 'staging')}/prefetch-service/api/v1/event`,

  SYMPURL_CONFIG: [hosts.symptomChat],
  VALIDATION_CONFIG: [hosts.symptomReport],

  pharmaMerchantId: settings.accounts.pharmacyMerchant,
  assetsBaseurl: files,
  PHARMACY_CART_COMPONENT_SEQUENCE: `${hosts.assets}/json/reorder-cart-coponents.json`,
  WHATSAPP_REMINDER_CONFIG_URL: `${hosts.assets}/json/whatsAppConfigLatest.json`,
  WHATSAPP_REMINDER_ICON_TEMPLATE: '<BELL_ICO>',
};
