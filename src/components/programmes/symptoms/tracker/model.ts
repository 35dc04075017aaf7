import type { SymptomReport } from '@/api/symptoms';
import type { SavedAddress } from '@/components/shared/addresses/savedAddresses';
import { getDefaultAddress } from '@/helpers/labTests/addresses';
import type { Patient } from '@/providers/appCommonValues';

export const SymptomTrackerStage = {
  INTRO: 0,
  PATIENT_SELECTION: 1,
  WEBVIEW_REDIRECTION: 2,
  LOAD_SUMMARY: 3,
} as const;
export type Stage = (typeof SymptomTrackerStage)[keyof typeof SymptomTrackerStage];

export type Finding = { chatId: string; report: SymptomReport };

const OFFERED = 5;

/** Who can be chosen with one tap, the selected patient first. */
export function patientsToOffer(family: readonly Patient[], current?: Patient) {
  if (!current) return [];
  const isSame = ({ id, uhid }: Patient) => id === current.id || (!!uhid && uhid === current.uhid);
  return [current, ...family.filter((one) => !isSame(one))].slice(0, OFFERED);
}

/** Whether the link below the buttons opens the menu of the family, as the greeting above them always does. */
export const hasOthers = (family: readonly Patient[]) => family.length > OFFERED + 1;

/** Where the patient's samples would be collected. One that is not on the map says nothing about the city. */
export function collectionAddress(addresses: readonly SavedAddress[]) {
  const address = getDefaultAddress(addresses) ?? addresses[0];
  return address?.latitude ? address : undefined;
}

/** The id of a conversation that has ended. The page says other things too. */
export function chatIdIn(message: string) {
  try {
    const { chatId } = (JSON.parse(message) ?? {}) as { chatId?: unknown };
    return chatId ? String(chatId) : undefined;
  } catch {
    return undefined;
  }
}
