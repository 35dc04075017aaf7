/*
 * Asks the content-management service for texts, banners, lab tests, packages and memberships.
 * Most requests go through `get` or `post`, which settle the base address, while each function
 * builds its path and encodes the values that callers put into it. Callers receive the whole reply
 * and have to look at `success` themselves, since content that is not there does not reject. The
 * search for prescribed tests takes two steps: fetch a token first, then hand it to the search.
 */
import { AppConfig } from '@/config/AppConfig';
import { textToBase64 } from '@/platform/crypto/base64';
import type {
  BrandPage,
  ConsultPackageDetails,
  ConsultPackageSummary,
  CorporateMembership,
  LabTestBanner,
  LabTestCartDetails,
  LabTestDetails,
  LabTestWidget,
  ParameterExplanation,
  PopularLabTest,
  PrescribedLabTest,
  VisualStory,
} from './contentTypes';
import { callRest, encode } from './rest';

/**
 * May be missing altogether; `encode` settles what a missing id becomes in an address.
 */
type Id = number | string | null | undefined;

/** `success` is true when the content was found. */
type Found<Data> = { success?: boolean; data?: Data | null };

/**
 * `path` already carries its query, so every value from a caller must be encoded before it gets
 * here.
 */
const get = <Answer>(path: string, headers?: Record<string, string>) =>
  callRest<Answer>('GET', AppConfig.Configuration.DRUPAL_CONFIG, { path, headers });

const post = <Answer>(path: string, body: object, headers?: Record<string, string>) =>
  callRest<Answer>('POST', AppConfig.Configuration.DRUPAL_CONFIG, { path, body, headers });

// Sign-in and sign-up

type Text = { title?: string | null } | null;

export const getLoginCarouselBannerTexts = () =>
  get<Found<{ pharma?: Text; diagnostic?: Text; consult?: Text }>>('/app-config');

/**
 * The keys are open and an entry may be null, so check the entry before reading its image.
 */
export const getOfferCarouselForRegisteration = () =>
  get<Found<Record<string, { image?: string | null } | null>>>('/reg-config');

// Medicines

export const getBrandPagesData = (urlKey: string) => get<Found<BrandPage[]>>(`/brand-page/${encode(urlKey)}`);

export const getPharmacyTrendingSearches = () =>
  get<Found<{ item_name?: string }[]>>('/pharma-trending-search');

/**
 * Does not go through `get`: the address is the first entry of a configured list, and the account
 * is joined as `user:password` in Base64, the form that HTTP Basic authorization requires.
 */
export function getSpecialOffersPageWidgets() {
  const {
    SPECIAL_OFFERS_PAGE_WIDGETS: [address],
    SPECIAL_OFFERS_WIDGETS_UAT_CMS_USERNAME: user,
    SPECIAL_OFFERS_WIDGETS_UAT_CMS_PASSWORD: password,
  } = AppConfig.Configuration;
  return callRest<{ data?: { widgetTitle?: string; widgetRank?: string }[] }>('GET', address, {
    // Without an account of its own the request leaves it to the gateway to add one.
    headers: user ? { Authorization: `Basic ${textToBase64(`${user}:${password}`)}` } : {},
  });
}

// Lab tests

/** `page` is "diagnostic". */
export const getLandingPageBanners = (page: string, cityId: Id) =>
  get<Found<LabTestBanner[]>>(`/banner/${encode(page)}?city=${encode(cityId)}`);

/**
 * The page is the first part of the path here: "diagnostic" and city 9 give
 * `/diagnostic/popular-test-search?city=9`.
 */
export const getDiagnosticsPopularResults = (page: string, cityId: Id) =>
  get<Found<PopularLabTest[]>>(`/${encode(page)}/popular-test-search?city=${encode(cityId)}`);

/** For the page "Details" the first entry of the list is the list of widgets. */
export const getDiagnosticHomePageWidgets = <Page extends 'Home' | 'Cart' | 'Details'>(
  page: string,
  cityId: Id,
  pageName: Page,
) =>
  get<Found<Page extends 'Details' ? LabTestWidget[][] : LabTestWidget[]>>(
    `/v2/${encode(page)}/getwidgets?city=${encode(cityId)}&page=${encode(pageName)}`,
  );

/**
 * Item 201 on the page "diagnostic-details" becomes `/v2/diagnostic-details/201`, with the alias
 * sent as `ctag`. The city is called `cityId` in this query, but `city` in those for banners and
 * widgets. The header makes caches ask the service again before they answer.
 */
export const getDiagnosticTestDetails = (page: string, itemId: Id, alias: string | undefined, cityId: Id) =>
  get<Found<LabTestDetails>>(
    `/v2/${encode(page)}/${encode(itemId)}?ctag=${encode(alias)}&cityId=${encode(cityId)}`,
    { 'Cache-Control': 'no-cache' },
  );

/**
 * Has the same form of path as the details of a test, with a name in place of the item id, so
 * `page` has to tell the service which of the two is meant.
 */
export const getDiagnosticListingWidget = (page: string, name: string) =>
  get<Found<LabTestWidget>>(`/v2/${encode(page)}/${encode(name)}`);

/** `itemIds` are joined by commas. */
export const getDiagnosticCartItemReportGenDetails = (itemIds: string, cityId: Id) =>
  get<Found<LabTestCartDetails[]> & { widget_data?: LabTestWidget[] }>(
    `/v2/diagnostic/cart-items?itemId=${encode(itemIds)}&cityId=${encode(cityId)}`,
  );

/** The token that allows one search for prescribed tests. */
export const getDrupalSessionToken = () =>
  callRest<string>('GET', AppConfig.Configuration.DRUPAL_CONFIG_URL, { path: '/session/token' });

/** `keyword` holds the names of the tests, parted by "|". The service searches all cities. */
export const getDiagnosticDoctorPrescriptionResults = (keyword: string, _cityId: Id, token: string) =>
  post<Found<PrescribedLabTest[]>>(
    '/diagnostic/diagnosticdoctoritemsearch',
    { keyword },
    { 'X-CSRF-Token': token },
  );

/** What the values of a lab report mean, by their content codes. */
export const getIonicCode = (code: number[]) =>
  post<Found<ParameterExplanation[]>>('/post-phr-content', { code });

// Consultations

export const getConsultPackages = () => get<Found<ConsultPackageSummary[]>>('/getpackages');

/**
 * Takes the `PackageIdentifier` of a listed package. The reply has no `data` around it: `Plandata`
 * and `Packagedata` stand at its top.
 */
export const getConsultPackageDetailPrePurchase = (planId: string) =>
  get<ConsultPackageDetails>(`/getplandetail/${encode(planId)}`);

export const getConsultWidgetPackages = () => get<Found<ConsultPackageSummary[]>>('/getpackagestobuy');

export const getDoctorDetailsFromCMS = (doctorId: string) =>
  get<Found<{ doctor?: { doctorMoreAbout?: string; doctorMembership?: string[] } }>>(
    `/doctors-details/${encode(doctorId)}`,
  );

/**
 * The stories lie one level deeper than other lists, under `data.articleVisualStory`.
 */
export const getVeloraVisualStories = () =>
  get<Found<{ articleVisualStory?: VisualStory[] }>>('/banner/article');

// Memberships

export const getCorporateMembershipData = (planId: string) =>
  get<CorporateMembership>(`/corporate-package-benefit/${encode(planId)}`);
