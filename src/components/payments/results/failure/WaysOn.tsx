/*
 * Offers up to two ways out of a failed payment: a retry, shown unless `canRetry` is false, and an
 * order in cash. Both presses go straight to the caller.
 */
import type { BusinessLine } from '@/components/shared/payment/types';
import { Button } from '@/components/ui/Button';
import { useConfiguration } from '@/config/useConfiguration';

type WaysOnProps = {
  businessLine: BusinessLine;
  canRetry?: boolean;
  disableCodOption: boolean;
  disabled: boolean;
  onPressRetry: () => void;
  onPressCOD: () => void;
};

/** How the user can still get what was not paid for. */
export function WaysOn({ businessLine, canRetry = true, disabled, ...props }: WaysOnProps) {
  const settings = useConfiguration();
  // Cash needs the setting of the order's own business line and no veto from `disableCodOption`,
  // so a consult gets no cash button whatever is configured. `disabled` reaches the cash button
  // only.
  const takesCash =
    !props.disableCodOption &&
    ((businessLine === 'diagnostics' && settings.Show_COD_While_Retrying_Diag_Payment) ||
      (businessLine === 'pharma' && settings.Show_COD_While_Retrying_Pharma_Payment));
  return (
    <>
      {canRetry && (
        <Button
          title="RETRY WITH ANOTHER PAYMENT METHOD"
          testID="retry"
          onPress={props.onPressRetry}
          isOutlined
        />
      )}
      {takesCash && (
        <Button
          title="PLACE ORDER - CASH ON DELIVERY"
          testID="cod"
          disabled={disabled}
          onPress={props.onPressCOD}
        />
      )}
    </>
  );
}
