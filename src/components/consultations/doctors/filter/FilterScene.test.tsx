/*
 * Walks through the filter scene to check that the calendar remembers its month after the user has
 * moved to another group and back.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { passTime } from '../../../../../jest/passTime';
import { FilterScene } from './FilterScene';
import { choicesOf } from './model';
import { defaultOptions } from './options';

afterEach(() => jest.useRealTimers());

test('the calendar opens anew at the day that was picked last', async () => {
  // Months count from 0, so this is 10 January 2027; one step of the arrow leads to February.
  jest.useFakeTimers({ now: new Date(2027, 0, 10, 12), doNotFake: ['performance'] });
  const none = choicesOf(() => []);
  await render(
    <FilterScene data={none} options={defaultOptions} setData={() => {}} onClickClose={() => {}} />,
  );
  const press = async (name: string) => {
    await fireEvent.press(screen.getByTestId(name));
    passTime();
  };
  await press('button-filterMenu-Availability');
  await press('button-calendar');
  await press('button-arrowRight');
  await fireEvent.press(screen.getByText('14'));
  passTime();
  screen.getByText('14 Feb 2027');

  await press('button-filterMenu-Fees');
  await press('button-filterMenu-Availability');
  await press('button-calendar');
  // Opening the calendar has dropped the picked day's chip, so 'Feb 2027' below can only come from
  // the calendar itself.
  expect(screen.queryByText('14 Feb 2027')).toBeNull();
  screen.getByText('Feb 2027');
});
