/*
 * Works out the settings that vary with the environment. The environment's name is first reduced
 * to one of the `columns`, here called `block`; its position picks a letter for each page, and the
 * letter picks the site on which that page is opened. The payment service is chosen by the full
 * name instead, because QA4 shares DEV's column but not its payment service. `environmentValues`
 * joins these results with the hosts and keys of the build, and `AppConfig` spreads it last, so
 * its values win over equal keys of the other groups.
 */
import { addressOf, settings } from '@/config/settings';
import { COVID_ITEMS, QA_COVID_ITEMS } from '@/config/tables/covidItems';
import { ReturnOrderSubReason } from '@/config/tables/returnReasons';
import { homeTiles, medicineTiles } from '@/config/tables/serviceTiles';
import { topSpecialities } from '@/config/tables/topSpecialities';

const { hosts, keys } = settings;

/** The environments that differ, in the columns of `pages`; DEV also serves QA4, LOCAL and unknown ones. */
const columns = [
  'DEV',
  'QA',
  'QA2',
  'QA3',
  'QA5',
  'QA6',
  'QA7',
  'QA8',
  'QA9',
  'VAPT',
  'PERFORM',
  'DEVReplica',
  'PROD',
] as const;

/**
 * The match is exact, including upper and lower case. `block` is thus always one of the columns,
 * which the lookup of page letters relies on.
 */
const block = columns.find((name) => name === settings.environment) ?? 'DEV';
const isProduction = block === 'PROD';

/** Sites on which a page stands: P the public one (N without www), S the shared test site, E the environment's own. */
export const sites: Record<string, string> = {
  P: hosts.site,
  N: hosts.site.replace('//www.', '//'),
  S: addressOf(hosts.testSites, 'staging'),
  E: addressOf(hosts.testSites),
  2: addressOf(hosts.testSites, 'QA2'),
  6: addressOf(hosts.testSites, 'QA6'),
  V: addressOf(hosts.testSites, 'VAPT-scan'),
};

/** Web pages by the site that each environment opens them on, one letter a column. */
const pages = {
  COVID_RISK_LEVEL_URL: [
    'PSPPESSPSVSSP',
    block === 'VAPT' ? '/covid19/scan?utm_source=mobile_app' : '/covid19/cough-scan?utm_source=mobile_app',
  ],
  KORVIX_URL: ['PSPPESSPSPPPP', '/covid19/korvix?utm_source=mobile_app&utm_medium=Webview'],
  BLOG_URL: ['PSPPESSPSPPPP', isProduction || block === 'VAPT' ? '/blog?user_from_device=true' : '/blog'],
  VARA_HEALTHY_LIFE_URL: ['PSPPESSPSPPPP', '/partners/vara'],
  VELORA_WELVIO_URL: [
    'PSPPESSPSPSSP',
    '/welvio?utm_source=mobile_app&utm_medium=Webview&utm_campaign=Velora%20Welvio%20Content',
  ],
  ORVANA_CONSULT_URL: ['SSSESSSSSSSSP', '/consult-landing?header=false'],
  ORVANA_PHARMA_URL: ['SSSESSSSSSSSP', '/pharma-landing?header=false'],
  ORVANA_TEST_URL: ['SSSESSSSSSSSP', '/test-landing?header=false'],
  ORVANA_LANDING_URL: ['SSSESSSSSSSSP', '/orvana?header=false'],
  WELVIO_BOOKING_URL: ['SSEEEEEESEESP', '/velora-welvio'],
  WELVIO_BOOKING_APPOINTMENT_URL: ['SSEEEEEESEESP', '/velora-welvio-appointments'],
  WEB_URL_PREFIX: ['SSEEEEE2EEEEN', ''],
  VELORA_HOSPITALS: ['SSEEEEESEEEEP', '/hospital'],
  SYMPTOM_CHECKER: ['SSEEEEE6EEEEP', '/symptom-checker?isMobile=true'],
  SYMPTOM_CHECKER_SUMMARY: ['SSEEEEE6EEEEP', '/symptom-checker-summary?isMobile=true'],
  SYMPTOM_CHECKER_APPOINTMENT: ['SSEEEEE6EEEEP', '/symptom-checker-appointment?isMobile=true'],
} as const;

/**
 * For QA8 the column index is 7, the letter of `WEB_URL_PREFIX` there is 2, and the result is the
 * QA2 site with an empty path. Each string needs exactly one letter per column, in the same order:
 * a new environment means a new letter at the same place in every string. A letter without an
 * entry in `sites` would put the text 'undefined' before the path. The cast brings back the page
 * names, which `Object.fromEntries` loses.
 */
const pageAddresses = Object.fromEntries(
  Object.entries(pages).map(([name, [letters, path]]) => [
    name,
    sites[letters[columns.indexOf(block)]] + path,
  ]),
) as Record<keyof typeof pages, string>;

