import type { MedicalRecordType } from '@/graphql/enums/patients';

export type RecordType = keyof typeof MedicalRecordType;

/** How `AddRecord` and `AddMultiTestRecord` are opened. */
export type AddRecordParams = {
  recordType?: RecordType;
  /** The record that is edited, as its list read it. */
  selectedRecord?: object | null;
  selectedRecordID?: string | null;
  documentID?: string | null;
  /** The hospital ID of the profile to which the edited record belongs. */
  editRecord?: string | null;
  /** The caller shows the records of the whole family: the user says whose the new one is. */
  allProfileClick?: boolean;
  documentName?: string | null;
  testSequence?: string | null;
  /** Called after a save, before the form closes. */
  onRecordAdded?: () => void;
};
