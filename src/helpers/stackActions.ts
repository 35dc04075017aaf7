import { StackActions } from '@react-navigation/native';
import type { Given } from '@/common/navigation';
import type { RouteName } from '@/common/routes';

// For `navigation.dispatch`, where the caller may stand on a tab: only the stack around it can do these.

export const pushed = <Name extends RouteName>(name: Name, ...[params]: Given<Name>) =>
  StackActions.push(name, params);

export const replaced = <Name extends RouteName>(name: Name, ...[params]: Given<Name>) =>
  StackActions.replace(name, params);
