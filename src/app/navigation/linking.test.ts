/*
 * Takes a route to its address and back, as a reload in the browser does. The first table sends
 * the path through the link router and the second through pageAt, and each row names what must
 * survive the trip.
 */
import { handleOpenURL } from '@/app/links/handleOpenURL';
import { pageAt } from '@/app/links/pagesByName';
import { AppRoutes } from '@/common/routes';
import { settings } from '@/config/settings';
import { linking } from './linking';

const { ConsultDetails, TestDetails, TestListing, TestWidgetListing } = AppRoutes;

// Without its subject a screen falls back to the landing page. A list has a name for its address
// only if a link opened it: "fever" came by a link and is kept, "Organs" did not and leads to
// HOME.
test.each([
  [ConsultDetails, { CaseSheet: 'a1-b2', DoctorInfo: {} }, { routeName: 'ConsultDetails', id: 'a1-b2' }],
  [ConsultDetails, {}, { routeName: 'HOME' }],
  [TestDetails, { itemId: 12 }, { routeName: 'TestDetails', id: '12' }],
  [TestListing, { movedFrom: 'deeplink', widgetName: 'fever' }, { routeName: 'TestListing', id: 'fever' }],
  [TestWidgetListing, { data: {}, widgetName: 'Organs' }, { routeName: 'HOME' }],
  [TestListing, { data: [], widgetName: 'Booked before' }, { routeName: 'HOME' }],
])('%s with %j is loaded again as %j', (name, params, link) => {
  // The state has no index, so the last route, here the only one, counts as the one in front.
  const path = linking.getPathFromState!({ routes: [{ name, params }] });
  expect(handleOpenURL(settings.localBackend + path)).toMatchObject(link);
});

// Parameters go through text: the number 7 returns as "7", while true and false return as
// booleans. Lists are dropped, and so are goToHomeOnBack and the cart's movedFrom. The id "a&b"
// shows that a character with a meaning of its own in addresses comes back whole.
test.each([
  [AppRoutes.AddressBook, undefined, {}],
  [AppRoutes.PharmacyCart, { movedFrom: 'home' }, {}],
  [AppRoutes.OrderDetailsScene, { orderAutoId: 7, goToHomeOnBack: true }, { orderAutoId: '7' }],
  [
    AppRoutes.TestOrderDetails,
    { orderId: '340000016', comingFrom: 'deeplink', goToHomeOnBack: true, disableTrackOrder: true },
    { orderId: '340000016', comingFrom: 'deeplink', disableTrackOrder: true },
  ],
  [
    AppRoutes.DoctorSearchListing,
    { specialityId: 'a&b', isOnlineConsultMode: false, urlParams: [] },
    { specialityId: 'a&b', isOnlineConsultMode: false },
  ],
])('%s with %j opens again with %j', (id, params, kept) => {
  const path = linking.getPathFromState!({ routes: [{ name: id, params }] });
  expect(pageAt(settings.hosts.site + path)).toEqual({ routeName: 'page', id, params: kept });
});
