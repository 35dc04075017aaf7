/*
 * Maps each route of the records section to a function that fetches its page component. Calling
 * such a function imports the page's module, waits for it and picks one named export, so no page
 * module is evaluated just because this map is. The routes are imported as a type only, which lets
 * this module be checked against them while routes.ts imports it at run time, without a cycle. A
 * new route therefore needs an entry in both places.
 */
import { AppRoutes } from '@/common/routes';
import type { Screens } from '@/common/screenEntry';
import type { routes } from './routes';

/**
 * Kept as one constant because two route names lead to the same page, and a change of its path or
 * export then reaches both.
 */
const hub = async () => (await import('./hub/HealthRecordsHome')).HealthRecordsHome;
/**
 * Shared by SelfReportDetailsScreen and TestReportViewScreen, so both resolve to the identical
 * component and differ only in the route name and the params they are opened with.
 */
const report = async () => (await import('./report/TestReport')).TestReport;

/**
 * The annotation ties the keys to those of `routes`. Paths have to remain literal strings, because
 * the bundler finds the modules by reading them from the source.
 */
export const screens: Screens<typeof routes> = {
  [AppRoutes.HealthRecordsHome]: hub,
  // Banners know the page by this name.
  [AppRoutes.HealthRecords]: hub,
  // The export is read after the `await`, so a renamed component shows up as a type error here and
  // not as an undefined page.
  [AppRoutes.AddRecord]: async () => (await import('./form/AddRecord')).AddRecord,
  // Comes from the same module as AddRecord. A module is evaluated once and then reused, so
  // opening both pages does not run it twice.
  [AppRoutes.AddMultiTestRecord]: async () => (await import('./form/AddRecord')).AddMultiTestRecord,
  // Bills, hospitalizations and insurances are three exports of one module; whichever is opened
  // first loads the code for the others.
  [AppRoutes.BillScreen]: async () => (await import('./lists/Records')).BillScreen,
  [AppRoutes.HospitalizationScreen]: async () => (await import('./lists/Records')).HospitalizationScreen,
  [AppRoutes.InsuranceScreen]: async () => (await import('./lists/Records')).InsuranceScreen,
  [AppRoutes.ConsultRxScreen]: async () => (await import('./consults/ConsultRxScreen')).ConsultRxScreen,
  [AppRoutes.ConsultDetails]: async () => (await import('./caseSheet/ConsultDetails')).ConsultDetails,
  [AppRoutes.PrescriptionDetailsComponent]: async () =>
    (await import('./prescription/PrescriptionDetailsComponent')).PrescriptionDetailsComponent,
  [AppRoutes.HealthConditionScreen]: async () =>
    (await import('./conditions/HealthConditionScreen')).HealthConditionScreen,
  [AppRoutes.HealthRecordDetails]: async () =>
    (await import('./record/HealthRecordDetails')).HealthRecordDetails,
  [AppRoutes.TestReportScreen]: async () => (await import('./reportList/TestReportScreen')).TestReportScreen,
  [AppRoutes.SelfReportDetailsScreen]: report,
  [AppRoutes.TestReportViewScreen]: report,
  [AppRoutes.MedicineConsultDetails]: async () =>
    (await import('./pages/medicine/MedicineConsultDetails')).MedicineConsultDetails,
  [AppRoutes.InformativeContent]: async () => (await import('./pages/InformativeContent')).InformativeContent,
  [AppRoutes.ShowWelcomeMessage]: async () =>
    (await import('./documents/welcome/ShowWelcomeMessage')).ShowWelcomeMessage,
  // The one route declared with a bare `takes()`, so it has no params type of its own.
  [AppRoutes.ClinicalDocumentScreen]: async () =>
    (await import('./documents/welcome/ClinicalDocumentScreen')).ClinicalDocumentScreen,
  [AppRoutes.ClinicalDocumentPreview]: async () =>
    (await import('./documents/capture/ClinicalDocumentPreview')).ClinicalDocumentPreview,
  [AppRoutes.ClinicalDocumentListing]: async () =>
    (await import('./documents/list/ClinicalDocumentListing')).ClinicalDocumentListing,
  [AppRoutes.ClinicalDocumentImageReview]: async () =>
    (await import('./documents/review/ClinicalDocumentImageReview')).ClinicalDocumentImageReview,
  [AppRoutes.AddClinicalDocumentDetails]: async () =>
    (await import('./documents/edit/AddClinicalDocumentDetails')).AddClinicalDocumentDetails,
  [AppRoutes.VaccinationScreen]: async () =>
    (await import('./vaccination/list/VaccinationScreen')).VaccinationScreen,
  [AppRoutes.VaccinationDoseScreen]: async () =>
    (await import('./vaccination/VaccinationDoseScreen')).VaccinationDoseScreen,
  [AppRoutes.AddVaccinationRecord]: async () =>
    (await import('./vaccination/form/AddVaccinationRecord')).AddVaccinationRecord,
  [AppRoutes.CowinCertificateOTPScreen]: async () =>
    (await import('./certificate/CowinCertificateOTPScreen')).CowinCertificateOTPScreen,
  [AppRoutes.CowinCertificateGetOTP]: async () =>
    (await import('./certificate/CowinCertificateGetOTP')).CowinCertificateGetOTP,
  [AppRoutes.CowinProfileSelection]: async () =>
    (await import('./certificate/CowinProfileSelection')).CowinProfileSelection,
};
