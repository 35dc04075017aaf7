/*
 * Renders the category and search listings and works them as a user would: sorting, filtering,
 * leaving the filters and losing the connection. Most tests show a screen with showTo, wait for
 * its first products and then press; disturb makes requests fail or answer differently, and the
 * function it returns undoes that. The last test leaves the screens out and drives useListing
 * through a tiny component.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { tellNews } from '@/common/news';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { passTime } from '../../../../jest/passTime';
import { disturb, showTo } from '../../../../jest/showScreen';
import { Text } from '@/components/ui/Text';
import type { Product } from '../productCards/model';
import type { FilterGroup } from './filter/model';
import { MedicineListing } from './MedicineListing';
import { MedicineSearchListing } from './MedicineSearchListing';
import { useListing } from './useListing';

beforeEach(async () => {
  passTime();
  // The store is one object for the whole file, so a cart filled in one test would otherwise still
  // be there in the next.
  await act(() => void store.dispatch(resetPharmacyCart()));
});

const Category = () => (
  <DiagnosticsCartProvider>
    <MedicineListing />
  </DiagnosticsCartProvider>
);
const Search = () => (
  <DiagnosticsCartProvider>
    <MedicineSearchListing />
  </DiagnosticsCartProvider>
);

/**
 * Waits for the button to appear, so a press may directly follow a step that is still loading.
 */
const press = async (name: string) => userEvent.press(await screen.findByTestId(name));
/**
 * The cards in the order shown. It throws while there is no card, which waitFor takes as a reason
 * to try again.
 */
const names = () =>
  screen.getAllByTestId(/^button-product-/).map((card) => JSON.stringify(card.props.testID));

test('a part of a category can be sorted, filtered in vain, and left again', async () => {
  await showTo('9733500011', Category, { categoryName: 'heart-blood-pressure' });
  await screen.findByText(/44 Products/);
  await userEvent.press(screen.getByText('Telmisartan'));
  await screen.findByText(/ 6 Products/);
  const before = names();

  await press('button-Sort By');
  await userEvent.press(screen.getByText('Price: High to Low'));
  expect(screen.getByText(/ 6 Products/)).toBeOnTheScreen();
  // Sorting leaves the count at 6, so only a different first card shows that the new order has
  // arrived.
  await waitFor(() => expect(names()[0]).not.toBe(before[0]));

  await press('button-Filter By');
  await press('button-filterMenu-Price');
  await userEvent.clear(screen.getByTestId('textInput-Max'));
  // The 'x' is refused and '1' stays, which makes the range 0 to 1, too narrow for any of these
  // products.
  await userEvent.type(screen.getByTestId('textInput-Max'), '1x');
  expect(screen.getByTestId('textInput-Max')).toHaveDisplayValue('1');
  // The draft differs from what is applied, so closing asks first instead of leaving.
  await userEvent.press(screen.getByLabelText('Close'));
  await userEvent.press(await screen.findByText('APPLY CHANGES'));
  await screen.findByText(/No results found/);
  await userEvent.press(screen.getByText(/Click here/));
  await screen.findByText(/44 Products/);
  await userEvent.press(screen.getByText('Losartan'));
  // The space before the single digit keeps "44 Products" from matching.
  await screen.findByText(/ [1-9] Products/);
});

test('a part of a category that has failed to load does not show the whole one in its place', async () => {
  await showTo('9733500016', Category, { categoryName: 'heart-blood-pressure' });
  await screen.findByText(/44 Products/);
  // Set only after the whole category has loaded, so that the request for the part is the one to
  // fail.
  disturb('page_id', 'noConnection');
  await userEvent.press(screen.getByText('Telmisartan'));
  await userEvent.press(await screen.findByText('OK, GOT IT'));
  // The query variant gives an empty list where names() would throw.
  expect(screen.queryAllByTestId(/^button-product-/)).toEqual([]);
  expect(screen.queryByText(/44 Products/)).toBeNull();
});

test('a category opens by being chosen, and each of its parts filters', async () => {
  await showTo('9733500013', Category, { categoryName: 'heart-blood-pressure' });
  await screen.findByText(/44 Products/);
  await press('button-Filter By');
  await press('button-filterMenu-Category');
  // Needs exactly one match: the parts have no boxes on the screen until their category is open.
  const category = await screen.findByTestId(/^button-filter-/);
  await userEvent.press(category);
  await press('button-filter-Telmisartan');
  // Takes out only the category's own id. The part is still held, so it alone is applied and gives
  // the 6 products.
  await userEvent.press(category);
  await press('button-APPLY');
  expect(await screen.findByText(/ 6 Products/)).toBeOnTheScreen();

  await press('button-Filter By');
  await press('button-filterMenu-Category');
  // Joins the part applied before, so the list now covers both.
  await press('button-filter-Losartan');
  await press('button-APPLY');
  await waitFor(() => expect(screen.queryByText(/ 6 Products/)).toBeNull());
  // None of several parts stands for the list: its chip narrows it down.
  await userEvent.press(screen.getByText('Telmisartan'));
  expect(await screen.findByText(/ 6 Products/)).toBeOnTheScreen();
});

