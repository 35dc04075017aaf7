/*
 * Shows two radio rows, to move the visit or to cancel it, and under the open one the button that
 * starts that way. It keeps no state: a press on a row is reported through `onChoose`, and the
 * parent's `isCancelling` decides which row is open. The button for moving is disabled once
 * `isOutOfMoves` holds for the order, while the row itself can still be opened to read why.
 */
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { Button } from '@/components/ui/Button';
import { InfoMessage } from '@/components/ui/InfoMessage';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { AppConfig } from '@/config/AppConfig';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import { ChoiceRow } from './ChoiceRow';
import { isOutOfMoves, movesText } from './model';
import { stepStyles } from './stepStyles';

type ChangeOptionsProps = {
  order: ShownOrder;
  /**
   * One boolean serves both rows, so they can be neither open nor closed together.
   */
  isCancelling: boolean;
  onChoose: (isCancelling: boolean) => void;
  onReschedule: () => void;
  onCancel: () => void;
};

export function ChangeOptions({ order, isCancelling, onChoose, ...props }: ChangeOptionsProps) {
  // The configuration holds both the switch for the policy note and its text.
  const settings = AppConfig.Configuration;
  const texts = diagnosticsOrders;
  return (
    <ScrollView style={stepStyles.list} contentContainerStyle={stepStyles.content}>
      {settings.Enable_Diagnostics_Cancellation_Policy && (
        <InfoMessage content={settings.Diagnostics_Cancel_Policy_Text_Msg} isCard={false} />
      )}
      <ChoiceRow
        title={texts.rescheduleBookingText}
        testID="button-rescheduleOption"
        isChosen={!isCancelling}
        onPress={() => onChoose(false)}
      >
        <Text style={stepStyles.text}>{movesText(order)}</Text>
        <Button
          title={texts.proceedToReschedule}
          disabled={isOutOfMoves(order)}
          onPress={props.onReschedule}
        />
      </ChoiceRow>
      <ChoiceRow
        title={texts.cancelBookingText}
        testID="button-selectedCancelOption"
        isChosen={isCancelling}
        onPress={() => onChoose(true)}
      >
        <Text style={stepStyles.text}>{texts.sureCancelText}</Text>
        <Button title={texts.proceedToCancel} onPress={props.onCancel} />
      </ChoiceRow>
    </ScrollView>
  );
}
