/*
 * Follows one fixed path through the menus, in which each step needs the screen left by the last,
 * then answers the payment with Pay and expects a text that begins with SUCCESS!.
 */
import type { Journey } from '../journey.ts';

/** A vaccination is chosen from menus, paid and booked. */
const vaccination: Journey = async (start) => {
  const user = start();
  await user.signIn('9800000094');
  await user.tap('Book Covid Vaccination');
  await user.tap('VACCINATION BOOKING');
  await user.tap('BOOK A SLOT');
  await user.tap(/^Asha Rao/);
  await user.tap('DONE');
  await user.tap('Search city');
  await user.tap('Delhi', 0);
  await user.tap(/^Velora Hospitals/, 4);
  await user.tap('Choose slot');
  await user.tap(/₹/, 0);
  await user.tap('Proceed');
  await user.tap('Proceed to Pay');
  await user.tap('NetBanking');
  await user.tap('Deccan Bank');
  await user.answer('Pay');
  await user.see(/^SUCCESS!/);
};

export default vaccination;
