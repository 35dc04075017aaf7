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
])('messages on WhatsApp: %s', async (_, wanted, whatsAppUpdate, stored) => {
  const patient = { id: 'asha', ...wanted } as Given[1];
  await saveWhatsAppChoice({} as Given[0], patient, { whatsAppUpdate } as Given[2], 'checkout', () => {});
  expect(jest.mocked(whatsAppUpdateAPICall).mock.lastCall?.slice(1, 3)).toEqual(stored);
  jest.mocked(whatsAppUpdateAPICall).mockClear();
});
