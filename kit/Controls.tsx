/*
 * Lays out the button components in their variants, to be looked at and pressed. Only the first
 * one reacts, by counting its presses; the others show a look: disabled, with icon and thorn, or
 * held in a bottom bar.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { BottomButton } from '@/components/ui/BottomButton';
import { Button } from '@/components/ui/Button';
import { BackArrow } from '@/components/ui/icons/BackArrow';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Section } from './Section';

export function Controls() {
  // The count is shown in the button's own title, which therefore reads "PRESSED 1 TIMES" after
  // one press.
  const [presses, setPresses] = useState(0);
  return (
    <Section title="Buttons">
      <Button title={`PRESSED ${presses} TIMES`} testID="count" onPress={() => setPresses(presses + 1)} />
      <Button title="DISABLED" disabled />
      <Button title="WITH ICON AND THORN" leftIcon={<BackArrow />} displayThorn />
      <View style={{ height: 70 }}>
        <BottomButton buttonText="PROCEED" />
      </View>
      <View style={{ height: 70 }}>
        <StickyBottomComponent defaultBG>
          <Button title="LEFT" style={{ width: '48%' }} />
          <Button title="RIGHT" style={{ width: '48%' }} />
        </StickyBottomComponent>
      </View>
    </Section>
  );
}
