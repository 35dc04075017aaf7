/**
 * Maps the first words of a link's path to the route names that the rest of the link code works
 * with. A row is picked by its words, and its fields then offer different routes for a bare word,
 * a word with an identifier and a word with more path after it. The resulting names must match the
 * keys in `routeDeepLink` or `pushTheView` exactly, as both look them up in maps. Rows may share a
 * word: "orders" stands in the `MyOrders` row and again in the `MyTestOrders` row, and the upper
 * one wins.
 */
type Named = 'mobileNumber' | 'documentId' | 'patientId' | 'patientUhid' | 'carePersonaId' | 'allProfile';

/**
 * Every row sets at least one of `route`, `withId` and `routeOfPage`. Because parts of words match
 * too, a short word has to stand above the longer ones that contain it: "medicine" comes before
 * "medicinedetail", and "test" before "testdetails" and "testscart". Moving such a row down would
 * let the longer word's row take its links. Spellings that differ only in capitals are listed side
 * by side, as in "carepersona,carePersona".
 */
export type PathRow = {
  /** The path words of the row, separated by commas. A part of a word finds the row as well. */
  words: string;
  /**
   * The route of the bare path word. "chatroom" and "doctorcall" leave it out, as their handlers
   * need the id of a consultation. "finddoctors" has only `withId`; should its identifier turn out
   * empty, `pushTheView` opens the doctor search. Where both are given they differ in scope:
   * "order" alone means `MyOrders`, and with an identifier `Order`.
   */
  route?: string;
  /** The route of a link with an identifier. */
  withId?: string;
  /** The route of a link with more after its path word; `webRouteOfPage` is the one for links to the web sites. */
  routeOfPage?: string;
  /**
   * Set for medicines and tests, where a web address goes on with the name of one product or test.
   * Such a link then means `MedicineDetail` or `TestDetails` and not the section's start page.
   */
  webRouteOfPage?: string;
  /** The values of the link that the route takes besides the identifier. */
  carries?: (Named | 'urlParams' | 'mediaSource')[];
  /**
   * Set on the row of the two cart redirections, whose route `ServerCart` has a handler of its own
   * in `routeDeepLink`. The opener of that route looks for the same name in the link's `params`,
   * and hands them to the home screen only if it is set there.
   */
  isServerCart?: boolean;
  /**
   * Set on the "webview" row alone, whose identifier is a whole web address and so contains
   * slashes and perhaps a query of its own. `routeDeepLink` passes an identifier with "://"
   * straight on, without a handler.
   */
  isWebPage?: boolean;
};

