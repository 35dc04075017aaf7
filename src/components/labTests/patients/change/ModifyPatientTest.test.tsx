/*
 * Runs the page inside a real navigation stack with a signed-in user and checks what reaches the
 * shared cart, and when. The helper open books two tests for Asha, finds a free slot and walks
 * through the pages that lie below this one. The tests then press as a user would and compare the
 * cart and the stack, once for a new booking and once for a placed order.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { askForAddresses } from '@/components/shared/addresses/savedAddresses';
import { diagnosticGetCustomizedSlotsV2 } from '@/graphql/calls/labTests';
import { createSlotInput } from '@/helpers/labTests/lines';
import type { DiagnosticSlot } from '@/providers/diagnosticsCartValues';
import { disturb } from '../../../../../jest/showScreen';
import { signInForTests } from '../../../../../jest/signIn';
import { cbc, hcg, press, startWith } from '../testFrame';
import { ModifyPatientTest } from './ModifyPatientTest';

const elsewhere = ['TestSlotSelection', 'ReviewOrder', 'TESTS'];
/**
 * Three days ahead, as 86,400,000 ms are 24 hours. The slots are asked for on this day, and the
 * chosen slot carries it as its date.
 */
const day = new Date(Date.now() + 3 * 86_400_000);

/** Opens the page from the review of a booking for Asha, whose samples are collected at a free time. */
async function open(mobile: string, isModifyFlow = false) {
  const { client } = await signInForTests(mobile);
  const app = await startWith(mobile, { ModifyPatientTest }, elsewhere, [cbc, hcg]);
  const [asha] = app.family();
  const [selectedAddress] = await askForAddresses(client, asha.id);
  const carts = [{ patientId: asha.id, cartItems: [cbc, hcg] }];
  const input = createSlotInput(selectedAddress!, { cityId: 9, stateId: 36 }, carts, { isMember: false });
  const { data } = await diagnosticGetCustomizedSlotsV2(
    client,
    input.addressObject,
    input.lineItems,
    input.total,
    day.toLocaleDateString('en-CA'),
    input.serviceabilityObj,
  );
  // The last of the day is the least likely to be booked by other tests meanwhile.
  const { slotDetail } = data.getCustomizedSlotsv2!.available_slots!.findLast((one) => !one?.isPaidSlot)!;
  // The charge of 70 is made up on purpose: a later test expects 0 and so can see that the slot
  // was replaced.
  const slot: DiagnosticSlot = {
    internalSlots: slotDetail!.internalSlots!,
    distanceCharges: 70,
    isPaidSlot: false,
    slotStartTime: slotDetail!.slotDisplayTime!,
    slotEndTime: slotDetail!.slotDisplayTime!,
    date: day.getTime(),
    selectedDate: day,
  };
  await act(async () => {
    // The two flows keep their booking in different places of the cart, and the page writes back
    // to the same place.
    if (isModifyFlow) app.cart().setModifiedPatientCart(carts);
    else app.cart().setPatientCartItems(carts);
    app.cart().setDiagnosticSlot(slot);
  });
  // The pages are opened one after the other so that the stack has TestSlotSelection and
  // ReviewOrder below this page. Going back and popping to the slots depend on them.
  await app.open('TestSlotSelection');
  await app.open('ReviewOrder');
  await app.open('ModifyPatientTest', { initialCartMapping: carts, selectedAddress, isModifyFlow });
  await screen.findByText('MODIFY PATIENTS');
  return { ...app, slot };
}

test('changes the booking once it is confirmed, and keeps the time that is still free', async () => {
  const app = await open('9700300611');
  await press(/Rohan Rao/);
  // The press has changed the pending booking only, so the shared cart still has Asha alone.
  expect(app.booked()).toEqual({ Asha: ['CBC', 'Beta hCG'] });
  // The first try has no connection. The alert appears and the page stays open, so the same button
  // works again after reconnecting.
  const reconnect = disturb('getCustomizedSlotsv2', 'noConnection');
  const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  await press('UPDATE AND PROCEED');
  await waitFor(() => expect(told).toHaveBeenCalled());
  reconnect();
  await press('UPDATE AND PROCEED');
  await waitFor(() => expect(app.stack()).toEqual(['Start', 'TestSlotSelection', 'ReviewOrder']));
  // Rohan comes in with CBC alone, although the cart has both tests.
  expect(app.booked()).toEqual({ Rohan: ['CBC'], Asha: ['CBC', 'Beta hCG'] });
  // The slot is the one from the new answer: the same time, but with a charge of 0 in place of 70.
  expect(app.cart().diagnosticSlot).toEqual({ ...app.slot, distanceCharges: 0 });
});

test('drops what was changed when more tests are added in place of a confirmation', async () => {
  const app = await open('9700300615');
  await press(/Rohan Rao/);
  await press(/^ADD TESTS/i);
  await waitFor(() => expect(app.stack().at(-1)).toBe('TESTS'));
  // Rohan was added on the page but never confirmed, so leaving it another way loses him.
  expect(app.booked()).toEqual({ Asha: ['CBC', 'Beta hCG'] });
});

test('leads back to the slots when the time has gone', async () => {
  const app = await open('9700300612');
  // No offered slot contains the internal slot "gone", so the search for the same time finds
  // nothing.
  await act(async () => app.cart().setDiagnosticSlot({ ...app.slot, internalSlots: ['gone'] }));
  await press('UPDATE AND PROCEED');
  await waitFor(() => expect(app.stack()).toEqual(['Start', 'TestSlotSelection']));
  expect(app.cart().diagnosticSlot).toBeUndefined();
});

test('no more patients than an order may have', async () => {
  const app = await open('9700300613');
  // Asha alone already fills a limit of 1, so adding Rohan has to be refused.
  await act(async () => app.cart().setMaxPatientSelectionCount(1));
  await press(/Rohan Rao/);
  await screen.findByText('You can add only 1 patients. Please remove extra patients');
  // These are the two tests of Asha. More checkboxes would mean that Rohan was added after all.
  expect(screen.getAllByRole('checkbox')).toHaveLength(2);
});

test('of an order that is changed only the patient is there, who chooses among the new tests', async () => {
  const app = await open('9700300614', true);
  expect(screen.queryByText(/Rohan Rao/)).toBeNull();
  // Reads the shared cart, not the pending booking, to show when the change is handed over.
  const selected = () => app.cart().modifiedPatientCart[0]?.cartItems.map(({ isSelected }) => isSelected);
  await press(/^CBC/, 'checkbox');
  await press(/^Beta/, 'checkbox');
  // With both tests unticked the patient is no longer chosen. Her checkboxes go, and without a
  // selected test the button is disabled.
  expect(screen.queryByRole('checkbox')).toBeNull();
  expect(screen.getByRole('button', { name: 'UPDATE AND PROCEED' })).toBeDisabled();
  await press(/Asha Rao/);
  await press(/^CBC/, 'checkbox');
  // Several presses later the shared cart is still as it was. It turns to false for CBC after the
  // update below.
  expect(selected()).toEqual([true, true]);
  await press('UPDATE AND PROCEED');
  await waitFor(() => expect(app.stack().at(-1)).toBe('ReviewOrder'));
  expect(selected()).toEqual([false, true]);
});
