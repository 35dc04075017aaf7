/*
 * Checks two small controls: a row of tabs, whose selection belongs to the caller, and a section
 * that keeps its own open state. Each is driven by presses and judged by what is then on the
 * screen.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { CollapseView } from './CollapseView';
import { TabsComponent } from './TabsComponent';
import { Text } from './Text';

test('tells which tab was pressed and leaves the selection to its caller', async () => {
  const onChange = jest.fn();
  // Two tabs share a title on purpose, to show that the index tells them apart.
  const tabs = (selectedTab: string) => (
    <TabsComponent
      data={[{ title: 'Day' }, { title: 'Night' }, { title: 'Night' }]}
      {...{ selectedTab, onChange }}
    />
  );
  // Reads the selection as screen readers get it, by role and state, not by colour.
  const selected = () =>
    screen.getAllByRole('tab', { selected: true }).map((tab) => tab.props.accessibilityLabel);
  const { rerender } = await render(tabs('Day'));
  await fireEvent.press(screen.getAllByTestId('button-tabsComp')[2]);
  expect(onChange.mock.calls).toEqual([['Night', 2]]);
  // Still "Day" after the press, because the caller has not yet passed a new `selectedTab`.
  expect(selected()).toEqual(['Day']);
  await rerender(tabs('Night'));
  // Selection goes by title, so both tabs named "Night" count as selected.
  expect(selected()).toEqual(['Night', 'Night']);
});

test('a section opens and closes by its heading', async () => {
  await render(<CollapseView Heading="BILL" ChildComponent={<Text>Rs. 500</Text>} />);
  // `queryByText` gives null for a missing text, where `getByText` would throw.
  expect(screen.queryByText('Rs. 500')).toBeNull();
  await fireEvent.press(screen.getByTestId('button-header'));
  expect(screen.getByText('Rs. 500')).toBeOnTheScreen();
  await fireEvent.press(screen.getByTestId('button-header'));
  expect(screen.queryByText('Rs. 500')).toBeNull();
});
