/*
 * Checks how ScreenEdges shares out the window's edges and how a page colours the strip behind the
 * clock. WindowEdges supplies fixed edges, 47 at the top and 34 at the bottom, so the results do
 * not depend on a device. The second test moves between two pages to see the colour come and go.
 */
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen, userEvent } from '@testing-library/react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { useLightStatusBar } from '@/components/ui/useLightStatusBar';
import { WindowEdges } from '@/components/ui/windowEdges';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { ScreenEdges } from './ScreenEdges';

/**
 * Prints the top inset that a component sees at its place in the tree.
 */
const Told = ({ by }: { by: string }) => <Text>{`${by} ${useSafeAreaInsets().top}`}</Text>;

test('a screen begins below the clock, and a layer over it knows where that is', async () => {
  await render(
    <WindowEdges value={{ top: 47, right: 0, bottom: 34, left: 0 }}>
      <ScreenEdges>
        <Told by="screen" />
        <Overlay name="Layer">
          <Told by="layer" />
        </Overlay>
      </ScreenEdges>
    </WindowEdges>,
  );
  expect(screen.root).toHaveStyle({ paddingTop: 47, paddingBottom: 34 });
  // The padding has already used up the 47, so the screen's content is told 0 and does not keep
  // clear twice. The overlay lies over the whole window and needs the full 47 again.
  expect(screen.getByText('screen 0')).toBeOnTheScreen();
  expect(screen.getByText('layer 47')).toBeOnTheScreen();
});

function Dark() {
  const navigation = useNavigation<Navigation>();
  useLightStatusBar('#123456');
  return <Text onPress={() => navigation.navigate(AppRoutes.MyAccount)}>Go on</Text>;
}

function Light() {
  const navigation = useNavigation();
  return <Text onPress={() => navigation.goBack()}>Go back</Text>;
}

// One ScreenEdges surrounds the whole navigator here, so both pages share a single strip. A colour
// that Dark did not take back would still show over Light.
test('a dark page colours what lies behind the clock, while it is in front', async () => {
  const Stack = createNativeStackNavigator();
  await render(
    <WindowEdges value={{ top: 47, right: 0, bottom: 34, left: 0 }}>
      <ScreenEdges>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Dark" component={Dark} />
            <Stack.Screen name={AppRoutes.MyAccount} component={Light} />
          </Stack.Navigator>
        </NavigationContainer>
      </ScreenEdges>
    </WindowEdges>,
  );
  expect(screen.getByTestId('statusBar')).toHaveStyle({ height: 47, backgroundColor: '#123456' });
  await userEvent.press(screen.getByText('Go on'));
  // Dark stays open below the new page, so the strip must go when the page loses its place in
  // front, not when it is closed.
  expect(screen.queryByTestId('statusBar')).toBeNull();
  await userEvent.press(screen.getByText('Go back'));
  expect(screen.getByTestId('statusBar')).toBeOnTheScreen();
});
