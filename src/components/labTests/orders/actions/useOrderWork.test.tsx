/*
 * Checks two promises of the order work with small pages made for the purpose. Its loading sign
 * must go when another page opens, even if the work never ends, and of two failures only the one
 * that was not a plain refusal may be logged.
 */
import { useNavigation } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Text } from '@/components/ui/Text';
import { SaveError } from '@/helpers/settle';
import { showWidget, toldBy } from '../../../../../jest/showWidget';
import { useOrderWork } from './useOrderWork';

/**
 * Set by the page so that the test can navigate from outside, as a notification does, without
 * pressing anything.
 */
let openNotification: () => void;
function Page() {
  const navigation = useNavigation<Navigation>();
  const run = useOrderWork();
  useEffect(() => {
    openNotification = () => navigation.navigate(AppRoutes.Tests);
  }, [navigation]);
  // This promise never settles, so the loading sign cannot vanish because the work is done.
  return <Text onPress={() => void run('endless', () => new Promise(() => {}))}>Work</Text>;
}

test('does not cover the page that a notification opens meanwhile', async () => {
  await showWidget('9800090013', Page, [AppRoutes.Tests]);
  await fireEvent.press(screen.getByText('Work'));
  // Without this check, the absence of the sign at the end would prove nothing.
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  await act(async () => openNotification());
  await screen.findByText('Elsewhere');
  expect(screen.queryByLabelText('Loading')).toBeNull();
});

test('records what has failed, but not what the back end has answered with a no', async () => {
  const mobile = '9800000755';
  const fail = (error: Error) => async () => {
    throw error;
  };
  function Failing() {
    const run = useOrderWork(() => {});
    // The second run starts only if the first one resolves, so this also relies on run not passing
    // the failure on to its caller.
    const press = async () => {
      await run('refused', fail(new SaveError('refused', 'The visit is over')));
      await run('lost', fail(new SaveError('unsure')));
    };
    return <Text onPress={() => void press()}>Work</Text>;
  }
  await showWidget(mobile, Failing, []);
  await fireEvent.press(screen.getByText('Work'));
  // A report takes along the names of those before it.
  const { lines } = (await toldBy(mobile, 'error')) as { lines: string[] };
  // Finding this name first shows that the log has arrived, which gives the missing name below its
  // meaning.
  expect(lines).toContain('lost');
  expect(lines).not.toContain('refused');
});
