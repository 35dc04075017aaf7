/*
 * Lists the reasons for cancelling as radio rows and hands the chosen one to the caller. A press
 * stores the whole reason object, and the offer under its row, the label of the lower button and
 * the right to send are all derived from it on each render. Own words are kept apart in `text`,
 * and `ownReasonOf` decides whether they count. Nothing is sent to the back end here: a
 * cancellation, a way out and a retained order leave through three separate callbacks.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { ScrollView } from '@/components/ui/ScrollView';
import { TextButton } from '@/components/ui/TextButton';
import { viewStyles } from '@/components/ui/theme';
import type { Cancellation } from './changes';
import { ChoiceRow } from './ChoiceRow';
import { isOwnReason, offerOf, type CancelReason, type WayOut } from './model';
import { OwnReason, ownReasonOf } from './OwnReason';
import { stepStyles } from './stepStyles';
import { ReasonOffer } from './ReasonOffer';

type CancelReasonsProps = {
  order: ShownOrder;
  reasons: readonly CancelReason[];
  onCancel: (cancellation: Cancellation) => void;
  onWayOut: (way: WayOut, reason: string) => void;
  /** As `onWayOut`, for the one that a reason itself suggests. */
  onRetain: (way: WayOut, reason: string) => void;
};

/** Why the order is cancelled, and what could be done instead. */
export function CancelReasons({ order, reasons, onCancel, onWayOut, onRetain }: CancelReasonsProps) {
  const [chosen, setChosen] = useState<CancelReason>();
  const [detail, setDetail] = useState('');
  const [text, setText] = useState('');
  const { comment, isComplete } = ownReasonOf(chosen?.reason, text);
  // Before a choice the button reads CANCEL NOW; a chosen reason without the flag turns it into
  // SUBMIT CANCEL REQUEST.
  const isDirect = !chosen || Boolean(chosen.isDirectCancellation);
  const canSend = Boolean(chosen) && isComplete;
  const reason = chosen?.reason ?? '';
  const send = () =>
    canSend && onCancel({ reason: detail ? `${reason} - ${detail}` : reason, comment, isDirect });

  function choose(one: CancelReason) {
    // A detail belongs to one reason and must not be sent with another; a second press on the same
    // row keeps it.
    if (one.reason !== chosen?.reason) setDetail('');
    setChosen(one);
  }

  return (
    <>
      <ScrollView style={stepStyles.list} contentContainerStyle={stepStyles.content}>
        {reasons.map((one) => {
          const offer = offerOf(one, order);
          return (
            <ChoiceRow
              key={one.reason}
              title={one.reason ?? ''}
              testID="button-cancellationReason"
              isChosen={one.reason === chosen?.reason}
              onPress={() => choose(one)}
            >
              {offer && (
                <ReasonOffer
                  offer={offer}
                  detail={detail}
                  onChooseDetail={setDetail}
                  onPressLink={(way) => way && onWayOut(way, reason)}
                  onPressButton={(way) => (way ? onRetain(way, reason) : send())}
                />
              )}
              {isOwnReason(one.reason) && <OwnReason text={text} onChange={setText} />}
            </ChoiceRow>
          );
        })}
      </ScrollView>
      <TextButton
        title={isDirect ? 'CANCEL NOW' : 'SUBMIT CANCEL REQUEST'}
        testID="cancelButton"
        aria-disabled={!canSend}
        onPress={send}
        style={[styles.submit, !canSend && viewStyles.disabled]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  submit: { alignSelf: 'flex-end', marginHorizontal: 16, paddingVertical: 8 },
});
