/*
 * Checks that a menu inside one overlay can lead to another overlay, with no Modal in the drawn
 * tree.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { MaterialMenu } from './MaterialMenu';
import { Overlay } from './Overlay';
import { Text } from './Text';

function Screen() {
  // Choosing "Go on" takes away the first overlay, with the menu still inside it, in the same
  // update that brings the second.
  const [step, setStep] = useState('ask');
  return (
    <View>
      {step === 'ask' && (
        <Overlay name="Choice">
          <MaterialMenu options={[{ key: 'go', value: 'Go on' }]} onPress={() => setStep('answer')}>
            <Text>Choose</Text>
          </MaterialMenu>
        </Overlay>
      )}
      {step === 'answer' && (
        <Overlay name="Thanks">
          <Text>Thank you</Text>
        </Overlay>
      )}
    </View>
  );
}

test('layers open from one another without a system dialog', async () => {
  await render(<Screen />);
  await fireEvent.press(screen.getByText('Choose'));
  await fireEvent.press(await screen.findByText('Go on'));
  screen.getByText('Thank you');
  // Looks through the whole tree, so a Modal at any depth would fail the test.
  expect(JSON.stringify(screen.toJSON())).not.toContain('"type":"Modal"');
});
