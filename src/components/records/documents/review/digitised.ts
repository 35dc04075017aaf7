import { AppRoutes } from '@/common/routes';
import type { VeloraClient } from '@/graphql/client/client';
import { bill, hospitalization, insurance, prescription } from '../../form/kinds/documents';
import { whomToAskFor, type Whose } from '../../whose';
import { askForDocuments } from '../documents';
import type { ReviewParams } from './params';

/** Where a document stands once it was digitised, by its type. All others become test reports. */
const places = new Map([
  ['Prescription', { kind: prescription, route: AppRoutes.PrescriptionDetailsComponent, flag: {} }],
  ['Bill', { kind: bill, route: AppRoutes.HealthRecordDetails, flag: { medicalBill: true } }],
  [
    'Hospitalization',
    { kind: hospitalization, route: AppRoutes.HealthRecordDetails, flag: { hospitalization: true } },
  ],
  ['Insurance', { kind: insurance, route: AppRoutes.HealthRecordDetails, flag: { medicalInsurance: true } }],
]);

const isOwnReport = (documentType: string, source = '') =>
  documentType.toLowerCase() === 'labtest' && ['hubself', 'self'].includes(source.toLowerCase());

/** The screen that shows what a document has become. */
export async function digitisedScreen(client: VeloraClient, whose: Whose, document: ReviewParams) {
  const { selectedID, source, allProfileClick = false } = document;
  // A document that was given another type since its list was loaded has become another record.
  const current = (await askForDocuments(client, whose)).find(({ id }) => id === selectedID);
  const documentType = current?.fileType ?? document.documentType ?? '';
  const fileTypeId = current?.fileTypeId ?? document.fileTypeId;
  const place = places.get(documentType);
  const records = (await place?.kind.ask(client, whomToAskFor(whose))) ?? [];
  const data = records.find((record) => place?.kind.identify(record).documentId === fileTypeId);
  if (place && data) return [place.route, { data, allProfileClick, ...place.flag }] as const;
  return [
    isOwnReport(documentType, source) ? AppRoutes.SelfReportDetailsScreen : AppRoutes.TestReportViewScreen,
    { healthrecordId: fileTypeId, healthRecordType: 'TEST_REPORT', allProfileClick, labResults: true },
  ] as const;
}
