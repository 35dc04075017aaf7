/*
 * Checks which profiles the menu of RecordFor offers for a new record when one of the family is
 * linked.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { RecordFor } from './RecordFor';

const [asha, rohan, linked] = ['Asha', 'Rohan', 'Ishaan'].map((firstName) => ({
  id: firstName,
  uhid: `${firstName}.1`,
  firstName,
  isLinked: firstName === 'Ishaan',
}));
const family = [asha!, rohan!, linked!];

test.each([
  ['is not offered', asha, ['Asha', 'Rohan']],
  ['is offered while it is the chosen one', linked, ['Ishaan', 'Asha', 'Rohan']],
])('for a new record a profile that was linked to another one %s', async (_, profile, names) => {
  await render(
    <RecordFor
      whose={{ profile, chosen: profile, family, isAll: true, canPick: true }}
      picked={undefined}
      params={{}}
      onPick={() => {}}
    />,
  );
  await fireEvent.press(screen.getByText('Select  UHID'));
  // The pattern matches first names alone, so the entry for all stays out of the comparison. Order
  // counts too: the chosen profile has to come first.
  expect(screen.getAllByText(/^(Asha|Rohan|Ishaan)$/).map(({ props }) => props.children)).toEqual(names);
});
