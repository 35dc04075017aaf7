/*
 * Opens a form over a home page, each in its own ScreenFrame, and closes the form with a press. It
 * then asks isLateTap whether a tap arriving now would still belong to the closed page.
 */
import { NavigationContainer, type NavigationProp, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from '@/components/ui/Text';
import { isLateTap } from '@/platform/touches';
import { passTime } from '../../../jest/passTime';
import ScreenFrame from './ScreenFrame';

const Stack = createNativeStackNavigator();
const Home = () => <Text>Home</Text>;
function Form() {
  const navigation = useNavigation<NavigationProp<object>>();
  return <Text onPress={() => navigation.goBack()}>SAVE</Text>;
}

test('the second tap on a button that closes its page does nothing on the page below', async () => {
  await render(
    <NavigationContainer initialState={{ index: 1, routes: [{ name: 'Home' }, { name: 'Form' }] }}>
      <Stack.Navigator screenLayout={({ children }) => <ScreenFrame>{children}</ScreenFrame>}>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Form" component={Form} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Time passes first, so that the late tap found below comes from the press and not from the
  // first drawing.
  passTime();
  expect(isLateTap()).toBe(false);
  await userEvent.press(screen.getByText('SAVE'));
  expect(isLateTap()).toBe(true);
  passTime();
  // The block must end by itself, or the page below would stay deaf to taps.
  expect(isLateTap()).toBe(false);
});
