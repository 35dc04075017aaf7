/*
 * Presses a button that asks the provider for an alert, expects its title, then presses the
 * alert's own button and expects it gone. The options set no onPressOk, so that button closes the
 * alert.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from './Button';
import { UIElementsProvider, useUIElements } from './UIElements';

function Screen() {
  const { showVelAlert } = useUIElements();
  return <Button title="ASK" onPress={() => showVelAlert({ title: 'Hi' })} />;
}

test('an alert shows in a window of its own', async () => {
  await render(
    <UIElementsProvider>
      <Screen />
    </UIElementsProvider>,
  );
  await fireEvent.press(screen.getByTestId('button-ASK'));
  expect(screen.getByText('Hi')).toBeOnTheScreen();
  await fireEvent.press(screen.getByTestId('button-alert'));
  expect(screen.queryByText('Hi')).toBeNull();
});
