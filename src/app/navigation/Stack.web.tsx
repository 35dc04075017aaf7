import {
  createNavigatorFactory,
  DefaultTheme,
  StackRouter,
  useNavigationBuilder,
  type ParamListBase,
} from '@react-navigation/native';
import type { createNativeStackNavigator, NativeStackNavigatorProps } from '@react-navigation/native-stack';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

/**
 * The stack of the phones, as far as a browser can show it: the top screen, and the others hidden below it. The
 * phones' library would bring headers, animations and lists that home does not have, a tenth of its script.
 */
function StackNavigator(navigator: NativeStackNavigatorProps) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, navigator);
  return render(
    <SafeAreaProvider>
      {state.routes.map(({ key }, place) => (
        <View
          key={key}
          aria-hidden={place !== state.index}
          style={[styles.screen, place !== state.index && styles.hidden]}
        >
          {descriptors[key]?.render()}
        </View>
      ))}
    </SafeAreaProvider>,
  );
}

export const Stack = createNavigatorFactory(StackNavigator)() as unknown as ReturnType<
  typeof createNativeStackNavigator<ParamListBase>
>;

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: DefaultTheme.colors.background },
  // With "display: none" a long list would lose its place. "content-visibility" also stops the animations of
  // hidden screens; older browsers ignore it.
  hidden: { visibility: 'hidden', contentVisibility: 'hidden' } as ViewStyle,
});
