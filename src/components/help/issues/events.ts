/*
 * Wraps the shared help event sender so that what is sent carries the place in the topic tree, the
 * unit and the order. `postViewed` only chooses the event name and then goes through `post`.
 */
import { CleverTapEventName, type CleverTapEvent } from '@/helpers/analytics/names';
import { aboutOrder, useHelpEvent } from '../shared/useHelpEvent';
import type { Place } from './model';

const { C1_HELP_VIEWED, C2_HELP_VIEWED } = CleverTapEventName;

type Issue = { place: Place; unitName: string; queryName2?: string };

/** Reports what the user does on the page, with the issue and the order that it is about. */
export function useIssueEvents({ place, unitName, queryName2 }: Issue) {
  const { order, orderId, queryIdLevel2, queryIdLevel3 } = place;
  const send = useHelpEvent(queryIdLevel2 ? 'C2 help Screen' : 'C1 help Screen');
  // The order of the spreads matters: a caller's attributes can replace 'Navigation Source', as
  // `postViewed` does in `useIssues`, but not the unit, issue or order after them.
  const post = (event: CleverTapEvent, attributes: Record<string, unknown> = {}) =>
    send(event, {
      'Navigation Source': queryIdLevel3 ? 'C2 Help' : 'C1 Help',
      ...attributes,
      'BU Name': unitName,
      ...(queryName2 && { 'C1 Help Name': queryName2 }),
      ...aboutOrder(orderId, order),
    });
  return {
    post,
    postViewed: (attributes: Record<string, unknown>) =>
      post(queryName2 ? C2_HELP_VIEWED : C1_HELP_VIEWED, attributes),
  };
}
