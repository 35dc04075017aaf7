/*
 * Works out the words on a single card, which depend on the sorting as well as on the report. The
 * source name does double duty: it is shown, and it decides whether the card offers changes.
 */
import { common } from '@/config/strings/common';
import { getPrescriptionDate } from '@/helpers/records/healthRecords';
import { doctorTitled } from '@/helpers/text';
import { rangeIn } from '../report/classifier';
import { isOwn, sourceOf } from '../report/model';
import { FILTER_TYPE, packageOf, type ListedReport, type SingleCard, type Sorting } from './model';

/**
 * Shown for a missing source, and also looked for below: such a report can be changed like the
 * user's own.
 */
const NO_SOURCE = '-';

export const dateText = ({ date }: ListedReport) => (date ? getPrescriptionDate(date) : '');

function titleOf({ entry: { data }, parameter }: SingleCard, sorting?: Sorting) {
  const { reports, documentName, labTestName, healthCheckName } = data;
  // A value's card shows its range and unit, such as "4 - 6 %", not the result.
  if (parameter && !reports) return `${rangeIn(parameter.value.range) || '-'} ${parameter.value.unit ?? ''}`;
  if (sorting === FILTER_TYPE.PACKAGE && !isOwn(data) && packageOf(data)) return packageOf(data);
  const isByBill = !sorting || sorting === FILTER_TYPE.DATE;
  // The first name that is not empty wins; documentName comes last again as the fallback for other
  // sortings.
  return [reports || isByBill ? documentName : '', labTestName, healthCheckName, documentName].find(Boolean);
}

/** What the card of one report or value says, and whether the user may change it. */
export function textsOf(card: SingleCard, sorting?: Sorting) {
  const { data, type } = card.entry;
  const doctor = doctorTitled(data.labTestRefferedBy);
  const sourceName = sourceOf(data) || NO_SOURCE;
  return {
    prescriptionName: titleOf(card, sorting) ?? '',
    doctorName: (card.parameter && data.labTestName) || (doctor && `with ${doctor}`),
    dateText: dateText(data),
    sourceName,
    showUpdateDeleteOption: [common.clicnical_document_text, NO_SOURCE].includes(sourceName),
    // A single value can only be deleted from a report that has a document.
    hideUpdateDeleteOption: type === 'healthCheck' || Boolean(card.parameter && !data.documentId),
  };
}