/** The routes that path words lead to. The first row that fits a word decides, so the order matters. */
export const pathNameMapping: PathRow[] = [
  { words: 'completeregistration', route: 'completeregistration' },
  { words: 'appointments,consult,consults', route: 'Consult', carries: [] },
  { words: 'cartredirectiondiagnostic,cartredirectionpharmacy', route: 'ServerCart', isServerCart: true },
  { words: 'otc,medicine', route: 'Medicine', webRouteOfPage: 'MedicineDetail' },
  { words: 'uploadprescription', route: 'UploadPrescription', carries: [] },
  { words: 'medicinerecommendedsection,MedicineRecommendedSection', route: 'MedicineRecommendedSection' },
  { words: 'test,tests,lab-tests', route: 'Test', webRouteOfPage: 'TestDetails' },
  { words: 'specialties,speciality', route: 'DoctorSearch', withId: 'Speciality', carries: ['urlParams'] },
  { words: 'doctors,doctor', route: 'DoctorSearch', withId: 'Doctor', carries: ['mediaSource'] },
  { words: 'doctorsearch', route: 'DoctorSearch', carries: [] },
  { words: 'search-medicines', route: 'MedicineSearchText', carries: [] },
  {
    words: 'shop-by-health-conditions,explore-popular-products',
    route: 'Medicine',
    withId: 'MedicineCategory',
  },
  { words: 'shop-by-category,shop-by-brand', route: 'Medicine', withId: 'BrandPages' },
  { words: 'medicinesearch', route: 'MedicineSearch', carries: [] },
  { words: 'medicinedetail', route: 'MedicineDetail', carries: [] },
  { words: 'medicines-cart,medicinecart', route: 'MedicineCart', carries: [] },
  { words: 'chatroom', routeOfPage: 'ChatRoom' },
  { words: 'doctorcall', routeOfPage: 'DoctorCall' },
  { words: 'doctorcallrejected', route: 'DoctorCallRejected', carries: [] },
  { words: 'order,orders', route: 'MyOrders', withId: 'Order' },
  { words: 'myorders', route: 'MyOrders' },
  { words: 'webview', route: 'webview', isWebPage: true },
  { words: 'finddoctors', withId: 'FindDoctors' },
  {
    words: 'phrhomedeeplink,healthrecordshome,healthrecordhome',
    route: 'HealthRecordsHome',
    carries: ['mobileNumber', 'documentId', 'allProfile', 'patientUhid'],
  },
  {
    words: 'phrprescription',
    route: 'phrprescription',
    carries: ['mobileNumber', 'documentId', 'allProfile', 'patientUhid'],
  },
  { words: 'manageprofile', route: 'ManageProfile' },
  { words: 'oneveloramembership', route: 'OneVeloraMembership' },
  { words: 'testdetails', route: 'TestDetails', carries: [] },
  { words: 'consultdetails', route: 'ConsultDetails', carries: [] },
  { words: 'orvana-membership,orvanamembershipdetails,orvana', route: 'OrvanaMembershipDetails' },
  { words: 'my-membership', route: 'MyMembership' },
  { words: 'corporatemembership', route: 'corporatemembership' },
  { words: 'vaccinelisting', route: 'vaccinelisting' },
  { words: 'carepersona,carePersona', route: 'carepersona', carries: ['mobileNumber', 'carePersonaId'] },
  {
    words: 'phrtestreport',
    route: 'phrtestreport',
    carries: ['mobileNumber', 'documentId', 'patientId', 'allProfile'],
  },
  {
    words: 'HealthRecordsHome',
    route: 'phrprescription',
    carries: ['mobileNumber', 'documentId', 'allProfile', 'patientUhid'],
  },
  { words: 'consultpackagelist', route: 'consultpackagelist' },
  { words: 'consultpackage', route: 'consultpackage', carries: [] },
  { words: 'consultpackagepurchased', route: 'consultpackagepurchased', carries: [] },
  { words: 'lab-tests-category,testlisting,test-listing', route: 'TestListing', carries: [] },
  { words: 'testreport', route: 'TestReport', carries: [] },
  { words: 'orderstest,mytestorders,orders', route: 'MyTestOrders' },
  { words: 'myorderrating', route: 'MyOrderRating', carries: [] },
  { words: 'prescription-review', route: 'UploadPrescription' },
  { words: 'welvio', route: 'welvio', routeOfPage: 'welvio' },
  { words: 'mobilehelp', route: 'mobilehelp' },
  { words: 'tests-cart,testscart', route: 'TestsCart', carries: [] },
  {
    words: 'testordersummary,test-order-summary,orderdetails,order-details',
    route: 'TestOrderSummary',
    carries: [],
  },
  { words: 'category-listing', route: 'TestWidgetListing', carries: [] },
  { words: 'payment', route: 'PaymentMethods', carries: [] },
  { words: 'refernearn', route: 'ShareReferLink' },
  { words: 'deal', route: 'DealPageWebView', carries: [] },
  { words: 'testpreviousorder,previous-orders', route: 'TestPreviousOrder' },
  { words: 'radiology', route: 'Radiology', carries: [] },
  {
    words: 'MedicineBuyAgain,medicinebuyagain,medicine-buy-again,buy-again-products',
    route: 'MedicineBuyAgain',
  },
  { words: 'test-cart-page,testcartpage', route: 'TestCartPage', carries: [] },
  { words: 'return,returns', route: 'MyOrders', withId: 'ReturnMedicineOrderDetails' },
  { words: 'allspecialities,allSpecialities', route: 'AllSpecialities', carries: [] },
  { words: 'askvelora,AskVelora,askVelora', route: 'AskVelora', carries: [] },
  { words: 'askvelorasummary,AskVeloraSummary,askVeloraSummary', route: 'AskVeloraSummary', carries: [] },
  { words: 'recommended-products', route: 'RecommendedProducts' },
  { words: 'HelpChatScreen,helpchatscreen', route: 'HelpChatScreen', carries: [] },
  { words: 'phrcdlistingscreen', route: 'ClinicalDocumentListing', carries: [] },
  { words: 'revamped-upload-prescription', route: 'UploadPrescription' },
  { words: 'chatroomredirect', route: 'chatroomredirect', carries: [] },
  { words: 'appointmentdetail', route: 'appointmentdetail', carries: [] },
  { words: 'appointmentdetailphysical', route: 'appointmentdetailphysical', carries: [] },
  { words: 'rebookonlineconsult', route: 'rebookonlineconsult', carries: [] },
  { words: 'rebookphysicalconsult', route: 'rebookphysicalconsult', carries: [] },
];
