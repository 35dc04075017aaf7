import { HelpOrder, StatusDates } from '@/helpers/help/orders';

type Text = string | null | undefined;
type List<Item> = readonly (Item | null)[] | null | undefined;

type ArticleReference = {
  id?: Text;
  isDynamic?: boolean | null;
  visibleForStatus?: List<string>;
  cta?: { text?: Text; linkWeb?: Text; linkApp?: Text } | null;
  checkIssueNotListedConfig?: boolean | null;
  issueNotListedConfig?: { canRaiseTicket?: boolean | null; title?: Text; subTitle?: Text } | null;
};

/** A line of business or an issue in it, with the issues below. */
export type HelpCategory = {
  level?: number | null;
  codeKey?: Text;
  displayName?: Text;
  metadata?: {
    /** The issue is a wish to return the order. */
    redirectToReturn?: boolean | null;
    /** Offered when no order is chosen. */
    nonOrderQuery?: boolean | null;
    visibleForStatus?: List<string>;
    message?: Text;
    kbs?: List<ArticleReference>;
    /** An enquiry needs a file. */
    isAttachment?: boolean | null;
  } | null;
  children?: List<HelpCategory>;
};

/** A line of business in the older tree. */
export type HelpQuery = { id?: Text; title?: Text };

export type HelpTicket = {
  id?: Text;
  ticketNumber?: Text;
  type?: Text;
  category?: Text;
  subject?: Text;
  status?: Text;
  statusType?: Text;
  createdTime?: Text;
  modifiedTime?: Text;
  closedTime?: Text;
  customerResponseTime?: Text;
  description?: Text;
  /** The ticket was open already; no new one was made. */
  isDuplicate?: boolean | null;
};

/** An order or appointment that help is asked about. `BU` tells which of them it is. */
export type OrderRecord = HelpOrder & {
  id?: string | number | null;
  createdDate?: Text;
  latestOrderStatus?: Text;
  orderTat?: Text;
  quoteDateTime?: Text;
  slotDateTimeInUTC?: Text;
  appointmentDateTime?: Text;
  medicineOrdersStatus?: List<{ statusDate?: Text; orderStatus?: Text; hideStatus?: boolean | null }>;
  /** Each line of business names the owner in its own way. */
  patientId?: Text;
  patient?: { id: string } | null;
  patientObj?: { id?: Text; firstName?: Text; lastName?: Text } | null;
  doctorInfo?: { displayName?: Text; specialty?: { name?: Text } | null } | null;
};

/** Orders with the mark of their line of business. */
export const withLineOfBusiness = <Order extends object>(orders: List<Order>, BU: string) =>
  (orders ?? []).flatMap((order) => (order ? [{ ...order, BU }] : []));

/** Which date of an order matters, by line of business and status. */
export type StatusCategories = {
  pharmacy?: unknown;
  diagnostics?: unknown;
  consult?: unknown;
};

export const rulesFor = (unit: Text, categories: StatusCategories | null | undefined) => {
  const rules =
    unit === 'Medicines'
      ? categories?.pharmacy
      : unit === 'Lab Tests'
        ? categories?.diagnostics
        : categories?.consult;
  return rules as StatusDates | null | undefined;
};

/** What the screens of the help desk hand on to each other. */
export type HelpParams = {
  queries?: List<HelpCategory>;
  buCategories?: List<HelpCategory>;
  queryIdLevel1?: string | null;
  queryName1?: string | null;
  email?: string;
  recentHelpdeskTicket?: HelpTicket | '' | null;
  orderDetail?: OrderRecord;
  sourcePage?: string;
  statusCategoriesData?: StatusCategories | null;
  /** Runs when the order has changed by what the user did about it. */
  refetchOrders?: () => void;
};
