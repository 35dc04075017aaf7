import { useNavigation, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { showTo } from './showScreen';
import { Text } from '@/components/ui/Text';
import { settings } from '@/config/settings';
import type { HomeNavigation } from '@/components/shared/homePages/types';

const Stack = createNativeStackNavigator();

let opened: [name: string, params: unknown][] = [];

function Elsewhere() {
  const { name, params } = useRoute();
  const navigation = useNavigation<HomeNavigation>();
  return (
    <Text
      onPress={() => {
        opened.push([name, params]);
        if (navigation.canGoBack()) navigation.goBack();
      }}
    >
      Elsewhere
    </Text>
  );
}

/** Shows a part of a page to the user of a number; the named routes lead to a screen that does nothing. */
export const showWidget = (
  mobile: string,
  Widget: ComponentType,
  routes: string[] = [],
  stored?: object,
  params?: object,
) =>
  showTo(
    mobile,
    () => (
      <ConsultDataProvider>
        <Stack.Navigator>
          <Stack.Screen name="Widget" component={Widget} initialParams={params} />
          {routes.map((name) => (
            <Stack.Screen key={name} name={name} component={Elsewhere} />
          ))}
        </Stack.Navigator>
      </ConsultDataProvider>
    ),
    undefined,
    stored,
  );

/** Waits until the user has been reported to have done something, with at least these details. Gives those of the last time. */
export const toldBy = (mobile: string, name: string, details: object = {}) =>
  waitFor(async () => {
    const answer = await fetch(`${settings.localBackend}/dev/events?mobile=${mobile}`);
    const events = (await answer.json()) as { name: string; data?: object }[];
    const told = events.filter((event) => event.name === name).map(({ data = {} }) => data);
    expect(told).toContainEqual(expect.objectContaining(details));
    return told.at(-1);
  });

/** Where the last tap has led. Goes back from there. */
export async function whereItLed() {
  opened = [];
  await fireEvent.press(await screen.findByText('Elsewhere'));
  return opened[0];
}
