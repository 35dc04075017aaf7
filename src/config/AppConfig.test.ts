/*
 * Checks what the configuration holds in different environments, and a sample of its fixed tables.
 * `buildFor` loads the configuration module afresh under a made-up deployment and keeps the result
 * for each environment, and `at` picks one value out of it by path. The rows of `settings` run
 * through both, while those of `tables` look at modules that are imported once at the top. A last
 * test compares the source of the settings with the example environment file.
 */
import { readFileSync } from 'node:fs';
import { appConfigKeyMapping } from '@/config/appConfigKeyMapping';
import { RemoteConfigKeys } from '@/config/remoteConfigKeys';
import { CancelConsultation } from '@/config/tables/cancelReasons';
import * as feedback from '@/config/tables/feedback';
import { SMBG_SUBMIT_USER_INFO_MESSAGE } from '@/config/tables/glucoseHelp';
import { stepsToBookArray } from '@/config/tables/labTestHome';
import * as statuses from '@/config/tables/labTestStatuses';
import { isVOZPage } from '@/config/tables/webPages';

const deployment = {
  EXPO_PUBLIC_API_URL: 'https://{env}-api.test',
  EXPO_PUBLIC_PAYMENTS_URL: 'https://{env}-pay.test',
  EXPO_PUBLIC_SITE_URL: 'https://www.site.test',
  EXPO_PUBLIC_TEST_SITES_URL: 'https://{env}.test',
  EXPO_PUBLIC_ASSETS_URL: 'https://assets.test',
  EXPO_PUBLIC_TEST_ASSETS_URL: 'https://test-assets.test',
  EXPO_PUBLIC_PHARMACY_URL: 'https://pharmacy.test',
  EXPO_PUBLIC_PHARMACY_KEY: 'Bearer key',
};

type Build = typeof import('@/config/AppConfig');
/**
 * Loaded once per environment and shared by the tests, so a test that changed a build's
 * `Configuration` would change it for the later ones too.
 */
const builds = new Map<string, Build>();

/** The configuration of a build for one environment. */
function buildFor(environment: string) {
  const known = builds.get(environment);
  if (known) return known;
  // A copy, because the assignment below writes into `process.env` itself.
  const before = { ...process.env };
  // Must come before the module is loaded: the configuration computes its constants while it is
  // evaluated, and later changes to the environment do not reach them.
  Object.assign(process.env, deployment, { EXPO_PUBLIC_APP_ENV: environment });
  // An isolated registry makes the configuration and its imports run again. With the ordinary
  // registry, the second environment would get the module already built for the first. The
  // callback is synchronous, hence `require`.
  jest.isolateModules(() => {
    builds.set(environment, require('@/config/AppConfig') as Build);
  });
  process.env = before;
  // Never undefined here: the callback above has run by now, and had the `require` thrown, this
  // line would not be reached.
  return builds.get(environment)!;
}

/** What stands under a path such as 'a.0.b'. */
const at = (value: unknown, path: string) =>
  path.split('.').reduce((part, key) => (part as Record<string, unknown> | undefined)?.[key], value);

/**
 * Paths go through arrays by index and may end in `length`, as in 'Covid_Items.length'. An
 * expected `undefined` means that the build itself brings no value: QA8 has no tiles, and the city
 * rules come from the remote settings alone. A row with an unlisted environment tests the
 * fallback, as QA4 does with the welvio page on the staging site.
 */
