/*
 * Runs saveWhatsAppChoice against an automatic mock of the account calls and compares what would
 * be stored with each row's expectation. A row gives the patient's flags, the state of the box and
 * the expected pair, first medicines and then consultations. An undefined pair means that no call
 * may go out.
 */
import { whatsAppUpdateAPICall } from '@/graphql/calls/account';
import { saveWhatsAppChoice } from './saveChoices';

jest.mock('@/graphql/calls/account');

type Given = Parameters<typeof saveWhatsAppChoice>;

test.each([
  ['who gets them already is not asked', { whatsAppConsult: true }, true, undefined],
  ['the page had no box', {}, undefined, undefined],
  ['the box is ticked', {}, true, [true, true]],
  [
    'the box is empty, but the user wants to hear of medicines',
    { whatsAppMedicine: true },
    false,
    [true, false],
  ],
  [
    'the box is ticked, but the user wants none of medicines',
    { whatsAppMedicine: false },
    true,
    [false, true],
  ],
  ['the user ticks the box after a "no"', { whatsAppConsult: false }, true, [true, true]],
  ['the box was ticked for somebody else', { id: 'rohan', whatsAppConsult: false }, true, undefined],
])('messages on WhatsApp: %s', async (_, wanted, whatsAppUpdate, stored) => {
  const patient = { id: 'asha', ...wanted } as Given[1];
  const params = { whatsAppUpdate, patientId: 'asha' } as Given[2];
  await saveWhatsAppChoice({} as Given[0], patient, params, 'checkout', () => {});
  // The slice drops the client and leaves the two answers. Without a call lastCall is undefined,
  // which equals the expected undefined.
  expect(jest.mocked(whatsAppUpdateAPICall).mock.lastCall?.slice(1, 3)).toEqual(stored);
  // Without this, a row that expects no call would see the call of the row before.
  jest.mocked(whatsAppUpdateAPICall).mockClear();
});
