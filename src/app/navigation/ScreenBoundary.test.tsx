import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from '@/components/ui/Text';
import { ScreenBoundary } from './ScreenBoundary';

const Broken = (): never => {
  throw new Error('Cannot be drawn');
};

test('a screen that cannot be drawn can be left', async () => {
  // React logs every error that a boundary catches.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const leave = jest.fn();
  await render(
    <ScreenBoundary onLeave={leave}>
      <Text>Before</Text>
      <Broken />
    </ScreenBoundary>,
  );
  await userEvent.press(screen.getByText('GO TO HOME'));
  expect(leave).toHaveBeenCalled();
});