const settings: [environment: string, path: string, value: unknown][] = [
  ['QA', 'GET_SKU', ['https://pharmacy.test/popcsrchsku_api.php', 'Bearer key']],
  ['QA', 'MEDICINE_PAGE.0', 'https://pharmacy.test/velorahub_api.php?version=v2'],
  ['QA', 'assetsBaseurl', 'https://test-assets.test/files'],
  ['PROD', 'assetsBaseurl', 'https://assets.test/files'],
  ['PROD', 'IMAGES_BASE_URL', ['https://assets.test/pub/media']],
  ['QA6', 'PREFETCH_URL', 'https://staging-api.test/prefetch-service/api/v1/event'],
  ['PERFORM', 'PREFETCH_URL', 'https://perform-api.test/prefetch-service/api/v1/event'],

  ['DEV', 'CONSULT_PG_BASE_URL', 'https://dev-pay.test'],
  ['QA4', 'CONSULT_PG_BASE_URL', 'https://qa4-pay.test'],
  ['QA7', 'CONSULT_PG_BASE_URL', 'https://qa-pay.test'],
  ['QA9', 'CONDITIONAL_MANAGENET_BASE_URL', 'https://qa9-api.test'],
  ['DEV', 'CONSULT_PG_SUCCESS_PATH', '/consultpg-success'],
  ['VAPT', 'CONSULT_PG_ERROR_PATH', '/consultpg-error?'],
  ['QA5', 'baseUrl', 'https://staging.test/ordersuccess'],
  ['QA2', 'baseUrl', 'https://staging.test'],
  ['PROD', 'baseUrl', 'https://www.site.test'],
  ['PROD', 'jusPayenvironment', 'prod'],

  ['QA3', 'ORVANA_PHARMA_URL', 'https://qa3.test/pharma-landing?header=false'],
  ['QA4', 'WELVIO_BOOKING_URL', 'https://staging.test/velora-welvio'],
  ['QA8', 'WEB_URL_PREFIX', 'https://qa2.test'],
  ['QA8', 'SYMPTOM_CHECKER', 'https://qa6.test/symptom-checker?isMobile=true'],
  ['PROD', 'WEB_URL_PREFIX', 'https://site.test'],
  ['VAPT', 'BLOG_URL', 'https://www.site.test/blog?user_from_device=true'],
  ['QA7', 'DOCTOR_SORT_CONFIG', 'https://assets.test/files/config/qa6_doctorSortConfig.json'],
  ['QA', 'DOCTOR_SORT_CONFIG', 'https://assets.test/files/config/qa1_doctorSortConfig.json'],

  ['DEV', 'TOP_SPECIALITIES.3.speciality_order', '4'],
  ['QA2', 'TOP_SPECIALITIES.3.speciality_order', '5'],
  ['PROD', 'TOP_SPECIALITIES.6.speciality_id', 'd188a910-996b-4478-b014-72a8ec54312e'],
  ['QA', 'HOME_CTA_CONFIG.2.sub_title', 'Consult in 15 mins'],
  ['QA', 'MEDICINE_CTA_CONFIG.7.ribbon_color', 'light_green'],
  ['QA8', 'HOME_CTA_CONFIG', undefined],
  ['PROD', 'Covid_Items', [2539, 2446, 2410, 2411, 2419, 2613]],
  ['QA', 'Covid_Items.length', 12],

  ['QA', 'Covid_Max_Slot_Days', 3],
  ['QA', 'Non_Covid_Max_Slot_Days', 3],
  ['QA', 'DIAGNOSTICS_FETCH_ORDER_LIMIT', 10],
  ['QA', 'DIAGNOSTIC_DEFAULT_LOCATION.pincode', '500030'],
  ['QA', 'DIAGNOSTICS_SIMILAR_ITEMS_COMBINATION.9', ['7']],
  ['QA', 'DIAGNOSITCS_WIDGET_TITLES.topPackages', 'Top Packages with '],
  ['QA', 'DIAGNOSTICS_HOME_TOP_ITEM_DETAILS.topItemDetails.0.isCardVisible', false],
  ['QA', 'DIAGNOSTICS_FEEDBACK_DATA.GREAT.options.length', 4],

  ['QA', 'SENTRY_TRACE_SAMPLE_RATE', '0.05'],
  ['QA', 'LONG_CHAT_LAUNCH_DATE', '23/10/2021'],
  ['QA', 'Doctors_Page_Size', 25],
  ['QA', 'CART_PRESCRIPTION_OPTIONS.2.visible', false],
  ['QA', 'HELP_SECTION_CUSTOM_QUERIES.vaccination', 'd73f3dc4-bc92-11eb-8529-0242ac130003'],
  ['QA', 'PHARMA_STATE_CODE_MAPPING.Telangana', 'TS'],
  ['QA', 'RETURN_ORDER_SUB_REASON.3', { subReasonID: 4, subReason: 'Items are near expiry date' }],
  ['QA', 'SMBG_HAPPY_FLOW_QUESTIONNAIRE.submitValues.0.dropDownOptions.1.icon', 'bowlIcon'],
  ['QA', 'SMBG_HAPPY_FLOW_QUESTIONNAIRE.dataEntry.3.dropDownOptions.4.value', '2-8 hrs'],
  ['QA', 'COVID_VACCINE_SECTION.data.2.url', 'https://www.site.test/chat/chat-bot-vaccine.html'],
  ['QA', 'Vacc_City_Rule', undefined],
];

