/*
 * Checks the greeting of a new member with and without savings and an end date.
 */
import { render, screen } from '@testing-library/react-native';
import { AddedOrvanaPlanWithValidity } from './AddedOrvanaPlanWithValidity';

// Covers both forms of an amount, 149.5 with two decimals and 150 with none, and that "purchase"
// is the word when isConsult is absent.
test.each([
  [{ orvanaSavings: 149.5, isConsult: true }, 'You saved ₹149.50 on your consult'],
  [{ orvanaSavings: 150 }, 'You saved ₹150 on your purchase'],
])('tells a new member what the membership was worth: %j', async (props, savings) => {
  const orvanaPlanDetails = { end_date: '2025-03-05' };
  await render(<AddedOrvanaPlanWithValidity {...props} orvanaPlanDetails={orvanaPlanDetails} />);
  expect(screen.getByText(savings)).toBeOnTheScreen();
  expect(screen.getByText('Valid till: 5 March 2025')).toBeOnTheScreen();
});

// Savings of 0 and a membership without an end date must hide their lines but leave the title.
test('greets a new member also before more is known', async () => {
  await render(<AddedOrvanaPlanWithValidity orvanaSavings={0} orvanaPlanDetails={{}} />);
  expect(screen.getByText('Congrats! You have successfully upgraded to Orvana.')).toBeOnTheScreen();
  expect(screen.queryByText(/saved|Valid/)).toBeNull();
});
