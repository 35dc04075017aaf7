import type { ParamsOf, ScreenName } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { LinkTarget } from '@/helpers/ports';

type Pages = { [Name in ScreenName]?: (keyof NonNullable<ParamsOf<Name>>)[] };

/**
 * Screens that a browser opens again when their page is loaded anew, with the parameters that the address keeps. The
 * others are steps of something, or show what only the page before them knew.
 */
const pages = new Map<string, string[]>(
  Object.entries({
    [AppRoutes.MyAccount]: [],
    [AppRoutes.ManageProfile]: [],
    [AppRoutes.AddressBook]: [],
    [AppRoutes.NotificationScreen]: [],
    [AppRoutes.NotificationSettings]: [],
    [AppRoutes.TxnsandPayments]: ['patientId'],
    [AppRoutes.MyMembership]: [],
    [AppRoutes.MobileHelp]: [],
    [AppRoutes.YourRewardsScreen]: [],

    [AppRoutes.Consult]: [],
    [AppRoutes.AllSpecialities]: ['isOnlineConsultMode'],
    [AppRoutes.DoctorSearchListing]: [
      'specialityId',
      'specialityName',
      'specialities',
      'isOnlineConsultMode',
      'sortBy',
      'city',
    ],
    [AppRoutes.DoctorDetails]: ['doctorId', 'consultModeSelected'],
    [AppRoutes.ConsultPackageList]: [],
    [AppRoutes.ConsultPackageDetail]: ['planId'],

    [AppRoutes.PharmacyCart]: [],
    [AppRoutes.MedicineSearch]: [],
    [AppRoutes.MedicineSearchListing]: ['searchText'],
    [AppRoutes.MedicineListing]: ['category_id', 'categoryName', 'title'],
    [AppRoutes.MedicineBuyAgain]: [],
    [AppRoutes.ShopByBrand]: [],
    [AppRoutes.ProductDetailPage]: ['sku', 'urlKey'],
    [AppRoutes.YourOrdersScene]: [],
    [AppRoutes.MyOrdersScreen]: [],
    [AppRoutes.OrderDetailsScene]: ['orderAutoId', 'billNumber', 'patientId'],

    [AppRoutes.AddPatients]: [],
    [AppRoutes.YourOrdersTest]: [],
    // Where the page was opened from tells which number of the order `orderId` is.
    [AppRoutes.TestOrderDetails]: ['orderId', 'comingFrom', 'showOrderSummaryTab', 'disableTrackOrder'],
    [AppRoutes.BookedVaccineScreen]: ['subscriptionId'],
  } satisfies Pages),
);

/** The address of such a screen in a browser; undefined for any other. */
export function addressOfPage(name = '', params: object = {}) {
  const kept = pages.get(name);
  if (!kept) return undefined;
  const given = Object.entries(params).flatMap(([key, value]) =>
    kept.includes(key) && ['string', 'number', 'boolean'].includes(typeof value)
      ? [[key, String(value)]]
      : [],
  );
  return `/${name}${given.length ? `?${new URLSearchParams(given).toString()}` : ''}`;
}

const valueOf = (text: string) => (text === 'true' || text === 'false' ? text === 'true' : text);

/** The screen that such an address names. */
export function pageAt(address: string): LinkTarget | undefined {
  const { pathname, searchParams } = new URL(address);
  const name = pathname.split('/').at(-1)!;
  const kept = pages.get(name);
  if (!kept) return undefined;
  const given = kept.flatMap((key) => {
    const text = searchParams.get(key);
    return text === null ? [] : [[key, valueOf(text)]];
  });
  return { routeName: 'page', id: name, params: Object.fromEntries(given) };
}
