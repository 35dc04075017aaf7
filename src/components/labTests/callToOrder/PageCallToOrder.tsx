import { CALL_TO_ORDER_ACTIONS } from '@/config/tables/callToOrder';
import type { CALL_TO_ORDER_CTA_PAGE_ID } from '@/graphql/enums/labTests';
import { DiagnosticCallToOrderClicked } from '@/helpers/analytics/labTests/home';
import { getPageId, showDiagnosticCTA } from '@/helpers/labTests/orders';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { CallToOrderButton } from './CallToOrderButton';

type PageCallToOrderProps = {
  pageId: keyof typeof CALL_TO_ORDER_CTA_PAGE_ID;
  cityId: number;
  sectionName?: string;
  isSmall: boolean;
  resize: (isSmall: boolean) => void;
  customMargin?: number;
};

/** The button to order by telephone, on the pages that have it in the city. */
export function PageCallToOrder({ pageId, cityId, sectionName, isSmall, ...props }: PageCallToOrderProps) {
  const patient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();
  if (!showDiagnosticCTA(pageId, cityId).length) return null;

  const change = (toSmall: boolean) => {
    DiagnosticCallToOrderClicked({
      page: getPageId(pageId),
      action: toSmall ? CALL_TO_ORDER_ACTIONS.CLOSED : CALL_TO_ORDER_ACTIONS.OPEN,
      cityId,
      patient,
      isMember,
      sectionName,
    });
    props.resize(toSmall);
  };
  return (
    <CallToOrderButton
      cityId={cityId}
      pageId={pageId}
      sectionName={sectionName}
      customMargin={props.customMargin}
      slideCallToOrder={isSmall}
      onPressSmallView={() => change(false)}
      onPressCross={() => change(true)}
    />
  );
}
