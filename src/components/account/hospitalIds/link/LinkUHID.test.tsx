/*
 * Goes through the linking screen by taps, from the choice of a primary to the confirmation, while
 * chosen server calls are disturbed. Beside the screen it shows what the providers hold, so the
 * tests can see whether a change has reached the rest of the application. The cases cover a lost
 * connection, a lost answer, a family that cannot be loaded again, and a refusal.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAllCurrentPatients } from '@/providers/patients';
import { Text } from '@/components/ui/Text';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { LinkUHID } from './LinkUHID';

/** The screen, and what the rest of the application knows of linked ids. */
function Shown() {
  // The ids are shown as a number and the family as one text, in which flags that are not set are
  // dropped: 'Asha primary,Rohan linked,Ishaan'.
  const { isUHID } = useAppCommonData();
  const { allCurrentPatients } = useAllCurrentPatients();
  const known = allCurrentPatients.map(({ firstName, isUhidPrimary, isLinked }) =>
    [firstName, isUhidPrimary && 'primary', isLinked && 'linked'].filter(Boolean).join(' '),
  );
  return (
    <>
      <LinkUHID />
      <Text testID="count">{isUHID.length}</Text>
      <Text testID="known">{known.join()}</Text>
    </>
  );
}

/**
 * Finding waits until the element is there, so the steps need no waiting of their own between
 * them.
 */
const press = async (id: string) => fireEvent.press(await screen.findByTestId(id));
/**
 * The label has to start with the name and a space, so a longer name with the same beginning does
 * not match.
 */
const pressCard = async (name: string) =>
  fireEvent.press(await screen.findByLabelText(new RegExp(`^${name} .*UHID`)));

test('a failed link changes nothing and can be tried again with the same choice', async () => {
  await showTo('9700300001', Shown, { action: 'firstlink' });
  await pressCard('Asha');
  await press('button-SELECT PRIMARY UHID');
  // Without "SELECT" a tap chooses nobody.
  await pressCard('Ishaan');
  await press('button-SELECT');
  // Asha is the primary by now, so her tap is ignored and only Rohan is chosen.
  for (const name of ['Asha', 'Rohan']) await pressCard(name);

  // The function that comes back ends the disturbance again.
  const reconnect = disturb('linkUhids', 'noConnection');
  await press('button-LINK');
  await press('button-YES');
  await screen.findByText('Uh oh.. :(');
  reconnect();
  // The linked ids are set only after a save that succeeded, so they are still empty here.
  expect(screen.getByTestId('count')).toHaveTextContent('0');

  // The back end links the family even when its answer is lost.
  disturb('linkUhids', 'lostAnswer');
  // No card is tapped again: the choice has outlived the failure, otherwise LINK would not open
  // the question.
  await press('button-LINK');
  await press('button-YES');
  await waitFor(() =>
    expect(screen.getByTestId('known')).toHaveTextContent('Asha primary,Rohan linked,Ishaan'),
  );
  // Only Rohan is counted, since the primary id is not among the linked ones.
  expect(screen.getByTestId('count')).toHaveTextContent('1');
});

test('what was linked shows also where the family cannot be loaded again', async () => {
  await showTo('9700390001', Shown, { action: 'firstlink' });
  await pressCard('Asha');
  await press('button-SELECT PRIMARY UHID');
  await press('button-SELECT');
  await pressCard('Rohan');
  // Disturbed only now, because the screen needs the family for the choices before. The marks
  // expected below are those that withLinks sets.
  disturb('getPatientByMobileNumber', 'noConnection');
  await press('button-LINK');
  await press('button-YES');
  await waitFor(() =>
    expect(screen.getByTestId('known')).toHaveTextContent('Asha primary,Rohan linked,Ishaan'),
  );
});

test('a refused link is told as refused, not as a lost connection', async () => {
  await showTo('9700300077', LinkUHID, { action: 'firstlink' });
  await pressCard('Asha');
  await press('button-SELECT PRIMARY UHID');
  await press('button-SELECT');
  await pressCard('Rohan');
  disturb('linkUhids', () => ({ data: null, errors: [{ message: 'INVALID_UHID' }] }));
  await press('button-LINK');
  await press('button-YES');
  await screen.findByText('Uh oh.. :(');
  // The query gives null where nothing matches instead of throwing. It comes after the wait for
  // the title, when the alert is already there.
  expect(screen.queryByText(/connection was lost/)).toBeNull();
});
