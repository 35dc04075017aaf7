import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import { settings } from '@/config/settings';
import { subscribe } from '@/platform/bus';
import { storage } from '@/platform/storage';
import { crashReporting } from '@/platform/crashReporting';
import { firebaseAnalytics } from '@/platform/analytics';
import { bookingLink } from './bookingLink';
import { createLinkRouter } from './linkRouter';
import { openForUser } from './openForUser';

// This promise never settles, so nothing that waits for the attribution service goes on, and the
// addresses come from the tests alone.
jest.mock('@/helpers/attribution', () => ({ InitiateAppsFlyer: () => new Promise(() => {}) }));

const { site, pharmacySite, attributionLinks } = settings.hosts;
/**
 * The scheme is written out here and has to equal APP_SCHEME, or handleOpenURL would read these as
 * addresses of another host.
 */
const app = (path: string) => `vudovuderovozi://${path}`;
const web = (path: string) => `${site}/${path}`;
const shop = (path: string) => `${pharmacySite}/${path}`;

const requests: NavigationRequest[] = [];
// Subscribed once for the whole run, and the callback keeps hold of this very array. It must be
// emptied in place and not replaced.
subscribe<NavigationRequest>(PubSubTypes.Navigation, (request) => requests.push(request));

const consultations = { openConsultRoom: jest.fn(), answerCall: jest.fn(), rejectCall: jest.fn() };
const router = createLinkRouter({
  consultations,
  openRoute: openForUser,
  // Without a token and with a client that throws, a handler that asks the back end takes its
  // failure path at once, and no request leaves the test.
  returnAuthToken: async () => undefined,
  buildGraphQLClient: () => {
    throw new Error('No network');
  },
  setLoading: () => {},
  showVelAlert: () => {},
  hideVelAlert: () => {},
});

/**
 * The rows about health records depend on these values: p2 belongs to the family and its report
 * opens, while p9, U9 and the number 9700000001 belong to nobody here and lead to the records'
 * home.
 */
