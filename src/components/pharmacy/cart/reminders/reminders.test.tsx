/*
 * Covers saving reminders from the sheet down to the rules beneath it. The first test renders the
 * sheet for a customer with two cart lines, works it by hand, and reads the outcome back from the
 * shared store. The other tests call the functions of the model and the content directly with
 * small plain objects, so they need neither a customer nor a rendered screen.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { resetPharmacyCart } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { lines, pharmacyCustomer } from '../../../../../jest/pharmacyCustomer';
import { showTo } from '../../../../../jest/showScreen';
import { renderWhatsAppReminderConfigContent } from './content';
import { changedLines, choiceOf, durationChoices, entriesOf, typedDays } from './model';
import { WhatsappReminderBottomSheet } from './WhatsappReminderBottomSheet';

const cart = () => store.getState().pharmacyCart;
/**
 * Gives one pair for each cart line, in cart order. The lines must have loaded, so the first test
 * calls this after it has waited for both.
 */
const reminders = () =>
  cart().serverCartItems!.map(({ setReminder, reminderDuration }) => [setReminder, reminderDuration]);

test('a reminder is saved for the days that the field shows, and only where something has changed', async () => {
  // The store outlives a single test, so lines left from before could satisfy the wait for two
  // items below.
  await act(() => void store.dispatch(resetPharmacyCart()));
  const { change } = await pharmacyCustomer('9733600011');
  // The stored duration is for one unit: 7.5 days with a quantity of 4 show as 30 days, which is
  // the "1 month" awaited below.
  await act(() =>
    change('ADD_TO_CART', {
      medicineOrderCartLineItems: lines({ vitamins: 2, paracetamol: 4 }).map((line, at) => ({
        ...line,
        isReminderSet: at === 1,
        reminderDuration: at === 1 ? 7.5 : null,
      })),
    }),
  );
  await waitFor(() => expect(cart().serverCartItems).toHaveLength(2));
  const close = jest.fn();
  await showTo('9733600011', () => <WhatsappReminderBottomSheet setShowConfigureOverlay={close} />);
  const proceed = () => screen.getByTestId('button-PROCEED');
  await screen.findByText('1 month');

  const [vitamins] = screen.getAllByRole('checkbox');
  // Vitamins had no duration, so switching the reminder on leaves it without days. Until they are
  // filled in, the sheet can neither be saved nor closed by its backdrop.
  await userEvent.press(vitamins!);
  expect(proceed()).toBeDisabled();
  await userEvent.press(screen.getByTestId('reminders-backdrop', { includeHiddenElements: true }));
  expect(close).not.toHaveBeenCalled();

  const choose = async (name: string) => {
    await userEvent.press(screen.getAllByTestId('skuReminderList')[0]!);
    await userEvent.press(await screen.findByRole('menuitem', { name }));
  };
  // Held on to so that the test can see it leave: a listed duration removes the field, and "Other"
  // mounts a new one that has to be looked up again.
  const typed = screen.getByTestId('textInput-reminderDays');
  await fireEvent.changeText(typed, '7');
  await choose('2 weeks');
  expect(typed).not.toBeOnTheScreen();
  await choose('Other');
  const field = screen.getByTestId('textInput-reminderDays');
  await fireEvent.changeText(field, '7');
  await fireEvent.changeText(field, '7a');
  // Each event carries the whole text, so this replaces the earlier one. The 75 days are split
  // over 2 units and stored as 37.5.
  await fireEvent.changeText(field, '75');
  // Without leaving the field first.
  await userEvent.press(proceed());
  expect(close).toHaveBeenCalledWith(false);
  await waitFor(() =>
    expect(reminders()).toEqual([
      [true, 37.5],
      [true, 7.5],
    ]),
  );
});

const item = { sku: 'A', name: 'A', quantity: 2, setReminder: true, reminderDuration: 15 };
type Lines = Parameters<typeof entriesOf>[0];
const entries = (...items: object[]) => entriesOf(items as unknown as Lines, () => 2);

test('a reminder that is only switched off keeps its days of one unit, whatever the quantity is now', () => {
  // The line says 2 and the lookup says 3. Converting with one and back with the other would give
  // 5 or 11.25 instead of 7.5.
  const before = entriesOf([{ ...item, reminderDuration: 7.5 }] as unknown as Lines, () => 3);
  const [line] = changedLines([{ ...before[0]!, isOn: false }], before);
  expect(line?.reminderDuration).toBe(7.5);
});

test('what is as it was is not sent, and gifts are left alone', () => {
  // A stays as it was and drops out, B is switched off and is sent with its 15 days, and the gift
  // never becomes an entry.
  const before = entries(item, { ...item, sku: 'B' }, { ...item, sku: 'gift', freeProduct: true });
  expect(before).toHaveLength(2);
  const now = before.map((entry) => (entry.sku === 'B' ? { ...entry, isOn: false } : entry));
  expect(changedLines(now, before)).toEqual([
    { medicineSKU: 'B', quantity: 2, isReminderSet: false, reminderDuration: 15 },
  ]);
});

// Neither 25 nor 0 is a listed duration, so both fall to "Other".
test.each([
  [30, '1 month'],
  [25, 'Other'],
  [0, 'Other'],
])('%i days are called "%s"', (days, label) => expect(choiceOf(days, durationChoices())?.value).toBe(label));

// JavaScript lists whole-number keys in ascending order ahead of keys such as "-1", so the order
// written here does not decide the result. Without any json the 11 usual choices remain.
test('published durations take the place of the usual ones', () => {
  const json = { '-1': 'Own', '90': 'A quarter', '30': 'A month' };
  const published = durationChoices({ DROPDOWN_TEXT: { 'content-type': 'json', json } });
  expect(published.map(({ key }) => key)).toEqual([30, 90, -1]);
  expect(durationChoices({ DROPDOWN_TEXT: { 'content-type': 'json' } })).toHaveLength(11);
});

// An empty field counts as 0 days, while undefined marks text that is refused. Three digits are
// the limit: 999 passes and 1000 does not.
test.each([
  ['999', 999],
  ['', 0],
  ['1000', undefined],
  ['-1', undefined],
])('the field for days makes %j of %j', (text, days) => expect(typedDays(text)).toBe(days));

// A template block without a template still reads as empty text, whereas a block of type none, or
// no block, gives undefined even if it holds text.
test.each([
  [{ 'content-type': 'template', template: 'Remind <BELL_ICO>me' }, 'Remind me'],
  [{ 'content-type': 'template' }, ''],
  [{ 'content-type': 'text', text: 'As it is' }, 'As it is'],
  [{ 'content-type': 'none', text: 'Hidden' }, undefined],
  [undefined, undefined],
])('the block %j reads %j', (block, text) => expect(renderWhatsAppReminderConfigContent(block)).toBe(text));
