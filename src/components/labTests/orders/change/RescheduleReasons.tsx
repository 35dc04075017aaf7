import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { ChoiceRow } from './ChoiceRow';
import { isOwnReason } from './model';
import { OwnReason, toldOf } from './OwnReason';
import { panel } from './panel';

type RescheduleReasonsProps = {
  reasons: readonly string[];
  /** `comment`: what the reason asks the user to say in own words. */
  onChoose: (reason: string, comment: string) => void;
};

export function RescheduleReasons({ reasons, onChoose }: RescheduleReasonsProps) {
  const [chosen, setChosen] = useState('');
  const [text, setText] = useState('');
  const { comment, isComplete } = toldOf(chosen, text);
  return (
    <>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={panel.list}
        contentContainerStyle={panel.content}
      >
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
      <View style={panel.foot}>
        <Button
          title="RESCHEDULE NOW"
          disabled={!chosen || !isComplete}
          onPress={() => onChoose(chosen, comment)}
        />
      </View>
    </>
  );
}
