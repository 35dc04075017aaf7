import { initialSortByDays, type RecordSection } from '@/helpers/records/recordGroups';
import type { ClinicalDocument } from '../documents';
import { typeLabel } from '../types';

/** By what the list can be narrowed: the words that the user reads, and what stands in the documents. */
export const filters = [
  { title: 'Prescription', type: 'Prescription' },
  { title: 'Test Report', type: 'LabTest' },
  { title: 'Hospitalization', type: 'Hospitalization' },
  { title: 'Bills', type: 'Bill' },
  { title: 'Insurance', type: 'Insurance' },
] as const;

/** The documents in one row of the list: two, or one in the last row. */
type Pair = ClinicalDocument[];

function pairsOf(documents: ClinicalDocument[]) {
  const shown = documents.filter(({ fileInfoList }) => fileInfoList?.length);
  return shown.flatMap((_, at): Pair[] => (at % 2 ? [] : [shown.slice(at, at + 2)]));
}

/** All documents by their age or, with a type, only those of this type. */
export function sectionsOf(documents: ClinicalDocument[], type: string): RecordSection<Pair>[] {
  const sections = type
    ? [{ key: typeLabel(type), data: documents.filter(({ fileType }) => fileType === type) }]
    : initialSortByDays('clinicalDocument', documents, []);
  return sections.map(({ key, data }) => ({ key, data: pairsOf(data) }));
}
