/*
 * Holds the parameters with which screens can be opened on their own, and works out from the
 * source text which screens there are. The constants at the top are shared pieces that several
 * entries of the table spread or point to, so a change to one reaches each of them. The function
 * at the end does not use the table: it joins the list of route names with the product lines that
 * mention them, and returns plain route strings. It reads the files as text and runs none of them,
 * so it depends on how they are written.
 */
import { readdir, readFile } from 'node:fs/promises';
import { doctors } from '../backend/src/consultations/doctors.ts';

/**
 * Taken from the back end's own list, so the id is one that it knows. An empty list would throw
 * here, as soon as the module is loaded.
 */
const doctorId = doctors[0]!.id;
/**
 * Read once at loading, so the appointment, the checkout and its selected slot all name the same
 * moment.
 */
const time = new Date().toISOString();

/**
 * Its id and patientId return as plain strings in other entries, such as the orderDetails of
 * ConsultPaymentStatus; change them together.
 */
const appointment = {
  id: 'appointment',
  patientId: 'patient',
  status: 'COMPLETED',
  appointmentDateTime: time,
  doctorInfo: { id: doctorId, displayName: 'Dr. Rahul Sen' },
};

/**
 * The image is contained in the address itself, so showing it needs no request.
 */
const picture = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7';
const pages = [{ id: '1', fileName: 'page.gif', mimeType: 'image/gif', file_Url: picture }];

/**
 * Both checkout entries spread this and add only selectedTab, whose value has to repeat one of the
 * titles in tabs letter for letter.
 */
const checkout = {
  doctor: { id: doctorId, displayName: 'Dr. Rahul Sen', doctorPricing: [], doctorHospital: [] },
  tabs: [{ title: 'Consult Online' }, { title: 'Meet In Person' }],
  price: 499,
  appointmentInput: { doctorId, patientId: '', appointmentDateTime: time, appointmentType: 'ONLINE' },
  selectedTimeSlot: time,
};
/**
 * Some entries spread this and add a status, while PaymentMethods, PaymentPending and
 * PaymentFailed hold this very object. Code that altered it for one of them would alter it for the
 * others.
 */
const payment = {
  paymentId: 'payment',
  amount: 499,
  businessLine: 'consult',
  orderDetails: { orderId: 'appointment', displayId: 7, orders: [] },
};
/**
 * ReturnMedicineOrder takes only the orderId from here, twice, and ReviewReturnOrder spreads the
 * whole, so both speak of the same order.
 */
const returned = { orderId: 720000033, selectedOrders: [], billUrl: null };

