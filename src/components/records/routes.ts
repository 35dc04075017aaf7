/*
 * Records which params each health-records route accepts and offers the routes to the rest of the
 * app. The keys come from AppRoutes, and each value carries only a type, given to `takes`. That
 * one object feeds two consumers: its type extends the app-wide RouteParams, and the object goes
 * to `screensOf` together with a function that imports the screens. The param types are imported
 * with `import type`, which leaves nothing at run time, so reading this module does not load the
 * pages they come from.
 */
import { AppRoutes } from '@/common/routes';
import { screensOf, takes, type Declared } from '@/common/screenEntry';
import type { ConsultDetailsParams } from './caseSheet/model';
import type { CodeParams, SelectionParams } from './certificate/registry';
import type { HealthConditionParams } from './conditions/useConditions';
import type { ConsultRxParams } from './consults/useConsults';
import type { DocumentParams } from './documents/documents';
import type { EditParams, ReviewParams } from './documents/review/params';
import type { ListingParams } from './documents/navigation';
import type { WelcomeParams } from './documents/welcome/ShowWelcomeMessage';
import type { AddRecordParams } from './form/params';
import type { HubParams } from './hub/useVisits';
import type { RecordListParams } from './lists/useRecords';
import type { InformativeContentParams } from './pages/InformativeContent';
import type { MedicineConsultParams } from './pages/medicine/model';
import type { PrescriptionParams } from './prescription/model';
import type { HealthRecordParams } from './record/useHealthRecord';
import type { TestReportParams } from './report/useTestReport';
import type { TestReportListParams } from './reportList/useTestReports';
import type { AddVaccinationParams } from './vaccination/form/params';
import type { VaccinationParams } from './vaccination/list/useVaccinations';
import type { VaccinationDoseParams } from './vaccination/VaccinationDoseScreen';

/**
 * Left without a type annotation on purpose of inference: `typeof routes` then keeps the params of
 * each key apart, which a broad record type would blur. The `| undefined` lets a page be opened
 * with no params at all, as VaccinationDoseScreen does with CowinCertificateOTPScreen, so a page
 * has to read them with `params?.`. Routes that share a component, such as the two for TestReport,
 * must keep the same param type.
 */
export const routes = {
  [AppRoutes.HealthRecordsHome]: takes<HubParams | undefined>(),
  [AppRoutes.HealthRecords]: takes<HubParams | undefined>(),
  [AppRoutes.AddRecord]: takes<AddRecordParams | undefined>(),
  [AppRoutes.AddMultiTestRecord]: takes<AddRecordParams | undefined>(),
  [AppRoutes.BillScreen]: takes<RecordListParams | undefined>(),
  [AppRoutes.HospitalizationScreen]: takes<RecordListParams | undefined>(),
  [AppRoutes.InsuranceScreen]: takes<RecordListParams | undefined>(),
  [AppRoutes.ConsultRxScreen]: takes<ConsultRxParams | undefined>(),
  [AppRoutes.ConsultDetails]: takes<ConsultDetailsParams | undefined>(),
  [AppRoutes.PrescriptionDetailsComponent]: takes<PrescriptionParams | undefined>(),
  [AppRoutes.HealthConditionScreen]: takes<HealthConditionParams | undefined>(),
  [AppRoutes.HealthRecordDetails]: takes<HealthRecordParams | undefined>(),
  [AppRoutes.TestReportScreen]: takes<TestReportListParams | undefined>(),
  [AppRoutes.SelfReportDetailsScreen]: takes<TestReportParams | undefined>(),
  [AppRoutes.TestReportViewScreen]: takes<TestReportParams | undefined>(),
  [AppRoutes.MedicineConsultDetails]: takes<MedicineConsultParams | undefined>(),
  [AppRoutes.InformativeContent]: takes<InformativeContentParams | undefined>(),
  [AppRoutes.ShowWelcomeMessage]: takes<WelcomeParams | undefined>(),
  [AppRoutes.ClinicalDocumentScreen]: takes(),
  [AppRoutes.ClinicalDocumentPreview]: takes<DocumentParams | undefined>(),
  [AppRoutes.ClinicalDocumentListing]: takes<ListingParams | undefined>(),
  [AppRoutes.ClinicalDocumentImageReview]: takes<ReviewParams | undefined>(),
  [AppRoutes.AddClinicalDocumentDetails]: takes<EditParams | undefined>(),
  [AppRoutes.VaccinationScreen]: takes<VaccinationParams | undefined>(),
  [AppRoutes.VaccinationDoseScreen]: takes<VaccinationDoseParams | undefined>(),
  [AppRoutes.AddVaccinationRecord]: takes<AddVaccinationParams | undefined>(),
  [AppRoutes.CowinCertificateOTPScreen]: takes<Pick<CodeParams, 'onPressBack'> | undefined>(),
  [AppRoutes.CowinCertificateGetOTP]: takes<CodeParams | undefined>(),
  [AppRoutes.CowinProfileSelection]: takes<SelectionParams | undefined>(),
};

/**
 * This merges into the existing module instead of declaring a new one because the file itself has
 * imports and exports.
 */
declare module '@/common/navigation' {
  // The body stays empty since the members arrive through `extends`; a route added above is
  // thereby known to the navigation types without a second entry.
  interface RouteParams extends Declared<typeof routes> {}
}

/**
 * The import stands inside a function, so the screens module is evaluated only once that function
 * is called, not when the routes are read.
 */
export const recordsRoutes = screensOf(routes, () => import('./screens'));
