import { AppRoutes } from '@/common/routes';
import { screensOf } from '@/common/screenEntry';

export const names = [
  AppRoutes.HealthRecordsHome,
  AppRoutes.HealthRecords,
  AppRoutes.AddRecord,
  AppRoutes.AddMultiTestRecord,
  AppRoutes.BillScreen,
  AppRoutes.HospitalizationScreen,
  AppRoutes.InsuranceScreen,
  AppRoutes.ConsultRxScreen,
  AppRoutes.ConsultDetails,
  AppRoutes.PrescriptionDetailsComponent,
  AppRoutes.HealthConditionScreen,
  AppRoutes.HealthRecordDetails,
  AppRoutes.TestReportScreen,
  AppRoutes.SelfReportDetailsScreen,
  AppRoutes.TestReportViewScreen,
  AppRoutes.MedicineConsultDetails,
  AppRoutes.InformativeContent,
  AppRoutes.ShowWelcomeMessage,
  AppRoutes.ClinicalDocumentScreen,
  AppRoutes.ClinicalDocumentPreview,
  AppRoutes.ClinicalDocumentListing,
  AppRoutes.ClinicalDocumentImageReview,
  AppRoutes.AddClinicalDocumentDetails,
  AppRoutes.VaccinationScreen,
  AppRoutes.VaccinationDoseScreen,
  AppRoutes.AddVaccinationRecord,
  AppRoutes.CowinCertificateOTPScreen,
  AppRoutes.CowinCertificateGetOTP,
  AppRoutes.CowinProfileSelection,
] as const;

export const recordsRoutes = screensOf(names, () => import('./screens'));
