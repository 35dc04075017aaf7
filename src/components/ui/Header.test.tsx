/*
 * Checks the number on the cart button and what may stand on either side of the header. The cart
 * test wraps the header in a store with a fixed `pharmacyCart`, a navigation container and a
 * context for the lab tests; the other test shows no cart and renders the header alone.
 */
import { NavigationContainer } from '@react-navigation/native';
import { configureStore } from '@reduxjs/toolkit';
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { LabTestCartCount } from '@/providers/kitContexts';
import { Header } from './Header';
import { Text } from './Text';

test.each([
  [2, 3, '5'],
  [0, 0, undefined],
])('the cart button counts %i medicines and %i lab tests', async (medicines, tests, shown) => {
  // Only the length of the list matters, so its entries stay undefined. Zero medicines are given
  // as null, not as an empty list.
  const serverCartItems = medicines ? Array.from({ length: medicines }) : null;
  const store = configureStore({ reducer: { pharmacyCart: () => ({ serverCartItems }) } });
  await render(
    <Provider store={store}>
      <NavigationContainer>
        <LabTestCartCount value={tests}>
          <Header showCartIcon />
        </LabTestCartCount>
      </NavigationContainer>
    </Provider>,
  );
  expect(screen.getByTestId('button-cart')).toBeOnTheScreen();
  // '5' becomes the number 5, while undefined passes through `&&` unchanged and so matches a count
  // that is not drawn.
  expect(screen.queryByTestId('count')?.props.children).toBe(shown && Number(shown));
});

test('a text takes the place of the left icon; the right icon may be anything', async () => {
  await render(<Header leftIcon="backArrow" leftText={{ title: 'CANCEL' }} rightIcon={<Text>Mine</Text>} />);
  expect(screen.getByText('CANCEL')).toBeOnTheScreen();
  expect(screen.queryByTestId('button-logoOrBAck')).toBeNull();
  expect(screen.getByText('Mine')).toBeOnTheScreen();
});
