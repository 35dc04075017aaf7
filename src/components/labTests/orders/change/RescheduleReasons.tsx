import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { ScrollView } from '@/components/ui/ScrollView';
import { ChoiceRow } from './ChoiceRow';
import { isOwnReason } from './model';
import { OwnReason, ownReasonOf } from './OwnReason';
import { stepStyles } from './stepStyles';

type RescheduleReasonsProps = {
  reasons: readonly string[];
  /** `comment`: what the reason asks the user to say in own words. */
  onChoose: (reason: string, comment: string) => void;
};

export function RescheduleReasons({ reasons, onChoose }: RescheduleReasonsProps) {
  const [chosen, setChosen] = useState('');
  const [text, setText] = useState('');
  const { comment, isComplete } = ownReasonOf(chosen, text);
  return (
    <>
      <ScrollView style={stepStyles.list} contentContainerStyle={stepStyles.content}>
        {reasons.map((reason) => (
          <ChoiceRow
            key={reason}
            title={reason}
            testID="button-reason"
            isChosen={reason === chosen}
            onPress={() => setChosen(reason)}
          >
            {isOwnReason(reason) && <OwnReason text={text} onChange={setText} />}
          </ChoiceRow>
        ))}
      </ScrollView>
      <View style={stepStyles.foot}>
        <Button
          title="RESCHEDULE NOW"
          disabled={!chosen || !isComplete}
          onPress={() => onChoose(chosen, comment)}
        />
      </View>
    </>
  );
}
