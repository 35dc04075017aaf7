import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

/** What each screen is opened with. The `routes.ts` of the product lines and of the tab bar fill it. */
// oxlint-disable-next-line typescript/no-empty-object-type, typescript/no-empty-interface
export interface RouteParams {}

/** The names that lead to a screen. */
export type ScreenName = keyof RouteParams;

export type ParamsOf<Name extends ScreenName> = RouteParams[Name];

/** The parameters of a screen as arguments: left out only where the screen does without. */
export type Given<Name extends ScreenName, More extends unknown[] = []> =
  undefined extends ParamsOf<Name>
    ? [params?: ParamsOf<Name>, ...more: Partial<More>]
    : [params: ParamsOf<Name>, ...more: Partial<More>];

/** `merge` keeps what the open screen was given before, `pop` closes the screens above it. */
type Options = { merge?: boolean; pop?: boolean };

/** Opens a screen with what it expects, and nothing else. */
export type Open = <Name extends ScreenName>(name: Name, ...given: Given<Name, [Options]>) => void;

/** A screen and its parameters, as one thing to hand on. */
export type Destination<Name extends ScreenName = ScreenName> = Name extends ScreenName
  ? undefined extends ParamsOf<Name>
    ? { name: Name; params?: ParamsOf<Name> }
    : { name: Name; params: ParamsOf<Name> }
  : never;

/** What `useNavigation` gives to every screen. */
export type Navigation = Omit<NavigationProp<ParamListBase>, 'navigate'> & { navigate: Open };

/** `useNavigation` for screens that are never a tab. */
export type StackNavigation = Omit<
  NativeStackNavigationProp<ParamListBase>,
  'navigate' | 'push' | 'replace' | 'popTo'
> &
  Record<'navigate' | 'push' | 'replace' | 'popTo', Open>;
