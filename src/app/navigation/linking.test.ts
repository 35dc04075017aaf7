import { handleOpenURL } from '@/app/links/handleOpenURL';
import { AppRoutes } from '@/common/routes';
import { settings } from '@/config/settings';
import { linking } from './linking';

const { ConsultDetails, TestDetails, TestListing, TestWidgetListing } = AppRoutes;

test.each([
  [ConsultDetails, { CaseSheet: 'a1-b2', DoctorInfo: {} }, { routeName: 'ConsultDetails', id: 'a1-b2' }],
  [ConsultDetails, {}, { routeName: 'HOME' }],
  [TestDetails, { itemId: 12 }, { routeName: 'TestDetails', id: '12' }],
  [TestListing, { movedFrom: 'deeplink', widgetName: 'fever' }, { routeName: 'TestListing', id: 'fever' }],
  [TestWidgetListing, { data: {}, widgetName: 'Organs' }, { routeName: 'HOME' }],
  [TestListing, { data: [], widgetName: 'Booked before' }, { routeName: 'HOME' }],
])('%s with %j is loaded again as %j', (name, params, link) => {
  const path = linking.getPathFromState!({ routes: [{ name, params }] });
  expect(handleOpenURL(settings.localBackend + path)).toMatchObject(link);
});
