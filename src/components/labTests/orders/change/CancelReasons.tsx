import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { Touchable } from '@/components/ui/Touchable';
import { viewStyles } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';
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
};

/** Why the order is cancelled, and what could be done instead. */
export function CancelReasons({ order, reasons, onCancel, onWayOut }: CancelReasonsProps) {
  const [chosen, setChosen] = useState<CancelReason>();
  const [detail, setDetail] = useState('');
  const [text, setText] = useState('');
  const { comment, isComplete } = ownReasonOf(chosen?.reason, text);
  const isDirect = !chosen || Boolean(chosen.isDirectCancellation);
  const canSend = Boolean(chosen) && isComplete;
  const reason = chosen?.reason ?? '';
  const send = () =>
    canSend && onCancel({ reason: detail ? `${reason} - ${detail}` : reason, comment, isDirect });

  function choose(one: CancelReason) {
    if (one !== chosen) setDetail('');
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
              isChosen={one === chosen}
              onPress={() => choose(one)}
            >
              {offer && (
                <ReasonOffer
                  offer={offer}
                  detail={detail}
                  onChooseDetail={setDetail}
                  onAct={(way) => (way ? onWayOut(way, reason) : send())}
                />
              )}
              {isOwnReason(one.reason) && <OwnReason text={text} onChange={setText} />}
            </ChoiceRow>
          );
        })}
      </ScrollView>
      <Touchable
        {...generateTestID('button-cancelButton')}
        aria-disabled={!canSend}
        onPress={send}
        style={[styles.submit, !canSend && viewStyles.disabled]}
      >
        <Text style={stepStyles.link}>{isDirect ? 'CANCEL NOW' : 'SUBMIT CANCEL REQUEST'}</Text>
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  submit: { alignSelf: 'flex-end', marginHorizontal: 16, paddingVertical: 8 },
});
