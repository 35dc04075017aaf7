import { settings } from '@/config/settings';
import { labTestValues } from '@/config/labTestValues';
import { diagnosticCategoryTitle } from '@/config/strings/labTests';

export const APP_ENV = settings.environment;
export const DEFAULT_CITYID = labTestValues.DIAGNOSTIC_DEFAULT_CITYID;
export const { DIAGNOSTICS_SHOW_CONSOLIDATED_PERCENTAGE_DISCOUNT } = labTestValues;

/** The location that counts where the user's own area is not served. */
export const DIAGNOSTIC_DEFAULT_NON_SERVICEABLE = {
  cityId: String(DEFAULT_CITYID),
  stateId: '0',
  state: '',
  city: 'Hyderabad',
};

/** Sections that show categories, in lower case. */
export const CATEGORY_WIDGET_ARRAY: readonly string[] = [
  diagnosticCategoryTitle.category,
  diagnosticCategoryTitle.categoryGrid,
].map((title) => title.toLowerCase());

/** Sections of the lab-test home with a fixed place; the others follow them. */
export const rankArr: readonly string[] = ['1', '2', '3', '4', '5', '6'];
export const starCount = [1, 2, 3, 4, 5] as const;

export const EMPTY_CART_RECOMMENDATIONS_MAX_LIMIT = 10;
export const FETCH_ORDER_LIMIT_FOR_RECENT_ORDERS = 10;
/** How many tests and packages a listing shows at first. */
export const TESTLISTING_TEST_OFFSET = 4;
export const TESTLISTING_PACKAGE_OFFSET = 2;

/** Orders whose cards do not open. */
export const DIAGNOSTIC_NON_CART_ORDER_STATUS: readonly string[] = ['LEAD_DROPPED', 'NEW_LEAD'];
/** Steps of an order that open to show more. */
export const DROP_DOWN_ARRAY_STATUS = ['PARTIAL_ORDER_COMPLETED', 'SAMPLE_SUBMITTED'] as const;
