import type { AddRecordParams } from '../../form/params';
import type { VaccinationEntry } from '../vaccinations';

/** How `AddVaccinationRecord` is opened. */
export type AddVaccinationParams = Pick<
  AddRecordParams,
  'selectedRecordID' | 'documentID' | 'editRecord' | 'allProfileClick' | 'onRecordAdded'
> & {
  /** The vaccination that is edited. */
  selectedRecord?: VaccinationEntry;
};
