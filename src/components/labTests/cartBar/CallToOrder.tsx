/*
 * Connects the telephone button to the cart and to analytics. The parent holds the size: a press
 * is reported as an event and then handed up through onChangeCallState, and the button changes
 * only when a new openCallCTA comes down.
 */
import { CALL_TO_ORDER_ACTIONS } from '@/config/tables/callToOrder';
import { DiagnosticCallToOrderClicked } from '@/helpers/analytics/labTests/home';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { CallToOrderButton } from '../callToOrder/CallToOrderButton';

type CallToOrderProps = {
  /**
   * Two page ids are needed because the event and the button name pages by different tables;
   * mixing them up still compiles, as both are strings.
   */
  cityId: number;
  /** Of `PAGE_ID_TYPE`. */
  pageId: string;
  /** Of `CALL_TO_ORDER_CTA_PAGE_ID`. */
  callToOrderId: string;
  openCallCTA: boolean;
  sectionName?: string;
  /** How far above the bottom of the page it stands. */
  bottom: number;
  onChangeCallState: (isSmall: boolean) => void;
};

/** The button to order by telephone, which the user makes small and large again. */
export function CallToOrder(props: CallToOrderProps) {
  const { cityId, pageId } = props;
  const patient = useCurrentPatient();
  const { cartItems, isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();

  // Pressing the small view calls this with false, which is logged as OPEN; the cross calls it
  // with true, logged as CLOSED.
  function resize(isSmall: boolean) {
    const action = isSmall ? CALL_TO_ORDER_ACTIONS.CLOSED : CALL_TO_ORDER_ACTIONS.OPEN;
    DiagnosticCallToOrderClicked({ page: pageId, action, cityId, patient, isMember });
    props.onChangeCallState(isSmall);
  }

  return (
    <CallToOrderButton
      cityId={cityId}
      pageId={props.callToOrderId}
      sectionName={props.sectionName}
      cartItems={cartItems}
      slideCallToOrder={props.openCallCTA}
      customMargin={props.bottom}
      onPressSmallView={() => resize(false)}
      onPressCross={() => resize(true)}
    />
  );
}