const family = [
  { id: 'p1', uhid: 'U1', relation: 'ME', isUhidPrimary: true, mobileNumber: '+919800090005' },
  { id: 'p2', uhid: 'U2', relation: 'SON' },
];
// Runs before beforeEach installs the fake timers, so these writes are made on the real clock.
beforeAll(async () => {
  await storage.set('userLoggedIn', 'true');
  // Stored without the country code that the profile's mobileNumber has. Links in the tests give
  // the number in this short form too.
  await storage.set('phoneNumber', '9800090005');
  await storage.set('currentPatient', JSON.stringify({ data: { getCurrentPatients: { patients: family } } }));
});
beforeEach(() => {
  // Setting the length empties the array that the subscriber pushes to.
  requests.length = 0;
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/** The screen that is in front in the end. */
function shown() {
  // Without this check a link that opens nothing would pass for home, because the defaults below
  // give TabBar when there is no request.
  if (!requests.length) throw new Error('Nothing opened');
  const request = requests.at(-1);
  // A request may be a whole stack of screens, whose last one is in front. One without a name,
  // such as { needsTabBar: true }, counts as the tab bar.
  const { name = 'TabBar', params = {} } = (Array.isArray(request) ? request.at(-1) : request) ?? {};
  return { name, params };
}

const home = 'TabBar';
/**
 * The campaign query has to survive: handleOpenURL gives the whole link to the page as its url, so
 * the expected url is the same text.
 */
const voz = `${site}/voz-lp?utm_source=sms`;
/**
 * Has a query of its own, so inside an app link it brings a second question mark, at which the
 * address is cut and has to be joined again.
 */
const page = `${site}/blog?category=heart`;

/**
 * The parameters are a subset: a row names those that matter to it, and the screen may get more. A
 * row without them checks the screen name alone.
 */
type Row = [address: string, screen: string, params?: Record<string, unknown>];
const links: Row[] = [
  // Every path word
  [web(''), home],
  [app('completeregistration'), 'EditProfile', { isEdit: false, addingFirstMember: true }],
  [app('appointments'), 'Consult', { movedFrom: 'deeplink' }],
  [app('consult'), 'Consult'],
  [
    app('cartredirectionpharmacy?a1'),
    home,
    { params: { cartData: { id: 'a1', cartFor: 'Medicines' }, isServerCart: true } },
  ],
  [
    app('cartredirectiondiagnostic?a1'),
    home,
    { params: { cartData: { id: 'a1', cartFor: 'Diagnostics' }, isServerCart: true } },
  ],
  [app('medicine'), home],
  [app('medicine/dolo-650'), home],
  [web('otc/dolo-650'), 'ProductDetailPage', { urlKey: 'dolo-650', sku: undefined, movedFrom: 'deeplink' }],
  [app('uploadprescription'), 'UploadPrescription'],
  [app('medicinerecommendedsection'), 'MEDICINES', { showRecommendedSection: true }],
  [app('tests'), 'TESTS', { movedFrom: 'deeplink' }],
  [app('test/cbc'), 'TESTS'],
  [app('lab-tests/cbc'), home],
  [web('lab-tests/cbc-test'), 'TestDetails', { itemName: 'cbc-test', itemId: undefined }],
  [web('lab-tests/thyroid'), 'TestDetails', { itemName: 'thyroid', itemId: undefined }],
  [web('lab-tests/101'), 'TestDetails', { itemName: undefined, itemId: '101' }],
  [app('specialties?s1&online&onevelora'), 'DoctorSearchListing', { specialityId: 's1', isDeeplink: true }],
  [app('specialties'), 'APPOINTMENTS', { isDeeplink: true }],
  [app('specialties?utm_source=sms&utm_medium=ad'), 'APPOINTMENTS'],
  [web('doctors/dr-rao-12?media_source=sms'), 'DoctorDetails', { doctorId: 'dr-rao-12', mediaSource: 'sms' }],
  [app('doctors'), 'APPOINTMENTS'],
  [
    app('doctorsearch?online'),
    'APPOINTMENTS',
    { isVideoConsultTabSelected: true, isHospitalTabSelected: false },
  ],
  [app('search-medicines?dolo'), 'MedicineSearchListing', { searchText: 'dolo' }],
  [web('search-medicines/vitamin%20d3'), 'MedicineSearchListing', { searchText: 'vitamin d3' }],
  [web('medicines'), 'MedicineSearch'],
  [app('shop-by-health-conditions?fever'), 'MedicineListing', { categoryName: 'fever', movedFrom: '' }],
  [app('shop-by-brand'), 'MEDICINES'],
  [app('medicinesearch?12,vitamins'), 'MedicineListing', { category_id: '12', title: 'VITAMINS' }],
  [app('medicinesearch?12,skin%20care'), 'MedicineListing', { category_id: '12', title: 'SKIN CARE' }],
  [app('medicinesearch?12,'), 'MedicineListing', { title: 'PRODUCTS' }],
  [app('medicinesearch'), 'MedicineSearch', { movedFrom: 'deeplink' }],
  [app('medicinedetail?DOL0026'), 'ProductDetailPage', { sku: 'DOL0026', urlKey: undefined }],
  [app('medicines-cart?x=1&reminderId=r7'), 'PharmacyCart', { reminderId: 'r7' }],
  [app('orders?123'), 'OrderDetailsScene', { orderAutoId: '123', billNumber: '', goToHomeOnBack: true }],
  [app('orders?HYD-1'), 'OrderDetailsScene', { orderAutoId: '', billNumber: 'HYD-1' }],
  [app('orders'), 'YourOrdersScene'],
  [app('myorders'), 'YourOrdersScene', { source: 'deeplink' }],
  [app(`webview?param=${page}`), 'CommonWebView', { url: page }],
  [app(`webview?param=${encodeURIComponent(page)}`), 'CommonWebView', { url: page }],
  [app(`webview?param=${shop('deal/5')}`), 'DealPageWebView', { url: shop('deal/5') }],
  [
    app('finddoctors?cardiology+hyderabad'),
    'DoctorSearchListing',
    { specialityId: 'cardiology', city: 'hyderabad' },
  ],
  [
    app('finddoctors?cardiology%20500033'),
    'DoctorSearchListing',
    { specialityId: 'cardiology', city: undefined },
  ],
  [app('healthrecordshome'), 'HealthRecordsHome', { movedFrom: 'deeplink' }],
  [app('phrprescription?documentId=d1'), 'ConsultRxScreen', { documentId: 'd1', allProfileClick: true }],
  [app('manageprofile'), 'ManageProfile'],
  [app('oneveloramembership'), 'OneVeloraMembership'],
  [app('testdetails?12'), 'TestDetails', { itemId: '12', itemName: undefined }],
  [app('consultdetails?c1'), 'ConsultDetails', { CaseSheet: 'c1' }],
  [app('my-membership'), 'MyMembership'],
  [app('vaccinelisting'), 'BookedVaccineScreen'],
  [web('HelpChatScreen'), 'MobileHelp'],
  [
    app('phrtestreport?documentId=d2&patientId=p2'),
    'TestReportScreen',
    { documentId: 'd2', allProfileClick: true },
  ],
  [app('consultpackagelist'), 'ConsultPackageList'],
  [app('consultpackage?p7'), 'ConsultPackageList'],
  [
    app('consultpackagepurchased?plan=a+sub=b'),
    'ConsultPackagePostPurchase',
    { planId: 'a', subPlanId: 'a', subscriptionId: 'b' },
  ],
  [app('testlisting?heart'), 'TestListing', { widgetName: 'heart' }],
  [app('orderstest'), 'YourOrdersTest'],
  [app('myorderrating?o1'), 'TestRatingScreen', { orderId: 'o1' }],
  [app('prescription-review'), 'UploadPrescription'],
  [app('mobilehelp'), 'MobileHelp'],
  [app('tests-cart'), 'AddPatients', { movedFrom: 'Deeplink' }],
  [app('testcartpage'), home],
  [app('order-details?o1'), 'TestOrderDetails', { orderId: 'o1', showOrderSummaryTab: true }],
  [app('category-listing?heart'), 'TestWidgetListing', { widgetName: 'heart' }],
  [app('refernearn'), home],
  [app('deal/55'), 'DealPageWebView', { url: shop('deal/55'), dealId: '55' }],
  [shop('deal/56?utm_source=sms'), 'DealPageWebView', { url: shop('deal/56'), dealId: '56' }],
  [web('deal/57'), 'DealPageWebView', { url: shop('deal/57'), dealId: '57' }],
  [app('previous-orders'), 'TestPreviousOrders'],
  [app(`radiology?${site}/scan`), 'WelvioWebView', { covidUrl: `${site}/scan`, source: 'radiology' }],
  [app('buy-again-products'), 'MedicineBuyAgain'],
  [app('returns?r1'), 'ReturnMedicineOrderDetails', { returnRequestId: 'r1' }],
  [app('allspecialities?1'), 'AllSpecialities', { isOnlineConsultMode: true }],
  [
    app('askvelora?symptom=fever'),
    'CommonWebView',
    { url: expect.stringMatching(/\?isMobile=true&symptom=fever$/) },
  ],
  [
    app('askvelorasummary'),
    'CommonWebView',
    { url: expect.stringContaining('symptom-checker-summary'), hideHeader: true },
  ],
  [app('recommended-products'), 'MedicineListing', { title: 'RECOMMENDED PRODUCTS' }],
  [app('helpchatscreen?t1'), 'HelpChatScreen', { ticket: { id: 't1' } }],
  [app('testreport?documentId=d2&patientId=p2'), 'TestReportScreen', { documentId: 'd2' }],
  [app('phrcdlistingscreen'), 'ClinicalDocumentListing', { allProfileClick: false }],
  [app('revamped-upload-prescription'), 'UploadPrescription'],
  [app('chatroomredirect?a1'), 'Consult', { redirectToChatRoom: true, redirectedAptmntId: 'a1' }],
  [
    app('appointmentdetail?a1'),
    'Consult',
    { redirectToApmntDetail: true, redirectAppointmentType: 'ONLINE' },
  ],
  [app('appointmentdetailphysical?a1'), 'Consult', { redirectAppointmentType: 'PHYSICAL' }],
  [app('rebookonlineconsult?a1'), 'Consult', { redirectAppointmentType: 'ONLINE' }],
  [app('rebookphysicalconsult?a1'), 'Consult', { redirectAppointmentType: 'PHYSICAL' }],
  // On the web sites only a slash ends the path word
  [web('orders/123'), 'OrderDetailsScene', { orderAutoId: '123' }],
  [web('orders?123'), 'YourOrdersScene'],
  [web('lab-tests?gclid=1'), 'TESTS'],
  // Campaign pages of our own, and nobody else's
  [voz, 'DealPageWebView', { url: voz }],
  // Malformed ones
  [app(''), home],
  [app('deal?none'), home],
  [shop('deal'), home],
  [web('instructions/?a=b'), home],
  [shop('about-us'), home],
  [app('nowhere?a=b'), home],
  [app('%E0%A4%A'), home],
  [app('webview?param=https://elsewhere.example.com/?utm_token=1'), home],
  [app('webview?param=javascript:alert(1)'), home],
  [app('consultpackagepurchased?plan'), home],
  [web('lab-tests/'), home],
  // Somebody else's records
  [app('phrprescription?mobileNumber=9700000001&documentId=d1'), 'HealthRecordsHome'],
  [app('phrtestreport?documentId=d1&patientId=p9'), 'HealthRecordsHome'],
  [app('phrprescription?uhid=U9&documentId=d1'), 'HealthRecordsHome'],
  [`${attributionLinks}/x1?af_dp=a`, home],
];

// The default {} makes objectContaining accept whatever parameters the screen gets.
test.each(links)('%s leads to %s', async (address, name, params = {}) => {
  router.followLaunch(address);
  // The asynchronous form also lets promises settle between timers, which the storage reads and
  // handlers on the way to the screen need.
  await jest.advanceTimersByTimeAsync(150);
  expect(shown()).toEqual({ name, params: expect.objectContaining(params) });

  // Without this, a followAddress that opened nothing would still pass on the request left by
  // followLaunch.
  requests.length = 0;
  router.followAddress(address);
  await jest.advanceTimersByTimeAsync(150);
  expect(shown()).toEqual({ name, params: expect.objectContaining(params) });
});

// The first row has its brackets escaped and the second has them plain. Both must arrive plain,
// since valuesOf runs decodeURI over the whole text after the word of a test cart link.
test.each([
  ['test-cart-page?patientId=U1&itemIds=%5B%5B101%5D%5D', 'patientId=U1&itemIds=[[101]]'],
  ['testcartpage?itemIds=[[101]]&addressId=7', 'itemIds=[[101]]&addressId=7'],
])('%s is booked over the open page', async (path, link) => {
  router.followAddress(app(path));
  await jest.advanceTimersByTimeAsync(150);
  // The single request names no screen, so the page that is open stays, and the booking travels
  // through bookingLink instead of through parameters.
  expect(requests).toEqual([{ needsTabBar: true }]);
  expect(bookingLink.get()).toBe(link);
});

// For ChatRoom the id ends at the first ampersand, so 'a1&x=1' gives 'a1'. The plus signs of the
// call links stay, because the action receives the joined text as one argument. The mixed case
// shows that these words are matched in any spelling.
test.each([
  ['ChatRoom/a1&x=1', 'openConsultRoom', 'a1'],
  ['DoctorCall?a1+VIDEO', 'answerCall', 'a1+VIDEO'],
  ['doctorcallrejected?a1+p1+d1', 'rejectCall', 'a1+p1+d1'],
] as const)('%s is for the consult room', async (path, action, id) => {
  router.followAddress(app(path));
  await jest.advanceTimersByTimeAsync(150);
  // Each row expects a different action, so a call left over from an earlier row cannot satisfy a
  // later one.
  expect(consultations[action]).toHaveBeenCalledWith(id);
});

test('an address of another site opens nothing by itself', () => {
  // The result false tells the caller that the router has not taken the address.
  expect(router.followLaunch('https://voz.example.com/')).toBe(false);
});

test('tells where the user came from, and keeps secrets to itself', async () => {
  const event = jest.spyOn(firebaseAnalytics, 'event');
  // Holds one piece of each kind: d1 has no equals sign and is no pair, the two campaign values
  // are kept, and utm_token is dropped because its name contains token.
  router.followAddress(app('doctors?d1&utm_source=sms&utm_medium=two%20words&utm_token=secret'));
  await jest.advanceTimersByTimeAsync(150);
  // The stored values are decoded, so 'two%20words' becomes 'two words'. The link has no
  // utm_campaign, and JSON.stringify leaves out the undefined utmCampaign.
  expect(JSON.parse((await storage.get('UTM_PARAMS'))!)).toEqual({
    utmSource: 'sms',
    utmMedium: 'two words',
  });
  // The event carries the values as the link spells them, still escaped, and 'not set' for each
  // field that the link lacks.
  expect(event).toHaveBeenCalledWith('AppOpened', {
    utm_source: 'sms',
    utm_medium: 'two%20words',
    utm_campaign: 'not set',
    utm_term: 'not set',
    utm_content: 'not set',
    referrer: 'not set',
  });

  // A link with nothing after its word stores an empty text, so the campaign of the link before it
  // is not credited to this one.
  router.followAddress(app('myorders'));
  await jest.advanceTimersByTimeAsync(150);
  expect(await storage.get('UTM_PARAMS')).toBeFalsy();
});

// The numbers stand in the query, behind a slash, and in both places on a web address, since each
// form is cut into parts differently.
test.each([
  app('phrprescription?mobileNumber=9800090005&documentId=340000005'),
  app('helpchatscreen/340000005'),
  web('orders/340000005?mobileNumber=9800090005'),
])('%s tells neither crash reports nor analytics whose it is', async (address) => {
  const told = [jest.spyOn(crashReporting, 'log'), jest.spyOn(firebaseAnalytics, 'event')];
  router.followLaunch(address);
  await jest.advanceTimersByTimeAsync(150);
  // Turning the recorded calls into one text finds a number however deep it sits in the arguments.
  const texts = JSON.stringify(told.map(({ mock }) => mock.calls));
  // Proves that something was logged at all; otherwise the next check would also pass on silence.
  expect(texts).toContain('DEEP_LINK_URL');
  expect(texts).not.toMatch(/9800090005|340000005/);
});
