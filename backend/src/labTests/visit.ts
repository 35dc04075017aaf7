/*
 * Decides what a patient may learn about the collector's visit, and when. Small checks on the
 * order's status and the clock feed visitRecord, whose result visitDetails and liveVisit reshape
 * for their own readers. Answers are worked out at each call, so the same order tells more as the
 * visit comes nearer. The state kept here is the pair of maps behind the tracking pages:
 * visitRecord fills them when it hands out a link, and the route reads them.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { portraitOf } from '../consultations/portraits.ts';
import { HOUR, MINUTE, timeText } from '../core/dates.ts';
import { standIn } from './collectors.ts';
import { hasBeen, isOver, statusOf, type Order } from './orders.ts';

/** How long before the visit the patient is told who comes, and may call. */
const NAMED = 2 * HOUR;
/**
 * For a visit at 09:00 the collector is named from 07:00 and can be called from 08:00.
 */
const CALLABLE = HOUR;

const isOnTheWay = (order: Order) => statusOf(order) === 'PHLEBO_CHECK_IN';
/**
 * An order whose lines are all gone expects nobody, unless the collector has already set out.
 */
const isExpected = (order: Order) =>
  isOnTheWay(order) || (statusOf(order) === 'PICKUP_REQUESTED' && order.lines.length > 0);
/**
 * After the samples are taken the name stays visible, whereas mayCall ends with the visit.
 */
const isNamed = (order: Order) =>
  hasBeen(order, 'PHLEBO_COMPLETED') || (isExpected(order) && Date.now() >= order.at - NAMED);
export const mayCall = (order: Order) => isExpected(order) && Date.now() >= order.at - CALLABLE;

/** The pages that show where a collector is, for whoever was told the address. */
const pages = new Map<string, Order>();
const pageNames = new WeakMap<Order, string>();

/**
 * The first call draws a random name and later calls reuse it, so a link already given out keeps
 * working. Both maps live in memory: after a restart old links are not found.
 */
function trackAddress(origin: string, order: Order) {
  const name = pageNames.get(order) ?? randomUUID();
  pageNames.set(order, name);
  pages.set(name, order);
  return `${origin}/visits/${name}`;
}

export function visitRoute(app: Hono) {
  app.get('/visits/:name', (c) => {
    // The page holds the order itself, not a copy of its state, so its text follows the status
    // after the link was sent.
    const order = pages.get(c.req.param('name'));
    if (!order) return c.notFound();
    const text = isOnTheWay(order)
      ? `${order.collector.name} is on the way and will reach you by ${timeText(order.at)}.`
      : 'This visit is over.';
    return c.html(
      `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width"><title>Your Velora Agent</title><body style="font:18px system-ui;margin:2em"><h1>Your Velora Agent</h1><p>${text}</p></body></html>`,
    );
  });
}

/**
 * The portrait is taken out and replaced by a picture address. The collector's other fields pass
 * through, so a field added there appears in the answer too.
 */
const person = (origin: string, { collector: { portrait, ...collector } }: Order) => ({
  ...collector,
  profilePic: portrait ? portraitOf(origin, portrait) : '',
});

/** The visit as an order tells it; the code is for the collector's eyes. */
export function visitRecord(origin: string, order: Order) {
  if (!isExpected(order) && !hasBeen(order, 'PHLEBO_COMPLETED')) return null;
  // Only a collector who has set out can be late; a visit that nobody has started is not reported
  // as such.
  const isLate = isOnTheWay(order) && Date.now() > order.at;
  return {
    diagnosticOrdersId: order.id,
    showPhleboDetails: isNamed(order),
    isPhleboChanged: order.collector === standIn,
    phleboDetailsETAText: isNamed(order)
      ? ''
      : `You will see who comes from ${timeText(order.at - NAMED)} on the day of the visit`,
    phleboRating: order.collectorRating,
    phleboOTP: isExpected(order) ? order.code : '',
    checkinDateTime: new Date(order.at).toISOString(),
    // The stand-in's phone does not tell where they are.
    phleboTrackLink: isOnTheWay(order) && order.collector !== standIn ? trackAddress(origin, order) : '',
    isPhleboETAElapsed: isLate,
    phleboETAElapsedMessage: isLate ? 'Velora Agent is a little late and will be with you soon' : '',
    diagnosticPhlebotomists: isNamed(order) ? person(origin, order) : null,
  };
}

/** The visit in an older form, which some screens still read. */
export function visitDetails(origin: string, order: Order) {
  const visit = visitRecord(origin, order);
  return (
    visit && {
      PhelboOTP: visit.phleboOTP,
      PhelbotomistName: visit.diagnosticPhlebotomists?.name,
      PhelbotomistMobile: visit.diagnosticPhlebotomists?.mobile,
      PhelbotomistTrackLink: visit.phleboTrackLink,
      TempRecording: '',
      CheckInTime: visit.checkinDateTime,
      PhleboLatitude: null,
      PhleboLongitude: null,
    }
  );
}

/** The visit as it stands at this moment. */
export function liveVisit(origin: string, order: Order) {
  const visit = visitRecord(origin, order);
  // The distance below is reckoned from the time left, not from a position: 20 minutes give 5000
  // metres. Once the visit is late, both stop at zero.
  const minutes = Math.max(0, (order.at - Date.now()) / MINUTE);
  return {
    allowCalling: mayCall(order),
    allowCallingETAText:
      mayCall(order) || isOver(order)
        ? ''
        : `You can call the Velora Agent from ${timeText(order.at - CALLABLE)} on the day of the visit`,
    showPhleboDetails: !!visit?.showPhleboDetails,
    phleboDetailsETAText: visit?.phleboDetailsETAText ?? '',
    orderPhleboDetails: visit,
    phleboEta: isOnTheWay(order)
      ? { distanceInMetres: Math.round(minutes * 250), estimatedArrivalTime: visit?.checkinDateTime }
      : null,
  };
}
