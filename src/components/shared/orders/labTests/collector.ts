import { AppRoutes, type RouteName } from '@/common/routes';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import { diagnostics } from '@/config/strings/labTests';
import { dateFormatterDDMM } from '@/helpers/dates';
import { networkRead } from '@/helpers/days';

type Text = string | null | undefined;
type Flag = boolean | null | undefined;

/** Who collects the samples of an order, as the order and the collector query tell it. */
export type Collector = {
  phleboOTP?: Text;
  allowCalling?: Flag;
  allowCallingETAText?: Text;
  isPhleboChanged?: Flag;
  checkinDateTime?: Text;
  isPhleboETAElapsed?: Flag;
  phleboETAElapsedMessage?: Text;
  phleboTrackLink?: Text;
  diagnosticPhlebotomists?: {
    name?: Text;
    mobile?: Text;
    profilePic?: Text;
    vaccinationStatus?: Text;
    rating?: number | null;
  } | null;
};

const LONGEST_NAME_BESIDE = 16;

/** A collector whom patients have rated needs no introduction. */
export function headingOf({ isPhleboChanged, diagnosticPhlebotomists: person }: Collector) {
  if (person?.rating) return undefined;
  return isPhleboChanged ? `New ${diagnostics.agent} Assigned` : `${diagnostics.agent} Details`;
}

/** The one-time code leaves little room beside a name. */
export const isBadgeBelowName = (collector: Collector, isOrderPage: boolean) =>
  Boolean(collector.phleboOTP) &&
  (isOrderPage || (collector.diagnosticPhlebotomists?.name ?? '').length > LONGEST_NAME_BESIDE);

export type CollectorNotice =
  { kind: 'call'; text: string } | { kind: 'arrival'; text: string; trackLink: Text } | undefined;

/** What the list of orders says below the collector: first about calls, then about the arrival. */
export function noticeOf(collector: Collector, status: Text, source: RouteName): CollectorNotice {
  if (source === AppRoutes.TestOrderDetails) return undefined;
  if (status === 'PICKUP_REQUESTED' || status === 'PICKUP_CONFIRMED') {
    const text = collector.allowCalling ? diagnosticsOrders.callPhleboText : collector.allowCallingETAText;
    return text ? { kind: 'call', text } : undefined;
  }
  if (status !== 'PHLEBO_CHECK_IN' || !collector.checkinDateTime) return undefined;
  const time = dateFormatterDDMM(networkRead(collector.checkinDateTime), 'hh:mm A');
  const isLate = collector.isPhleboETAElapsed && collector.phleboETAElapsedMessage;
  return {
    kind: 'arrival',
    text: isLate || `${diagnostics.agent} will arrive by ${time}`,
    trackLink: collector.phleboTrackLink,
  };
}
