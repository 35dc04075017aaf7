import { createElement, lazy, type ComponentType } from 'react';
import type { RouteName } from './routes';

/** A screen under its route name. Its code comes when it is first opened. */
export type ScreenEntry = { name: RouteName; component: ComponentType };

/** Carries the type of a screen's parameters; the value itself is never read. */
type Taking<Params> = { params: Params };

type Routes = { [Name in RouteName]?: Taking<unknown> };

/** Declares the parameters that a screen is opened with; `takes()` stands for none. */
export const takes = <Params = undefined>() => ({}) as Taking<Params>;

/** The parameters of a product line's screens, by their names. */
export type Declared<Line extends Routes> = {
  [Name in keyof Line]: Line[Name] extends Taking<infer Params> ? Params : never;
};

/** Fetches a screen along with what it would only ask for once it is there. It does so again, and learns of a failure. */
export function along<Screen>(screen: Promise<Screen>, rest: Promise<unknown>) {
  void rest.catch(() => {});
  return screen;
}

const failed = new Set<() => void>();

/** To be called before what could not be fetched is drawn again. */
export function fetchFailedAnew() {
  failed.forEach((renew) => renew());
  failed.clear();
}

/** Like `lazy`, which keeps a failure for good, so that a screen opened without network would never come. */
export function lazyScreen<Props extends object>(
  open: () => Promise<{ default: ComponentType<Props> }>,
): ComponentType<Props> {
  const fetchOnce = () =>
    lazy(() =>
      open().catch((error: unknown) => {
        failed.add(renew);
        throw error;
      }),
    ) as ComponentType<Props>;
  const renew = () => {
    Current = fetchOnce();
  };
  let Current = fetchOnce();
  return (props) => createElement(Current, props);
}

const codeOf = new Map<string, () => Promise<unknown>>();

/** Fetches screens that will be opened soon, perhaps without network. If that fails they are fetched when opened. */
export function fetchScreens(...names: RouteName[]) {
  for (const name of names)
    codeOf
      .get(name)?.()
      .catch(() => {});
}

/** Where the code of each screen of a product line is. */
export type Screens<Line extends Routes> = Record<keyof Line, () => Promise<ComponentType>>;

/**
 * The screens of a product line. Their names are known from the start; where their code is, which for a browser
 * is a long list of files for each, is loaded with the first of them. Only of those `near` home it is known before,
 * so that a tap asks for their code at once.
 */
export const screensOf = <Line extends Routes>(
  routes: Line,
  load: () => Promise<{ screens: Partial<Screens<Line>> }>,
  near: Partial<Screens<Line>> = {},
) =>
  (Object.keys(routes) as (keyof Line & RouteName)[]).map((name): ScreenEntry => {
    const open = async () => ({ default: await (near[name] ?? (await load()).screens[name]!)() });
    codeOf.set(name, open);
    return { name, component: lazyScreen(open) };
  });
