/*
 * Asks for one reason for moving the visit and reports it only when the button is pressed, so the
 * choice can be altered freely until then.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { ScrollView } from '@/components/ui/ScrollView';
import { ChoiceRow } from './ChoiceRow';
import { stepStyles } from './stepStyles';

type RescheduleReasonsProps = { reasons: readonly string[]; onChoose: (reason: string) => void };

export function RescheduleReasons({ reasons, onChoose }: RescheduleReasonsProps) {
  // Empty means nothing is chosen and keeps the button disabled. The texts serve as keys and as
  // the mark of the choice, so they must be distinct and not empty.
  const [chosen, setChosen] = useState('');
  return (
    <>
      <ScrollView style={stepStyles.list} contentContainerStyle={stepStyles.content}>
        {reasons.map((reason, index) => (
          <ChoiceRow
            key={reason}
            title={reason}
            testID="button-reason"
            isChosen={reason === chosen}
            isRuled={index < reasons.length - 1}
            onPress={() => setChosen(reason)}
          />
        ))}
      </ScrollView>
      <View style={stepStyles.foot}>
        <Button title="RESCHEDULE NOW" disabled={!chosen} onPress={() => onChoose(chosen)} />
      </View>
    </>
  );
}
