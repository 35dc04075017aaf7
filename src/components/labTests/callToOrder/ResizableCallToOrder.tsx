import type { ComponentProps } from 'react';
import { CALL_TO_ORDER_ACTIONS } from '@/config/tables/callToOrder';
import { DiagnosticCallToOrderClicked } from '@/helpers/analytics/labTests/home';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { CallToOrderButton } from './CallToOrderButton';

type ResizableCallToOrderProps = Omit<
  ComponentProps<typeof CallToOrderButton>,
  'slideCallToOrder' | 'onPressSmallView' | 'onPressCross'
> & {
  /** What events tell of the page when the button is made small or large. */
  about: Omit<
    Parameters<typeof DiagnosticCallToOrderClicked>[0],
    'action' | 'cityId' | 'patient' | 'isMember'
  >;
  isSmall: boolean;
  resize: (isSmall: boolean) => void;
};

/** The button to order by telephone, which the user makes small and large again. */
export function ResizableCallToOrder({ about, isSmall, resize, ...button }: ResizableCallToOrderProps) {
  const patient = useCurrentPatient();
  // In this event the field tells whether the place is served.
  const { isDiagnosticLocationServiceable: isMember = false } = useAppCommonData();
  const change = (toSmall: boolean) => {
    const action = toSmall ? CALL_TO_ORDER_ACTIONS.CLOSED : CALL_TO_ORDER_ACTIONS.OPEN;
    const nothing = { sectionName: '', itemId: '', itemName: '' };
    DiagnosticCallToOrderClicked({ ...nothing, ...about, action, cityId: button.cityId, patient, isMember });
    resize(toSmall);
  };
  return (
    <CallToOrderButton
      {...button}
      slideCallToOrder={isSmall}
      onPressSmallView={() => change(false)}
      onPressCross={() => change(true)}
    />
  );
}
