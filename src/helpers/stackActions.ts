import { StackActions } from '@react-navigation/native';
import type { Given, ScreenName } from '@/common/navigation';

// For `navigation.dispatch`, where the caller may stand on a tab: only the stack around it can do these.

export const pushed = <Name extends ScreenName>(name: Name, ...[params]: Given<Name>) =>
  StackActions.push(name, params);

export const replaced = <Name extends ScreenName>(name: Name, ...[params]: Given<Name>) =>
  StackActions.replace(name, params);
