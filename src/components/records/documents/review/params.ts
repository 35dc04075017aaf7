import type { DocumentParams, StoredPage } from '../documents';

export type ReviewParams = DocumentParams & {
  /** The files of the document. */
  imageArray?: readonly StoredPage[];
  imageTitle?: string;
  /** The day on which it was added, as it shows. */
  dateFormat?: string;
  /** Stands under the title. */
  selfUpload?: string;
  comingFromListing?: boolean;
  documentType?: string;
  isDigitized?: boolean;
  /** The id of the health record into which the document was digitised. */
  fileTypeId?: string;
  source?: string;
  selectedID?: string;
  /** The hospital ID of the document's owner. */
  currentUHID?: string | null;
  onPressBack?: () => void;
};

export type EditParams = Pick<
  ReviewParams,
  'imageArray' | 'selectedID' | 'documentType' | 'currentUHID' | 'allProfileClick' | 'onPressBack'
>;
