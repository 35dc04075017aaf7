import { Refusal } from '@/graphql/client/refusal';
import { handleGraphQlError } from '@/helpers/errorAlert';

/** What was asked for is not there yet. */
export class NotAvailable extends Error {}

/** Says that a report is not there. Where no answer came nobody knows, and the user may try again. */
export function tellReportFailure(error: unknown) {
  const isKnown = error instanceof NotAvailable || error instanceof Refusal;
  handleGraphQlError(error, isKnown ? 'Report is yet not available' : undefined);
}
