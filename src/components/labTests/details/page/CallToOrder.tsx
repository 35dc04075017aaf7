import { CALL_TO_ORDER_ACTIONS, PAGE_ID_TYPE } from '@/config/tables/callToOrder';
import { CALL_TO_ORDER_CTA_PAGE_ID } from '@/graphql/enums/labTests';
import { DiagnosticCallToOrderClicked } from '@/helpers/analytics/labTests/home';
import type { ItemId } from '@/helpers/labTests/types';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { CallToOrderButton } from '../../callToOrder/CallToOrderButton';
import type { TestDetailsParams } from '../data/params';
import { canCallToOrder } from './model';

type CallToOrderProps = {
  params: TestDetailsParams;
  itemId?: ItemId;
  itemName: string;
  cityId: number;
  isSmall: boolean;
  resize: (isSmall: boolean) => void;
};

/** Where the item can be ordered by telephone. */
export function CallToOrder({ params, itemId, itemName, cityId, isSmall, resize }: CallToOrderProps) {
  const { isDiagnosticLocationServiceable } = useAppCommonData();
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();
  const patient = useCurrentPatient();
  if (!canCallToOrder(itemId, cityId, isDiagnosticLocationServiceable)) return null;

  const change = (toSmall: boolean) => {
    DiagnosticCallToOrderClicked({
      page: PAGE_ID_TYPE.TEST_DETAIL_PAGE,
      action: toSmall ? CALL_TO_ORDER_ACTIONS.CLOSED : CALL_TO_ORDER_ACTIONS.OPEN,
      cityId,
      patient,
      isMember,
      sectionName: params.section,
      itemId,
      itemName,
      tags: params.testDetails?.ctags,
    });
    resize(toSmall);
  };
  return (
    <CallToOrderButton
      cityId={cityId}
      pageId={CALL_TO_ORDER_CTA_PAGE_ID.TESTDETAIL}
      itemId={itemId}
      itemName={itemName}
      customMargin={90}
      slideCallToOrder={isSmall}
      onPressSmallView={() => change(false)}
      onPressCross={() => change(true)}
    />
  );
}
