import type { HelpParams, HelpTicket, OrderRecord } from './records';

type Text = string | null | undefined;

/** Whether the reports of an order are late, and what to tell those who ask before they are. */
export type OrderTat = {
  TATBreached?: boolean | null;
  KB?: { contentType?: Text; content?: Text; categories?: string[] | null } | null;
};

/** What the page of issues is opened with. A second level is the same page with the issue above it. */
export type IssuesParams = Omit<HelpParams, 'orderDetail'> & {
  queryIdLevel2?: string;
  queryIdLevel3?: string;
  queryName2?: string;
  queryName3?: string;
  /** Screens that know of no order may send an empty text. */
  orderDetail?: OrderRecord | '' | null;
  orderId?: string | number | null;
  medicineOrderStatus?: Text;
  /** When the order came to its status. */
  medicineOrderStatusDate?: Text;
  etd?: Text;
  refund?: readonly (HelpRefund | null)[];
  payment?: readonly ({ paymentMode?: Text } | null)[];
  /** Shows the refunds of the order in place of the issues. */
  additionalInfo?: boolean;
  isDiagnostics?: boolean;
  orderTat?: OrderTat;
  latestOpenTicketOrderBased?: HelpTicket | null;
  isOrderRelatedIssue?: boolean;
  isConsult?: boolean;
  isIssueNotRelatedToOrder?: boolean;
};

export type HelpRefund = {
  refundAmount?: number | null;
  mode?: string | null;
  createdDate?: string | null;
  orderId?: string | number | null;
  refundId?: string | null;
  refundStatus?: string | null;
};
