import { AppRoutes } from '@/common/routes';
import { openLinkedRoute, send } from '../openLinkedRoute';
import { DEEPLINK, type Openers } from './opener';

const allProfiles = { apiCall: true, allProfileClick: true, callDataBool: true };

export const recordsOpeners: Openers = {
  HealthRecordsHome: () => send(AppRoutes.HealthRecordsHome, { movedFrom: DEEPLINK }),
  ClinicalDocumentListing: () =>
    send(AppRoutes.ClinicalDocumentListing, {
      allProfileClick: false,
      callDataBool: true,
    }),
  phrprescription: ({ documentId }) =>
    send(AppRoutes.ConsultRxScreen, { ...allProfiles, source: 'prescriptionDeepLink', documentId }),
  phrtestreport: ({ documentId }) =>
    send(AppRoutes.TestReportScreen, { ...allProfiles, source: DEEPLINK, documentId }),
  TestReport: ({ id, movedFrom }) =>
    openLinkedRoute(AppRoutes.HealthRecordDetails, { movedFrom: DEEPLINK, id }, movedFrom),
};
