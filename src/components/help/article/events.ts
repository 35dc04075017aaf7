import type { CleverTapEvent } from '@/helpers/analytics/names';
import { aboutOrder, useHelpEvent } from '../shared/useHelpEvent';
import type { ArticleParams } from './params';

/** Reports what the user does on the page, with the issue and the order that it is about. */
export function useArticleEvents(params: ArticleParams) {
  const { queryName1, queryName2, orderId, orderDetail: order } = params;
  const name = params.selectedItem?.displayName;
  const isSecondLevel = Boolean(queryName2 && name);
  const send = useHelpEvent(params.queryIdLevel2 ? 'C2 help Screen' : 'C1 help Screen');
  return (event: CleverTapEvent, attributes: Record<string, unknown> = {}) =>
    send(event, {
      ...attributes,
      'BU Name': queryName1 ?? '',
      ...((queryName2 || name) && { 'C1 Help Name': queryName2 || name }),
      ...(isSecondLevel && { 'C2 Help Name': name }),
      ...aboutOrder(orderId, order),
      'Navigation Source': isSecondLevel ? 'C2 Help' : 'C1 Help',
    });
}
