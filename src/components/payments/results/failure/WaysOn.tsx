import { StyleSheet } from 'react-native';
import type { BusinessLine } from '@/components/shared/payment/types';
import { Button } from '@/components/ui/Button';
import { colors } from '@/components/ui/theme';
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
  const takesCash =
    (businessLine === 'diagnostics' && settings.Show_COD_While_Retrying_Diag_Payment) ||
    (businessLine === 'pharma' && settings.Show_COD_While_Retrying_Pharma_Payment);
  return (
    <>
      {canRetry && (
        <Button
          title="RETRY WITH ANOTHER PAYMENT METHOD"
          testID="retry"
          onPress={props.onPressRetry}
          style={styles.outlined}
          titleTextStyle={styles.label}
        />
      )}
      {!props.disableCodOption && takesCash && (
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

const styles = StyleSheet.create({
  outlined: { borderWidth: 1, borderColor: colors.APP_YELLOW, backgroundColor: colors.WHITE },
  label: { fontSize: 13, color: colors.APP_YELLOW },
});
