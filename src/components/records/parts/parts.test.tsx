/*
 * Tests the cards, texts and empty states of records through what a user sees and presses. The
 * card tests share one record and one set of callbacks, which write every call into a common list
 * in the order it happens. That list is emptied before each test, and the tests compare it with
 * the calls they expect. The small text helpers are called directly, without rendering.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from '@/components/ui/Text';
import { editDeleteData } from '@/helpers/records/healthRecords';
import { TestReportCollapseCard } from '../report/TestReportCollapseCard';
import { sourceText, tagName } from './cardTexts';
import { CollapseCard } from './CollapseCard';
import { getEmptyListComponent } from './emptyList';
import { HealthRecordCard } from './HealthRecordCard';

const bill = { id: '7', siteDisplayName: 'Velora Clinic' };
const heard: [string, unknown][] = [];
/**
 * Builds a callback that notes its own name with the item it was given, so one list proves the
 * order of calls as well as their arguments: hear('edit')(bill) adds ['edit', bill].
 */
const hear = (name: string) => (item: unknown) => void heard.push([name, item]);
const callbacks = {
  onHealthCardPress: hear('open'),
  onEditPress: hear('edit'),
  onDeletePress: hear('delete'),
  onFollowUpPress: hear('follow up'),
  onOrderTestAndMedicinePress: hear('order'),
};
const own = {
  selfUpload: true,
  sourceName: 'Self upload',
  showUpdateDeleteOption: true,
  editDeleteData: editDeleteData('MEDICALBILL'),
};

// splice empties the list in place, which it must, since the callbacks hold on to this same array.
// The void keeps the removed entries from being returned to Jest.
beforeEach(() => void heard.splice(0));

test('a record that the user uploaded can be edited, and is deleted once they have confirmed it', async () => {
  await render(
    <HealthRecordCard item={bill} prescriptionName="Bill" dateText="12 Jun" {...own} {...callbacks} />,
  );
  // The date is part of what opens the menu, so pressing it comes first. The option is awaited
  // because it need not be there directly after the press.
  const choose = async (option: string) => {
    await fireEvent.press(screen.getByText('12 Jun'));
    await fireEvent.press(await screen.findByText(option));
  };
  await choose('Edit Details');
  expect(heard).toEqual([['edit', bill]]);

  // The first round cancels and the second confirms. The list at the end holds a single delete,
  // which proves that neither the choice nor the cancelling deletes anything.
  await choose('Delete Bill');
  await screen.findByText('Are you sure you want to delete the selected record?');
  await fireEvent.press(screen.getByText('CANCEL'));
  expect(screen.queryByText('Delete Report')).toBeNull();
  await choose('Delete Bill');
  await fireEvent.press(await screen.findByText('OK'));
  expect(screen.queryByText('Delete Report')).toBeNull();
  expect(heard).toEqual([
    ['edit', bill],
    ['delete', bill],
  ]);
  expect(screen.queryByText('Order Tests and Meds')).toBeNull();
});

test("a doctor's record leads to what the doctor asks for, and names whose it is", async () => {
  await render(
    <HealthRecordCard
      item={bill}
      prescriptionName="Fever"
      showUpdateDeleteOption
      hideUpdateDeleteOption
      dateText="Today"
      showFollowUp
      allProfileSelected
      firstName="Raghavendra"
      {...callbacks}
    />,
  );
  // With the hide flag set beside the show flag, a press on the date must bring up no menu.
  // Whatever this press told the callbacks is then dropped, so that the next comparison counts
  // just the three presses after it.
  await fireEvent.press(screen.getByText('Today'));
  expect(screen.queryByTestId('skuReminderList')).toBeNull();
  heard.splice(0);
  await fireEvent.press(screen.getByText('Fever'));
  await fireEvent.press(screen.getByText('Follow up'));
  await fireEvent.press(screen.getByText('Order Tests and Meds'));
  expect(heard.map(([name]) => name)).toEqual(['open', 'follow up', 'order']);
  screen.getByText('Raghaven..');
});

// The rows go down the order of choice: the user's own source name beats the site name, then the
// record's own site name beats the nested one, then the nested one, then a dash.
test.each([
  [{ siteDisplayName: 'Clinic' }, 'Self upload', 'Self upload'],
  [{ siteDisplayName: 'Clinic', data: { siteDisplayName: 'Lab' } }, 'Hospital', 'Clinic'],
  [{ data: { siteDisplayName: 'Lab' } }, 'Hospital', 'Lab'],
  [{}, 'Hospital', '-'],
])('the source of %j from "%s" is %s', (item, sourceName, expected) => {
  expect(sourceText(item, sourceName)).toBe(expected);
});

// "Ashalata" has exactly eight characters and stays whole. "Ishaan Rao" has ten, and its space
// counts among the eight that are kept.
test('a tag has room for eight letters', () => {
  expect(['Ashalata', 'Ishaan Rao'].map(tagName)).toEqual(['Ashalata', 'Ishaan R..']);
});

// Loading is looked at before failure, so the pair true, true still shows nothing.
test('a list that could not be loaded does not say that there are no records', async () => {
  expect(getEmptyListComponent(true, true)).toBeNull();
  await render(getEmptyListComponent(false, false)!);
  screen.getByText('No data available !!!');
  await screen.rerender(getEmptyListComponent(false, true)!);
  screen.getByText('We are really sorry, something went wrong !!!');
  expect(screen.queryByText('No data available !!!')).toBeNull();
});

test('a section folds as its screen says, and a test by itself', async () => {
  const onPress = jest.fn();
  await render(
    <>
      <TestReportCollapseCard heading="Findings">
        <Text>Fever</Text>
      </TestReportCollapseCard>
      <CollapseCard heading="Notes" collapse={false} onPress={onPress}>
        <Text>Drink more</Text>
      </CollapseCard>
    </>,
  );
  await fireEvent.press(screen.getByText('Findings'));
  await waitFor(() => expect(screen.queryByText('Fever')).toBeNull());
  await fireEvent.press(screen.getByText('Notes'));
  await fireEvent.press(screen.getByText('Notes'));
  // The second card never changes its own state: collapse stays false, so both presses ask for
  // true and its content stays hidden. The first card folds without any help from its parent.
  expect(onPress.mock.calls).toEqual([[true], [true]]);
  expect(screen.queryByText('Drink more')).toBeNull();
});
