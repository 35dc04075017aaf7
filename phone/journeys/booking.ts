/*
 * Takes one phone with unaltered answers from sign-in to a paid booking, where each awaited step
 * acts on the screen that the step before has brought up.
 */
import type { Journey } from '../journey.ts';

/** A doctor is found, booked and paid by card. */
const booking: Journey = async (start) => {
  const user = start();
  await user.signIn('9700000091');
  await user.tap('Consult');
  await user.type(/Search Doctors/, 'Imran');
  await user.tap(/Dr. Imran Menon/, 0);
  await user.tap(/Book Video Consult/i);
  // Accepts "Fri, Few Available" but neither "Today, Available" nor "Fri, Not Available".
  await user.tap(/^(?!Today).+, (Few )?Available$/, 0);
  await user.tap('PROCEED');
  await user.see(/HEALTHY50 applied/);
  await user.tap('Asha');
  await user.tap(/^PAY ₹/);
  await user.tap('Pay with a New Card');
  await user.type('Card Number', '4111111111111111');
  await user.type('Name on Card', 'Asha Rao');
  await user.type(/^Exp Date/, '12/39');
  await user.type('CVV', '123');
  await user.tap(/^SUBMIT AND PAY/);
  await user.answer('Pay');
  await user.see('Payment Successful');
};

export default booking;
