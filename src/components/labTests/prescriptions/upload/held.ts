import {
  getEPrescriptionsFromAllPrescriptions,
  getPhysicalPrescriptionsFromAllPrescriptions,
} from '@/helpers/labTests/prescriptions';
import type { HeldPrescription, HeldRecord } from '../booking/types';

/** What was chosen among the records takes the place of what was chosen there before. */
export const withRecords = (held: readonly HeldPrescription[], chosen: readonly HeldRecord[]) => [
  ...getPhysicalPrescriptionsFromAllPrescriptions(held),
  ...chosen,
];

export const recordIds = (held: readonly HeldPrescription[]) =>
  getEPrescriptionsFromAllPrescriptions(held).map(({ id }) => id);
