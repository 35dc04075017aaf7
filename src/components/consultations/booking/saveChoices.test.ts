import { whatsAppUpdateAPICall } from '@/graphql/calls/account';
import { saveWhatsAppChoice } from './saveChoices';

jest.mock('@/graphql/calls/account');

type Given = Parameters<typeof saveWhatsAppChoice>;

test.each([
  ['the box was left empty by somebody who was never asked', null, false, undefined],
  ['the box was left as it was answered before', true, true, undefined],
  ['the page had no box', true, undefined, undefined],
  ['the user has ticked it', null, true, [true, true]],
  ['the user has emptied it, but wants to hear of medicines', true, false, [true, false]],
])('messages on WhatsApp: %s', async (_, whatsAppConsult, whatsAppUpdate, stored) => {
  const patient = { id: 'asha', whatsAppConsult, whatsAppMedicine: whatsAppConsult } as Given[1];
  await saveWhatsAppChoice({} as Given[0], patient, { whatsAppUpdate } as Given[2], 'checkout', () => {});
  expect(jest.mocked(whatsAppUpdateAPICall).mock.lastCall?.slice(1, 3)).toEqual(stored);
  jest.mocked(whatsAppUpdateAPICall).mockClear();
});
