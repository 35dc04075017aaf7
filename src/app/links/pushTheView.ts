/*
 * Joins the openers of all areas into one table and runs the one that a link's route name selects.
 * A link that lacks its identifier is first moved to a more general route. Unknown names lead
 * home, and an opener that fails leaves the user on the present screen.
 */
import { AppRoutes } from '@/common/routes';
import { StorageKeys } from '@/common/storageKeys';
import { CommonBugFender } from '@/platform/logging';
import type { LinkTarget } from '@/helpers/ports';
import { storage } from '@/platform/storage';
import { leadHome, stayHere } from './openLinkedRoute';
import { accountOpeners } from './openers/account';
import { consultOpeners } from './openers/consultations';
import { membershipOpeners } from './openers/membership';
import type { Openers } from './openers/opener';
import { pharmacyOpeners } from './openers/pharmacy';
import { recordsOpeners } from './openers/records';
import { testsOpeners } from './openers/labTests';
import { webPageOpeners } from './openers/webPages';

const openHome: Openers[string] = ({ params }) =>
  leadHome(params?.isServerCart ? { name: AppRoutes.HomeScreen, params } : {});

/**
 * Names must be unique across the groups, since a later group silently replaces an earlier entry.
 * A map, unlike a plain object, finds nothing for inherited names such as "constructor".
 */
const openers = new Map(
  Object.entries({
    ...accountOpeners,
    ...consultOpeners,
    ...membershipOpeners,
    ...pharmacyOpeners,
    ...recordsOpeners,
    ...testsOpeners,
    ...webPageOpeners,
    ServerCart: openHome,
    ConsultRoom: openHome,
  }),
);

/** The route to open instead when a link to one doctor, order, category or search names none. */
const withoutId = new Map([
  ['Speciality', 'DoctorSearch'],
  ['FindDoctors', 'DoctorSearch'],
  ['Doctor', 'DoctorSearch'],
  ['MedicineCategory', 'Medicine'],
  ['BrandPages', 'Medicine'],
  ['MedicineSearchText', 'MedicineSearch'],
  ['Order', 'MyOrders'],
  ['ReturnMedicineOrderDetails', 'MyOrders'],
]);

/** Opens the screen that a link means. Only a signed-in user gets there. */
export async function pushTheView(link: LinkTarget) {
  // Nothing is stored for later here; `routeDeepLink` keeps links that come before the sign-in.
  const isSignedIn = await storage.get(StorageKeys.userLoggedIn);
  if (!link.routeName || !isSignedIn) return;
  // An empty identifier counts as none: `Order` without one opens `MyOrders`. The opener still
  // receives the link unchanged.
  const word = (!link.id && withoutId.get(link.routeName)) || link.routeName;
  try {
    const open = openers.get(word);
    if (open) await open(link);
    else leadHome();
  } catch (error) {
    // Failures of asynchronous openers arrive here too, because the call above is awaited.
    void CommonBugFender('Deeplink_pushTheView', error);
    stayHere();
  }
}