// The environment and the path fill the title. `toEqual` compares by content, so a row can expect
// a whole array or object.
test.each(settings)('%s has its %s', (environment, path, value) => {
  expect(at(buildFor(environment).AppConfig.Configuration, path)).toEqual(value);
});

// `ASK_VELORA_CONTENT_URL` stands beside `Configuration`, not in it, so the rows above cannot
// reach it.
test.each([
  ['PROD', 'https://assets.test/images/askVelora/ask_velora_config_prod.json'],
  ['QA4', 'https://test-assets.test/images/askVelora/ask_velora_config_qa.json'],
])('%s reads its own texts of the symptom assistant', (environment, address) => {
  expect(buildFor(environment).AppConfig.ASK_VELORA_CONTENT_URL).toBe(address);
});

test('lists the durations of reminders by length, and another one last', () => {
  // `Object.values` lists keys that are whole numbers from zero up in ascending order, wherever
  // they are written, and other keys after them. So 5 comes first, 15 is at index 3, and '-1',
  // which does not count as such a number, ends the list.
  const labels = Object.values(buildFor('QA').AppConfig.Configuration.DEFAULT_REMINDER_DURATION_LIST);
  expect([labels[0], labels[3], labels.at(-1)]).toEqual(['5 days', '2 weeks', 'Other']);
});

/**
 * The values are read while the file loads, before a test runs. The two counts have to be changed
 * along with the keys: one remote key more makes 141 of 140. The cancelled and failed rows look
 * for the same status, to show that it belongs to the first group and not to the second.
 */
const tables: [name: string, value: unknown, expected: unknown][] = [
  ['remote keys', Object.keys(RemoteConfigKeys).length, 140],
  ['remote settings', Object.keys(appConfigKeyMapping).length, 99],
  ['a misspelt remote key', RemoteConfigKeys.top6_specailties.DEV, 'DEV_top_specialties'],
  ['the kind of a list', appConfigKeyMapping.Covid_Items, { mapKey: 'Covid_Items', type: 'json' }],
  ['the start of long chats', appConfigKeyMapping.LongChat_Launch_Date?.mapKey, 'LONG_CHAT_LAUNCH_DATE'],
  ['medicine feedback', feedback.MedicineFeedBackData.POOR.options[9], 'Unvailability of some medicines'],
  ['consult feedback', feedback.ConsultFeedBackData.GOOD.options[1], 'Add more doctors to choose from '],
  ['reasons to cancel', CancelConsultation.reason[4], 'Others (Please specify)'],
  ['steps of booking', stepsToBookArray[1].heading, 'Home Sample Collection'],
  ['help on glucose', SMBG_SUBMIT_USER_INFO_MESSAGE[1].heading, 'Gap Time'],
  [
    'cancelled orders',
    statuses.DIAGNOSTIC_ORDER_CANCELLED_STATUS.includes('ORDER_CANCELLED_AFTER_REGISTRATION'),
    true,
  ],
  [
    'failed orders',
    statuses.DIAGNOSTIC_ORDER_FAILED_STATUS.includes('ORDER_CANCELLED_AFTER_REGISTRATION'),
    false,
  ],
  ['a deal page', isVOZPage('https://site.test/VOZ-lp'), true],
  ['no page', isVOZPage(undefined), false],
];

test.each(tables)('holds %s', (_name, value, expected) => {
  expect(value).toEqual(expected);
});

test('.env.example lists every setting that a build reads', () => {
  // Searches the source as text, so a name counts even where it stands in a comment. Both paths
  // are relative to the working directory, which has to be the project's root.
  const names = readFileSync('src/config/settings.ts', 'utf8').match(/EXPO_PUBLIC_[A-Z]\w*/g) ?? [];
  const listed = readFileSync('.env.example', 'utf8').split('\n');
  // The equals sign keeps a longer name from passing for a shorter one, and a line that is
  // commented out does not count.
  const missing = names.filter((name) => !listed.some((line) => line.startsWith(`${name}=`)));
  // Comparing with an empty list, and not a count, makes a failure print the names that are
  // absent.
  expect(missing).toEqual([]);
});
