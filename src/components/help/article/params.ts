import type { HelpCategory, HelpParams, OrderRecord } from '@/components/shared/help/records';

type Text = string | null | undefined;

/** What the page of an answer is opened with. */
export type ArticleParams = {
  /** The issue that the user has chosen. */
  selectedItem?: HelpCategory;
  queries?: HelpParams['queries'];
  queryIdLevel1?: string;
  queryIdLevel2?: Text;
  queryName1?: string;
  /** The issue above the chosen one. */
  queryName2?: string;
  orderId?: string | number | null;
  orderDetail?: OrderRecord;
  email?: string;
  /** Stands in place of the back end's answer. */
  orderDelayedMessage?: string;
  /** False while there is no reason yet to raise an enquiry. */
  isTatBreached?: boolean;
};