/** What a screen needs to have something to show. Every other registered screen opens without parameters. */
export const given: Record<string, object> = {
  AppointmentDetails: { data: appointment },
  AppointmentDetailsPhysical: { data: appointment },
  AppointmentDetailsOld: { data: appointment },
  ChatRoom: { data: appointment },
  PaymentCheckout: { ...checkout, selectedTab: 'Consult Online' },
  PaymentCheckoutPhysical: { ...checkout, selectedTab: 'Meet In Person' },
  AppointmentOnlineDetails: { data: appointment },
  DoctorDetails: { doctorId },
  AssociateDoctorDetails: { doctorId },
  ConsultPaymentStatus: {
    orderDetails: {
      orderId: 'appointment',
      patientId: 'patient',
      price: 499,
      doctorID: doctorId,
      doctor: checkout.doctor,
    },
  },
  PaymentStatusConsult: { ...payment, paymentStatus: 'success' },
  ConsultPaymentScreen: {
    item: { ...appointment, PaymentOrders: { paymentStatus: 'TXN_SUCCESS', amountPaid: 499 } },
  },
  ConsultPackageDetail: { planId: 'family-doctor' },
  PackageCheckout: {
    packageDetailData: { Plandata: [{ PlanName: '4 consultations', PlanFinalPrice: 999 }] },
    selectedPlanIndex: 0,
  },
  ConsultPackagePostPurchase: { subPlanId: 'family-doctor-single' },
  ConsultPackageCancellation: { subscriptionId: 'subscription' },
  PackagePaymentStatus: { paymentId: 'payment' },
  ChooseDoctor: { data: { transferDateTime: new Date().toISOString() }, patientId: 'patient' },
  ConfirmPackageConsult: { specialityName: 'General Physician', subscriptionDetails: {} },
  PaymentStatusDiag: { ...payment, paymentStatus: 'success' },
  PaymentMethods: payment,
  PaymentPending: payment,
  PaymentFailed: payment,
  OtherBanks: {
    ...payment,
    banks: [{ payment_method_code: 'NB_VARA', payment_method_name: 'Vara Bank' }],
    burnHc: 0,
    healthCredits: 0,
  },
  ReturnMedicineOrder: {
    orderId: returned.orderId,
    returnOrderItemDetails: { orderAutoId: returned.orderId },
  },
  ReviewReturnOrder: { ...returned, refundType: 'PREPAID', codType: null, refundAccountId: null },
  PaymentStatusScreen: {
    item: { PaymentOrdersPharma: { paymentStatus: 'TXN_SUCCESS', amountPaid: 215 } },
  },
  MembershipDetails: { membershipType: 'ORVANA PLAN' },
  CommonWebView: { url: '/site/faq' },
  ProductDetailPage: { sku: 'velora-ibuprofen-200-mg-tablet-15-s' },
  BrandPages: {
    brandData: [{ brandMenuList: [{ MenuName: 'Vitamins', MenuRedirectionUrl: 'search#vitamin' }] }],
    categoryName: 'velora-life',
  },
  TestListing: { movedFrom: 'deeplink', widgetName: 'home-recommended-for-you' },
  TestWidgetListing: { movedFrom: 'deeplink', widgetName: 'tests-by-health-concern' },
  OrderModifiedScreen: { orderDetails: { orderAutoId: 1 } },
  TestDetails: { itemId: 201, comingFrom: 'SearchTestScene' },
  RefundOrderDetails: {
    orderDetails: {
      displayId: 1,
      diagnosticOrderLineItems: [{ refundEligibleItems: [{ itemName: 'Urine', effectiveAmountPaid: 153 }] }],
    },
  },
  AddRecord: { recordType: 'MEDICALCONDITION', allProfileClick: true },
  AddMultiTestRecord: { recordType: 'TEST_REPORT' },
  VaccinationDoseScreen: {
    data: { type: 'immunization', data: { batchno: '1', vaccineName: 'Covaxin', source: 'hubself' } },
  },
  CowinProfileSelection: {
    beneficiaryIDData: [{ beneficiary_reference_id: '7041', name: 'Asha', vaccination_status: 'Vaccinated' }],
  },
  PrescriptionCamera: { responseData: [{ title: 'Photo', fileType: 'jpg', base64: 'R0lGODlhAQABAAAAACw=' }] },
  PrescriptionCheckout: {
    uploadedPrescriptions: [{ title: 'Photo', fileType: 'jpg', base64: 'R0lGODlhAQABAAAAACw=' }],
  },
  InformativeContent: {
    title: 'Haemoglobin',
    relatedFAQ: [{ faqQuestion: 'What does it do?', faqAnswer: 'It carries oxygen.' }],
  },
  HealthRecordDetails: {
    data: {
      labTestName: 'Blood sugar',
      labTestResults: [{ parameterName: 'Glucose', result: '91', unit: 'mg/dL', range: '70 - 100' }],
      testResultFiles: pages,
    },
  },
  PrescriptionDetailsComponent: {
    data: {
      mainContent: { doctorName: 'Dr. Rahul Sen', source: 'Online consultation', date: '2024-03-05' },
      details: {
        isDetailedFinding: true,
        symptoms: [{ title: 'Fever', duration: '3 days' }],
        medicinePrescription: [{ id: 'velora-ibuprofen-200-mg-tablet-15-s', medicineName: 'Ibuprofen' }],
        diagnosticPrescription: [{ itemname: 'Complete Blood Count (CBC)' }],
        documents: { patientUploaded: [picture] },
      },
    },
  },
  SelfReportDetailsScreen: {
    data: {
      labTestName: 'Blood sugar',
      labTestResults: [{ parameterName: 'Glucose', result: '91', range: '70 - 100', loincCode: '2345-7' }],
      testResultFiles: pages,
    },
  },
  TestReportViewScreen: {
    data: {
      reports: [
        { labTestName: 'Blood sugar', labTestResults: [{ parameterName: 'Glucose', result: '91' }] },
        {
          labTestName: 'HbA1c',
          labTestResults: [{ parameterName: 'HbA1c', result: '6.1', outOfRange: true }],
        },
      ],
      additionalNotes: 'Fasting',
      testResultFiles: pages,
    },
  },
  MedicineConsultDetails: { data: 'Vitamin C', medicineDate: '2024-03-05' },
  AddClinicalDocumentDetails: { documentType: 'LabTest', imageArray: pages },
  ClinicalDocumentImageReview: {
    comingFromListing: true,
    isDigitized: true,
    imageTitle: 'Report',
    selfUpload: 'Clinical Document',
    imageArray: pages,
  },
  SymptomSelection: { chatId: 'chat', defaultSymptoms: [{ id: '1', name: 'Fever' }] },
  NeedHelpQueryDetails: { queryIdLevel1: 'health_records' },
  NeedHelpContentView: {
    queryName1: 'Medicines',
    selectedItem: { codeKey: 'how_to_order_with_prescription', displayName: 'How do I order?' },
  },
  SummaryScreen: {
    responseResult: { id: 'reading', status: true, rangeType: 'OUT_OF_RANGE', deviationType: 'LOW' },
    inputPayload: { bloodGlucose: 45, readingType: 'POST_MEAL', mealType: 'LUNCH' },
  },
  HelpChatScreen: {
    ticket: { ticketNumber: '1', category: 'My report is delayed', statusType: 'Awaiting Customer Reply' },
  },
  ImageSliderScreen: { images: ['/favicon.ico', '/favicon.ico'], heading: 'Image' },
};