test('the brands of a category that have failed to load come when it is chosen again', async () => {
  await showTo('9733500017', Category, { categoryName: 'heart-blood-pressure' });
  await screen.findByText(/44 Products/);
  await press('button-Filter By');
  await press('button-filterMenu-Category');
  // Opening the category chooses it as a whole, which loads no brands yet; the first request for
  // them comes with the press on a part.
  await userEvent.press(await screen.findByTestId(/^button-filter-/));
  disturb('page_id', 'noConnection');
  await press('button-filter-Telmisartan');
  const values = [{ value: 'Cardonel', label: 'Cardonel' }];
  const odd = { attribute: 'product_brand', name: 'Brand', values: '' };
  // The first entry has a text where a list of values belongs, and must be passed over for the
  // usable one after it.
  disturb('page_id', () => ({ filters: [odd, { attribute: 'brand', name: 'Brand', values }] }));
  // This press takes the part back, but the category itself is still held. Its id is the one
  // already asked for, so the brands are loaded once more.
  await press('button-filter-Telmisartan');
  await press('button-filterMenu-Brand');
  expect(await screen.findByText('Cardonel')).toBeOnTheScreen();
});

test('a search whose filters leave nothing offers an order by prescription', async () => {
  await showTo('9733500014', Search, { searchText: 'metformin' });
  await press('button-Filter By');
  await press('button-filterMenu-Price');
  const field = (name: string) => screen.getByTestId(`textInput-${name}`);
  // In a search an emptied end becomes '0' at once; a digit typed after it gives '09', for
  // example, which is kept as '9'.
  await userEvent.clear(field('Min'));
  await userEvent.type(field('Min'), '90000');
  await userEvent.clear(field('Max'));
  // No price lies from 90000 up to 500, so the range leaves no product.
  await userEvent.type(field('Max'), '500');
  await userEvent.press(screen.getByLabelText('Close'));
  await userEvent.press(await screen.findByText('APPLY CHANGES'));
  expect(await screen.findByText('Order via Prescription')).toBeOnTheScreen();
});

test('a dialog tells of a search that has failed; the medicines come with the connection', async () => {
  // Set before the screen is shown, so that the very first search fails.
  const restore = disturb('metformin', 'noConnection');
  await showTo('9733500012', Search, { searchText: 'metformin' });
  await screen.findByText('Oops! seems like we are having an issue. Please try again.');
  // A failure must not be told as a search that found nothing.
  expect(screen.queryByText(/could not be found/)).toBeNull();
  // The connection has to be back before the news is told, or the new attempt would fail as well.
  restore();
  await act(() => tellNews());
  await waitFor(() => expect(names().length).toBeGreaterThan(0));
});

test('the medicines stay where another order has failed to load, and one can be chosen anew', async () => {
  await showTo('9733500015', Search, { searchText: 'metformin' });
  await waitFor(() => expect(names().length).toBeGreaterThan(0));
  const before = names();
  const restore = disturb('metformin', 'noConnection');
  const sortBy = async (name: string) => {
    await press('button-Sort By');
    await userEvent.press(await screen.findByText(name));
  };
  await sortBy('Price: Low to High');
  await userEvent.press(await screen.findByText('OK, GOT IT'));
  // The old products stay, in their old order.
  expect(names()).toEqual(before);
  restore();
  await sortBy('Price: High to Low');
  await waitFor(() => expect(names()).not.toEqual(before));
});

test('every page of a list is asked for with the filters as they were chosen', async () => {
  const asked: (readonly FilterGroup[])[] = [];
  const brand: FilterGroup = { id: 'brand', title: 'Brand', isMulti: true, values: [] };
  function List() {
    const { list } = useListing({
      tag: 'List',
      opening: { selection: { brand: ['A', 'B'] } },
      page: { name: 'Category', category: '' },
      // Each page brings one product of a total of two, so a second page is left to ask for. The
      // answer also offers a group that was not known when the first page was asked for.
      async ask({ groups }, page) {
        asked.push(groups);
        return { products: [{ sku: String(page) } as Product], total: 2, sortings: [], groups: [brand] };
      },
    });
    // A press stands for scrolling to the end of the list.
    return <Text onPress={list.reachEnd}>{`${list.products.length} shown`}</Text>;
  }
  await showTo('9733500014', List);
  await userEvent.press(await screen.findByText('1 shown'));
  await screen.findByText('2 shown');
  // The second page gets the groups of the first request, not those of its answer. Groups decide
  // in which form a choice is sent, so a change between pages could mix two differently filtered
  // lists.
  expect(asked).toEqual([[], []]);
});
