/*
 * Shows the whole wallet page twice: once with its data, and once with the loyalty request cut
 * off, where dashes must stand in place of a balance.
 */
import { screen } from '@testing-library/react-native';
import { disturb, showTo } from '../../../../jest/showScreen';
import { getHealthCredits } from '@/helpers/payments/healthCredits';
import { OneVeloraMembership } from './OneVeloraMembership';

/**
 * Spread into the find queries as their options argument, where undefined leaves the defaults.
 */
const patience = [undefined] as const;

test('the wallet of the chosen profile, with what each purchase brought', async () => {
  await showTo('9816301731', OneVeloraMembership);
  await screen.findByText('Gold Member', ...patience);
  expect(screen.getByTestId('availableHC')).toHaveTextContent('420.00');
  // Home shows the same balance from now on.
  expect(await getHealthCredits()).toMatchObject({ healthCredit: 420 });
  // The purchases load apart from the balance, so they are awaited on their own.
  expect((await screen.findAllByTestId('earned', ...patience)).length).toBeGreaterThan(0);
});

test('what cannot be loaded is not told as nothing', async () => {
  disturb('getOneVeloraUser', 'noConnection');
  await showTo('9816301732', OneVeloraMembership);
  await screen.findByText('Something went wrong, please try again after sometime', ...patience);
  expect(screen.getByTestId('availableHC')).toHaveTextContent('--');
  // Without a known tier the card has no title.
  expect(screen.queryByTestId('memberTier')).toBeNull();
  expect(screen.queryByText('You have no transactions')).toBeNull();
});
