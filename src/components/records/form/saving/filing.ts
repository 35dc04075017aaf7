import { allProfileRecordForSelection } from '@/helpers/records/healthRecords';
import type { Patient } from '@/providers/appCommonValues';
import { ownerOf, type Whose } from '../../whose';
import type { Filing } from '../kinds/kind';
import type { AddRecordParams } from '../params';
import type { Held } from './keeper';

/** Whom the user has picked: one profile, or all of them. */
export type Picked = Patient | 'ALL' | undefined;

/** Whose a record becomes; nobody's, if it is for the family. */
export function newOwnerOf(whose: Whose, { editRecord }: AddRecordParams, picked: Picked) {
  if (picked) return picked === 'ALL' ? undefined : picked;
  return !whose.isAll || editRecord ? ownerOf(whose, { uhid: editRecord }) : undefined;
}

/** Under whom a record is saved, as the back end wants to be told. */
export function filingOf(whose: Whose, params: AddRecordParams, picked: Picked, held: Held) {
  const { family, isAll, mobileNumber } = whose;
  const person = picked === 'ALL' ? undefined : picked;
  const target = allProfileRecordForSelection(
    person?.id,
    picked === 'ALL' ? 'ALL' : person?.firstName,
    params.editRecord,
    family.find(({ uhid }) => uhid === params.editRecord)?.id,
    held.id,
    ownerOf(whose, { uhid: params.editRecord })?.id,
    isAll,
    family[0]?.id,
    held.documentId,
  );
  const isUserNotSelected = Boolean(target?.isUserBool);
  const owner = family.find(({ id }) => id === target?.patientDupId);
  const filing: Filing = {
    id: held.id ?? '',
    documentId: held.documentId ?? '',
    patientId: target?.patientDupId,
    isUserNotSelected,
    newUhid: isAll && picked !== 'ALL' ? (person?.uhid ?? undefined) : '',
    mobileNumber: mobileNumber ?? '',
  };
  const uhid = isUserNotSelected ? null : (!isAll && owner?.primaryUhid) || owner?.uhid;
  return { filing, uhid: held.uhid || uhid || null };
}
