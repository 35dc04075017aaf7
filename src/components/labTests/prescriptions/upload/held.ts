import { isFile, isRecord, type HeldPrescription, type HeldRecord } from '../booking/types';

/** What was chosen among the records takes the place of what was chosen there before. */
export const withRecords = (held: readonly HeldPrescription[], chosen: readonly HeldRecord[]) => [
  ...held.filter(isFile),
  ...chosen,
];

export const recordIds = (held: readonly HeldPrescription[]) => held.filter(isRecord).map(({ id }) => id);