/** The route of every screen that a product line registers, so that a new one is judged without being named here. */
export async function registered() {
  // The paths are relative to the working directory, so this must run from the folder that holds
  // src. If the table cannot be read, the function fails at once, unlike with the lists below.
  const table = await readFile('src/common/routes.ts', 'utf8');
  // Only lines indented by exactly two spaces, with the value in single quotes on the same line,
  // are matched. A line such as ChatRoom: 'Chat', so indented, becomes the pair ChatRoom and Chat;
  // one in double quotes would be passed over silently. The m flag lets ^ match at each line, and
  // matchAll throws without the g flag.
  const routes = new Map([...table.matchAll(/^ {2}(\w+): '(.+)'/gm)].map(([, name, route]) => [name, route]));
  // This lists plain files as well as folders. Neither a file nor a folder without routes.ts stops
  // the search, because a failed read counts as an empty text.
  const lines = await readdir('src/components');
  const texts = await Promise.all(
    lines.map((line) => readFile(`src/components/${line}/routes.ts`, 'utf8').catch(() => '')),
  );
  // Any mention counts, even one in a comment, and a name used in several places comes several
  // times.
  const names = texts.flatMap((text) => [...text.matchAll(/AppRoutes\.(\w+)/g)].map(([, name]) => name));
  // A name that is missing from the table adds nothing, and the set keeps each route once, in
  // order of first mention. If A and B both lead to x and C is unknown, the names A, B, A, C give
  // just x.
  const found = [...new Set(names.flatMap((name) => routes.get(name) ?? []))];
  // The patterns do not fail when the way the files are written changes; they merely find less.
  // Without this limit a caller that goes through the result could pass having opened hardly
  // anything. With 49 routes it throws, with 50 it goes on.
  if (found.length < 50) throw new Error(`Only ${found.length} screens were found in the lists of routes.`);
  return found;
}
