import { createListeners } from '@/common/listeners';
import { commonValues } from '@/config/commonValues';
import { endpoints } from '@/config/endpoints';
import { environmentValues } from '@/config/environments';
import { labTestValues } from '@/config/labTestValues';
import { settings } from '@/config/settings';
import { PHARMACY_CART_COMPONENT_ORDERING } from '@/config/tables/cartSections';
import { DEFAULT_OFFERS_TEMPLATE } from '@/config/tables/offersTemplate';

export enum AppEnv {
  DEV = 'DEV',
  QA = 'QA',
  QA2 = 'QA2',
  QA3 = 'QA3',
  QA4 = 'QA4',
  QA5 = 'QA5',
  PROD = 'PROD',
  PERFORM = 'PERFORM',
  VAPT = 'VAPT',
  DEVReplica = 'DEVReplica',
  QA6 = 'QA6',
  QA7 = 'QA7',
  QA8 = 'QA8',
  QA9 = 'QA9',
}

const { hosts, keys } = settings;
const isProduction = settings.environment === AppEnv.PROD;

/** The host of pictures and settings files. */
export const BASE_CDN_URL = hosts.assets;

/** The leaflet about consultations. */
export const CONSULT_GUIDELINES_URL = `${hosts.assets}/files/Mobile_View_Infographic.pdf`;

/** How doctors are sorted when the environment's own file cannot be read. */
export const DEFAULT_DOCTOR_SORT_CONFIG_URL = `${hosts.assets}/files/config/prod_doctorSortConfig.json`;

const builtIn = { ...endpoints, ...commonValues, ...labTestValues, ...environmentValues };

/** What only the remote settings bring. */
type RemoteOnly = {
  ACTIVATE_NEW_JWT_TOKEN: boolean;
  CART_UPDATE_PRICE_CONFIG: { updatePrices: string; percentage: number };
  DELIVERY_CHARGES: number;
  DIAGNOSTICS_NUDGE_MESSAGE_TEXT: string;
  Diagnostics_Help_NonOrder_Queries: string;
  ENABLE_CONDITIONAL_MANAGEMENT: boolean;
  MIN_CART_VALUE_FOR_FREE_DELIVERY: number;
  MIN_CART_VALUE_FOR_FREE_PACKAGING: number;
  ONE_TAP_CUSTOMER_SUPPORT: { contact: string };
  PACKAGING_CHARGES: number;
  PROD_FIREBASE_API_URL: string;
  Reopen_Help_Max_Time: number;
  TrueCaller_Login_Enabled: boolean;
  /** The youngest age for each dose, by city, and the vaccines that are not given for it there. */
  Vacc_City_Rule: {
    city: string;
    constraint: {
      dose: string;
      minAge: number;
      restrict: boolean;
      message: string;
      forbiddenVaccineType?: string[];
    }[];
  }[];
};

export type Configuration = typeof builtIn & Partial<RemoteOnly>;

const configuration: Configuration = builtIn;

/** The settings of the running application. Only `updateAppConfig` changes one. */
export const AppConfig = {
  APP_ENV: settings.environment,
  Configuration: configuration,
  DEFAULT_OFFERS_TEMPLATE,
  PHARMACY_CART_COMPONENT_ORDERING,
  /** A balance of fewer health credits is not shown. */
  HealthCreditsShowMinLimit: 30,
  DEAL_PAGE_URL: `${hosts.pharmacySite}/deal/`,
  SOFT_HARD_UPGRADE_KEY: {
    active: 'ACTIVATE_SOFT_HARD_UPGRADE',
    staleDays: 'SOFT_HARD_UPGRADE_STALE_DAYS',
  },
  ASK_VELORA_CONTENT_URL: isProduction
    ? `${hosts.assets}/images/askVelora/ask_velora_config_prod.json`
    : `${hosts.testAssets}/images/askVelora/ask_velora_config_qa.json`,
  DATA_DOG_CLIENT_TOKEN: keys.monitoringToken,
  DATA_DOG_APP_ID: keys.monitoringApp,
};

const watchers = createListeners();

/** Returns the function that ends the watch. */
export const onAppConfigChanged = watchers.add;

/** Sets one setting for every later read; nothing is kept for the next start. What is drawn: `useConfiguration`. */
export function updateAppConfig(key: string, value: unknown) {
  Object.assign(AppConfig.Configuration, { [key]: value });
  watchers.tell();
}
