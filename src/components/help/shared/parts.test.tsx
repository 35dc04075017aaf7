/*
 * Tests the refund details, the chat about an enquiry and the saved enquiry by what they lead to.
 * The first two show a component in the widget frame, press buttons by their accessible name and
 * look at the route or the address that follows. The last one works on the storage alone and
 * renders nothing.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { showWidget, whereItLed } from '@/components/home/widgets/testFrame';
import { storage } from '@/platform/storage';
import { getNeedHelpQuery, saveNeedHelpQuery } from './lastTicket';
import { PreviousQuery } from './PreviousQuery';
import { RefundDetails } from './RefundDetails';

// Gives each test here 30 seconds in place of Jest's default of five.
jest.setTimeout(30_000);

/**
 * Waits until the button is there, so a test can press right after showing the component.
 */
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));

test('a refund tells what came back, and leads to its state', async () => {
  const refund = {
    refundAmount: 120.5,
    createdDate: '2024-03-05T10:00:00',
    orderId: 7200,
    refundId: 'R1',
    refundStatus: 'REFUND_REQUEST_RAISED',
  };
  const { OneVeloraMembership, RefundStatus } = AppRoutes;
  await showWidget('9729000121', () => <RefundDetails refunds={[refund]} />, [
    OneVeloraMembership,
    RefundStatus,
  ]);
  await screen.findByText(/^Refund of Amount Rs 120\.5 has .* order on Tue Mar 05 2024 and/);
  await press('REFUND STATUS');
  // The refund above has no payment mode, so the route gets an empty one, and createdDate arrives
  // as initiationDate.
  expect(await whereItLed()).toEqual([
    RefundStatus,
    {
      orderAutoId: 7200,
      refundAmount: 120.5,
      refundId: 'R1',
      initiationDate: refund.createdDate,
      paymentMode: '',
      refundStatus: 'REFUND_REQUEST_RAISED',
    },
  ]);
  await press(/^Click here/);
  expect((await whereItLed())?.[0]).toBe(OneVeloraMembership);
});

test('the chat about an enquiry begins with the whole question', async () => {
  // openChat opens an address only after this has said yes; both calls are replaced, so no real
  // chat is opened.
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  // Unescaped, the & in this id would end the text parameter and the # the whole query.
  await showWidget('9729000122', () => <PreviousQuery query={{ orderType: 'CONSULT', orderId: 'A&B#1' }} />);
  await press('CHAT WITH US');
  // The press does not wait for the chat, so openURL is called some time after it.
  await waitFor(() => expect(open).toHaveBeenCalled());
  expect(new URL(open.mock.calls[0]![0]).searchParams.get('text')).toBe(
    'I want to know the status of my Help_Ticket regarding Appointment ID - A&B#1',
  );
});

test('the device knows the latest enquiry alone', async () => {
  // Emptied first, so that the check for undefined does not depend on what was stored earlier.
  await storage.removeMany(await storage.allKeys());
  expect(await getNeedHelpQuery()).toBeUndefined();
  const ticket = { orderId: '1', orderType: 'PHARMACY', createdDate: '2024-03-05' };
  await saveNeedHelpQuery(ticket);
  // The second save differs in its order id alone, which shows that it replaces the first.
  await saveNeedHelpQuery({ ...ticket, orderId: '2' });
  expect(await getNeedHelpQuery()).toEqual({ ...ticket, orderId: '2' });
});
