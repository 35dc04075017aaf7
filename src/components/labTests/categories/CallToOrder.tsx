/*
 * Shows the telephone button on the test listing if the settings offer one for the city, and
 * reports each change of its size before passing it to the parent, which holds that size.
 */
import { CALL_TO_ORDER_ACTIONS, PAGE_ID_TYPE } from '@/config/tables/callToOrder';
import { CALL_TO_ORDER_CTA_PAGE_ID } from '@/graphql/enums/labTests';
import { DiagnosticCallToOrderClicked } from '@/helpers/analytics/labTests/home';
import { showDiagnosticCTA } from '@/helpers/labTests/orders';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { CallToOrderButton } from '../callToOrder/CallToOrderButton';

type CallToOrderProps = {
  cityId: number;
  sectionName: string;
  isSmall: boolean;
  resize: (isSmall: boolean) => void;
};

/** Where the tests of the categories can be ordered by telephone. */
export function CallToOrder({ cityId, sectionName, isSmall, resize }: CallToOrderProps) {
  const patient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();
  const pageId = CALL_TO_ORDER_CTA_PAGE_ID.TESTLISTING;
  // The same page id serves this lookup and the button, while the event below uses the id from
  // PAGE_ID_TYPE. The return must stay below the hooks, whose order may not vary between renders.
  if (!showDiagnosticCTA(pageId, cityId).length) return null;

  // The cross gives true, logged as CLOSED; the small view gives false, logged as OPEN.
  const change = (toSmall: boolean) => {
    DiagnosticCallToOrderClicked({
      page: PAGE_ID_TYPE.LISTING_PAGE,
      action: toSmall ? CALL_TO_ORDER_ACTIONS.CLOSED : CALL_TO_ORDER_ACTIONS.OPEN,
      cityId,
      patient,
      isMember,
      sectionName,
    });
    resize(toSmall);
  };
  return (
    <CallToOrderButton
      cityId={cityId}
      pageId={pageId}
      sectionName={sectionName}
      slideCallToOrder={isSmall}
      onPressSmallView={() => change(false)}
      onPressCross={() => change(true)}
    />
  );
}
