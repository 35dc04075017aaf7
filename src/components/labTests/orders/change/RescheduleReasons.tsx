import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { ChoiceRow } from './ChoiceRow';
import { panel } from './panel';

type RescheduleReasonsProps = { reasons: readonly string[]; onChoose: (reason: string) => void };

export function RescheduleReasons({ reasons, onChoose }: RescheduleReasonsProps) {
  const [chosen, setChosen] = useState('');
  return (
    <>
      <ScrollView style={panel.list} contentContainerStyle={panel.content}>
        {reasons.map((reason) => (
          <ChoiceRow
            key={reason}
            title={reason}
            testID="button-reason"
            isChosen={reason === chosen}
            onPress={() => setChosen(reason)}
          />
        ))}
      </ScrollView>
      <View style={panel.foot}>
        <Button title="RESCHEDULE NOW" disabled={!chosen} onPress={() => onChoose(chosen)} />
      </View>
    </>
  );
}
