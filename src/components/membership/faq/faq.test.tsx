/*
 * Checks the question list by itself and within its page. The first two tests pass their own data
 * to FAQComponent, covering opening, closing and text decoding; the last mounts the page in a real
 * navigator.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen, userEvent } from '@testing-library/react-native';
import { FAQComponent } from '@/components/shared/plans/faq/FAQComponent';
import { Orvana } from '@/config/strings/membership';
import { SubscriptionFAQ } from './SubscriptionFAQ';

const data = [
  { faqQuestion: 'What does it cost?', faqAnswer: '<p style="color:red">Less than <b>you</b> think</p>' },
  { faqQuestion: 'Who pays?', faqAnswer: 'Your employer' },
];

test('one answer is open at a time', async () => {
  await render(<FAQComponent data={data} />);
  expect(screen.queryByText('Your employer')).toBeNull();
  await userEvent.press(screen.getByText('What does it cost?'));
  // The bold tag splits the answer into separate texts, so the first piece is matched alone. Its
  // inline red must not reach the screen.
  expect(screen.getByText('Less than')).not.toHaveStyle({ color: 'red' });
  await userEvent.press(screen.getByText('Who pays?'));
  screen.getByText('Your employer');
  expect(screen.queryByText('Less than')).toBeNull();
  // A second press on the open question closes it, leaving no answer open.
  await userEvent.press(screen.getByText('Who pays?'));
  expect(screen.queryByText('Your employer')).toBeNull();
});

test('encoded texts are read as far as they can be', async () => {
  // Mixes valid escapes with a bare percent sign and a broken sequence, either of which would make
  // decodeURIComponent throw on the whole string.
  const encoded = [
    { faqQuestion: 'Is%20it%2050%25%20or%2050% off?', faqAnswer: ' %E0%A4%A Yes%2C <b>50%</b>%0A' },
    { faqQuestion: 'Why%3F', faqAnswer: null },
  ];
  await render(<FAQComponent data={encoded} source="diagnostics" />);
  await userEvent.press(screen.getByText('Is it 50% or 50% off?'));
  // The comma is decoded while the broken sequence stays as it was, and with this source the tags
  // appear as plain text. Spaces at the ends aren't checked, since getByText trims by default.
  screen.getByText('%E0%A4%A Yes, <b>50%</b>');
  await userEvent.press(screen.getByText('Why?'));
  // Opening a question whose answer is null must not fail, and it still closes the one before.
  expect(screen.queryByText(/Yes/)).toBeNull();
});

test('the page of questions has those about the membership', async () => {
  // The page calls useNavigation and useRoute, which need a navigator around it. Without the
  // initial type no question would be drawn.
  const Stack = createNativeStackNavigator();
  await render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="SubscriptionFAQ" component={SubscriptionFAQ} initialParams={{ type: 'Orvana' }} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.getByText(Orvana.FAQ[0].faqQuestion)).toBeOnTheScreen();
});
