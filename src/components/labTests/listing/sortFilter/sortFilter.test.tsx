/*
 * Checks the sorting by itself, then the bar and the sheets together as a user would work them.
 * For the second part a small component joins both to `useSortFilter` and prints the applied
 * choice as JSON, which the tests read back after each press. This shows what has been applied,
 * apart from what is merely ticked in an open sheet.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '@/components/ui/Text';
import { DiagnosticsCartContext, type DiagnosticsCart } from '@/providers/DiagnosticsCart';
import { sortItems } from './choice';
import { SortFilterSheets } from './SortFilterSheets';
import { TestSortFilterBar } from './TestSortFilterBar';
import { useSortFilter } from './useSortFilter';

/**
 * The data holds the edge cases: two equal prices, a name in lower case, and scores that are
 * missing or no number.
 */
const tests = [
  { id: 1, name: 'Zinc', price: 300, score: '5', count: 1 },
  { id: 2, name: 'albumin', price: 900, score: undefined, count: 3 },
  { id: 3, name: 'Iron', price: 300, score: 'none', count: 12 },
];

// The equal prices of 1 and 3 keep their order in both directions, so high to low gives 2, 1, 3
// and not 2, 3, 1. By popularity the scores count as 5, 0 and 0. Sections and options are matched
// whatever their case.
test.each([
  ['Price', 'Low to High', [1, 3, 2]],
  ['price', 'HIGH TO LOW', [2, 1, 3]],
  ['Name', 'A-Z', [2, 3, 1]],
  ['Name', 'Z-A', [1, 3, 2]],
  ['Popularity', 'High to Low', [1, 2, 3]],
  ['No of tests', 'High to Low', [3, 2, 1]],
])('sorts by %s, %s', (section, option, ids) => {
  const sorted = sortItems(
    tests,
    { section, option },
    {
      price: ({ price }) => price,
      name: ({ name }) => name,
      popularity: ({ score }) => score,
      testCount: ({ count }) => count,
    },
  );
  expect(sorted.map(({ id }) => id)).toEqual(ids);
});

function List({ dealsAreSorted }: { dealsAreSorted: boolean }) {
  const filter = useSortFilter({ dealsAreSorted });
  return (
    <>
      <TestSortFilterBar {...filter.bar} filterHeading="FILTERS" showSortIcon />
      <SortFilterSheets {...filter.sheets} />
      <Text testID="choice">{JSON.stringify(filter.choice)}</Text>
    </>
  );
}

/**
 * Only the categories are given, as the sheets read nothing else from the cart; hence the cast.
 */
const cart = { categoryList: [{ itemTitle: 'Heart' }, { itemTitle: 'Liver' }] } as unknown as DiagnosticsCart;
const show = (dealsAreSorted: boolean) =>
  render(
    <DiagnosticsCartContext value={cart}>
      <List dealsAreSorted={dealsAreSorted} />
    </DiagnosticsCartContext>,
  );
const press = (name: string, role: 'button' | 'checkbox' | 'radio' = 'button') =>
  fireEvent.press(screen.getByRole(role, { name }));
/**
 * JSON leaves out undefined fields, so a choice without a type or a sort is printed without those
 * keys.
 */
const choice = () => JSON.parse(String(screen.getByTestId('choice').props.children)) as object;

test('only what is confirmed counts', async () => {
  await show(false);
  await press('Category');
  await fireEvent.changeText(screen.getByLabelText('Search tests & packages'), 'LIV');
  expect(screen.queryByRole('checkbox', { name: 'Heart' })).toBeNull();
  await press('Liver', 'checkbox');
  await press('Close');
  expect(choice()).toMatchObject({ selectedCategory: [] });

  // Opening the sheet again must not bring back Liver, which was ticked but not confirmed; the
  // disabled button shows that the selection is empty.
  await press('Category');
  expect(screen.getByRole('button', { name: 'DONE' })).toBeDisabled();
  await press('Heart', 'checkbox');
  await press('Liver', 'checkbox');
  await press('DONE');
  expect(choice()).toMatchObject({ selectedCategory: ['Heart', 'Liver'] });
  expect(screen.getByRole('button', { name: 'Category (2)' })).toBeSelected();
  await press('CLEAR ALL: FILTERS');
  expect(choice()).toEqual({ selectedCategory: [], selectedDeal: false });
});

test.each([true, false])(
  'deals with an order of their own (%s) end a sort, and the other way round',
  async (isOwn) => {
    await show(isOwn);
    const sort = { section: 'Name', option: 'Z-A' };
    // The sections are folded whenever the sheet opens, so Name has to be pressed before its radio
    // button can be found.
    const sortByName = async () => {
      await press('Sort');
      await press('Name');
      await press('Z-A', 'radio');
      await press('DONE');
    };
    await sortByName();
    await press('Top Deals');
    // With an order of their own, the deals remove the sort; otherwise both stay applied.
    expect(choice()).toEqual({
      selectedCategory: [],
      selectedDeal: true,
      ...(!isOwn && { selectedSortOptions: sort }),
    });
    await sortByName();
    // The other way round, a confirmed sort switches the deals off only where they have their own
    // order.
    expect(choice()).toMatchObject({ selectedDeal: !isOwn, selectedSortOptions: sort });
  },
);
