import type { OrderFeedback } from '../loads';
import type { ShownOrder } from './model';

type Act = (order: ShownOrder) => void;

/** What the links of a card do. One without its action does not show. */
export type OrderCardActions = {
  /** Also opens the help desk's own page of the order. */
  onPressViewDetails: Act;
  onPressReschedule?: Act;
  onPressReorder?: Act;
  onPressRequestRefund?: Act;
  onPressRequestResample?: Act;
  onPressAddTest?: Act;
  onPressViewReport?: Act;
  /** The profile that the order is for is to be corrected. */
  onPressModifyPatient?: Act;
  /** Somebody else of the family is to get the tests. */
  onPressEditPatient?: Act;
  /** Without a star the user gives one on the next page. */
  onPressRatingStar?: (order: ShownOrder, star: number, feedback?: OrderFeedback) => void;
  onPressCallOption?: (order: ShownOrder, name: string) => void;
};