/** Most environments have a payment service of their own. */
function paymentService(name: string) {
  if (name === 'QA8' || name === 'QA9') return addressOf(hosts.api, name);
  // QA4 must be named because its block is DEV, so the comparison fails for it. QA7 has a column
  // and yet uses QA's service. A name without a column, such as LOCAL, also differs from its block
  // and ends up with QA's.
  const own = name === 'QA4' || (name === block && name !== 'QA7');
  return addressOf(hosts.payments, own ? name : 'QA');
}
/**
 * Takes the environment's name and not `block`, which would send QA4 to DEV's service.
 */
const PAYMENT_SERVICE_BASE_URL = paymentService(settings.environment);

/**
 * DEV, QA and DEVReplica have no entry and fall back to 'qa1' where the address is built. QA7 and
 * QA9 share the file of QA6.
 */
const sortConfigPrefixes: Partial<Record<(typeof columns)[number], string>> = {
  QA2: 'qa2',
  QA3: 'qa3',
  QA5: 'qa5',
  QA6: 'qa6',
  QA7: 'qa6',
  QA8: 'qa8',
  QA9: 'qa6',
  VAPT: 'vapt',
  PERFORM: 'perf',
  PROD: 'prod',
};

/**
 * DEV's block, and so QA4 too, compares the bare path '/consultpg-success'; the others end in a
 * question mark, as in '/consultpg-error?'.
 */
const paymentPath = (word: string) => `/consultpg-${word}${block === 'DEV' ? '' : '?'}`;
/**
 * Decides the end of `baseUrl` outside production: QA5 gets the staging site with '/ordersuccess',
 * QA2 the staging site alone. PROD uses the public site without consulting this.
 */
const endsOnOrderPage = ['QA', 'QA5', 'QA6', 'QA7', 'QA9'].includes(block);

/** What differs between the environments, beyond the hosts and keys of the build. */
export const environmentValues = {
  ...pageAddresses,

  TAGALYS_API_KEY: keys.searchEvents,
  TAGALYS_CLIENT_CODE: keys.searchEventsClient,
  CODE_PUSH_DEPLOYMENT_KEY_ANDROID: keys.updatesAndroid,
  CODE_PUSH_DEPLOYMENT_KEY_IOS: keys.updatesIos,
  PRO_TOKBOX_KEY: keys.videoCalls,
  PRO_PUBNUB_PUBLISH: keys.chatPublish,
  PRO_PUBNUB_SUBSCRIBER: keys.chatSubscribe,
  GOOGLE_API_KEY: keys.maps,
  API_KEY_UX_CAM: keys.sessionRecording,
  SPECIAL_OFFERS_WIDGETS_UAT_CMS_USERNAME: keys.offersUser,
  SPECIAL_OFFERS_WIDGETS_UAT_CMS_PASSWORD: keys.offersPassword,

  CONSULT_PG_BASE_URL: PAYMENT_SERVICE_BASE_URL,
  CONDITIONAL_MANAGENET_BASE_URL: PAYMENT_SERVICE_BASE_URL,
  CONSULT_PG_SUCCESS_PATH: paymentPath('success'),
  CONSULT_PG_ERROR_PATH: paymentPath('error'),
  jusPayenvironment: isProduction ? 'prod' : 'sandbox',
  jusPaybaseUrl: hosts.paymentCards,
  /** Where a payment ends. */
  baseUrl: isProduction ? sites.P : sites.S + (endsOnOrderPage ? '/ordersuccess' : ''),

  SYMPTOM_TRACKER: `${hosts.symptoms}/api/v1/chatbot`,
  PROCEDURE_SYMPTOMS_SEARCH_URL: `${hosts.symptoms}/api/v1/clinicalsearch`,
  CONSULT_COUPON_BASE_URL: hosts.coupons,
  CONDITIONAL_MANAGEMENT_WELVIO_BASE_URL: hosts.programmes,
  DOCUMENT_BASE_URL: `${hosts.documents}/`,
  PHR_BASE_URL: hosts.records,
  WELVIO_BANNER_IMAGE: `${isProduction ? hosts.assets : hosts.testAssets}/images/banners/WelvioAppLanding.jpg`,
  DOCTOR_SORT_CONFIG: `${hosts.assets}/files/config/${sortConfigPrefixes[block] ?? 'qa1'}_doctorSortConfig.json`,
  DT_BANNERS: { DT_LOG_GLUCOSE_VALUE_BANNER: settings.pages.glucoseBanner },

  TOP_SPECIALITIES: topSpecialities(block),
  // One test environment gets its tiles from the remote settings alone.
  HOME_CTA_CONFIG: block === 'QA8' ? undefined : homeTiles,
  MEDICINE_CTA_CONFIG: block === 'QA8' ? undefined : medicineTiles,
  Covid_Items: isProduction ? COVID_ITEMS : QA_COVID_ITEMS,
  ORVANA_PLAN_PRESELECTED: false,
  RETURNS_ENABLED: false,
  RETURN_ORDER_SUB_REASON: ReturnOrderSubReason,
};
