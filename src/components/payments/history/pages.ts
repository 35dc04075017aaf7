/*
 * Fetches order pages from the server and gathers their rows until the caller has enough or the
 * pages run out. pageOf picks the query by line and maps the orders to rows, and pagesFrom calls
 * it one page at a time. A failed query rejects the whole call, and rows gathered up to then are
 * lost.
 */
import type { VeloraClient } from '@/graphql/client/client';
import {
  CONSULT_ORDER_PAYMENT_DETAILS,
  PHARMACY_ORDER_PAYMENT_DETAILS,
} from '@/graphql/documents/payments/history';
import { consultTransactions, medicineTransactions, type Line, type Transaction } from './model';

const PAGE_SIZE = 8;

type Page = { rows: Transaction[]; isLast: boolean };

async function pageOf(client: VeloraClient, line: Line, patientId: string, pageNo: number): Promise<Page> {
  const variables = { patientId, pageNo, pageSize: PAGE_SIZE };
  // Counts orders as sent, not rows after filtering. With a total of 20, page 2 reaches 16 and
  // more follow, while page 3 reaches 24 and is the last. A missing total counts as 0 and ends the
  // paging.
  const isLast = (total: number | null | undefined, orders: readonly unknown[]) =>
    orders.length === 0 || pageNo * PAGE_SIZE >= (total ?? 0);

  if (line === 'pharmacy') {
    const { data } = await client.query({ query: PHARMACY_ORDER_PAYMENT_DETAILS, variables });
    const orders = data.pharmacyOrders?.pharmaOrders ?? [];
    return { rows: medicineTransactions(orders), isLast: isLast(data.pharmacyOrders?.meta?.total, orders) };
  }
  const { data } = await client.query({ query: CONSULT_ORDER_PAYMENT_DETAILS, variables });
  const orders = data.consultOrders?.appointments ?? [];
  return { rows: consultTransactions(orders), isLast: isLast(data.consultOrders?.meta?.total, orders) };
}

/** Asks for pages from one on until there is enough to show: a page may hold nothing that is listed. */
export async function pagesFrom(
  client: VeloraClient,
  line: Line,
  patientId: string,
  first: number,
  isEnough: (rows: Transaction[]) => boolean,
) {
  const rows: Transaction[] = [];
  for (let pageNo = first; ; pageNo++) {
    const page = await pageOf(client, line, patientId, pageNo);
    rows.push(...page.rows);
    if (page.isLast || isEnough(rows)) return { rows, next: page.isLast ? undefined : pageNo + 1 };
  }
}
