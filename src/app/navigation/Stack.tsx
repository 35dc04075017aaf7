import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

/** The application's one stack of screens. */
export const Stack = createNativeStackNavigator<ParamListBase>();
