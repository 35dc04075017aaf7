import { readdir, readFile } from 'node:fs/promises';
import { bringJudge, faultsOf, isAboutColours } from './judge.ts';
import { openRoute, signIn, type Journey } from './support.ts';

const appointment = {
  id: 'appointment',
  patientId: 'patient',
  status: 'COMPLETED',
  appointmentDateTime: new Date().toISOString(),
  doctorInfo: { id: 'doctor', displayName: 'Dr. Rahul Sen' },
};

const picture = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7';
const pages = [{ id: '1', fileName: 'page.gif', mimeType: 'image/gif', file_Url: picture }];

/** What a screen needs to have something to show. Every other registered screen opens without parameters. */
const given: Record<string, object> = {
  AppointmentDetails: { data: appointment },
  AppointmentDetailsPhysical: { data: appointment },
  AppointmentDetailsOld: { data: appointment },
  ChatRoom: { data: appointment },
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

/** Tabs that work through the screens side by side. */
const TABS = 4;

/** The route of every screen that a product line registers, so that a new one is judged without being named here. */
async function registered() {
  const table = await readFile('src/common/routes.ts', 'utf8');
  const routes = new Map([...table.matchAll(/^ {2}(\w+): '(.+)'/gm)].map(([, name, route]) => [name, route]));
  const lines = await readdir('src/components');
  const texts = await Promise.all(
    lines.map((line) => readFile(`src/components/${line}/routes.ts`, 'utf8').catch(() => '')),
  );
  const names = texts.flatMap((text) => [...text.matchAll(/AppRoutes\.(\w+)/g)].map(([, name]) => name));
  const found = [...new Set(names.flatMap((name) => routes.get(name) ?? []))];
  if (found.length < 50) throw new Error(`Only ${found.length} screens were found in the lists of routes.`);
  return found;
}

/** Somebody who sees nothing hears what every control does, and is back where they were after a screen. */
const accessible: Journey = async (journey) => {
  const { page, url } = journey;
  const context = page.context();
  await context.grantPermissions(['geolocation', 'camera', 'microphone']);
  await bringJudge(context);
  await page.goto(url);
  await page.getByText('CONTINUE', { exact: true }).waitFor();
  const faults = await faultsOf(page, 'Login');
  await signIn(journey, '9800000081');
  await page.getByText('My Doctors').waitFor();
  faults.push(...(await faultsOf(page, 'Home')));

  const account = page.getByRole('button', { name: 'My account' }).first();
  await account.press('Enter');
  await page.getByText('Manage Family Members').waitFor();
  await page.keyboard.press('Escape');
  await page.waitForFunction(() => document.activeElement?.getAttribute('aria-label') === 'My account');

  const waiting = await registered();
  const workThrough = async () => {
    const tab = await context.newPage();
    await tab.goto(url);
    await tab.getByText('Buy Medicines and Essentials').waitFor();
    for (let route = waiting.pop(); route; route = waiting.pop()) {
      await openRoute(tab, route, given[route]);
      // Colours are judged where a journey waits for all that a page shows: here that depends on the moment.
      faults.push(...(await faultsOf(tab, route)).filter((fault) => !isAboutColours(fault)));
    }
  };
  await Promise.all(Array.from({ length: TABS }, workThrough));
  if (faults.length) throw new Error(`Against the rules:\n${[...new Set(faults)].join('\n')}`);
};

export default accessible;
