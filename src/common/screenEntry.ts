import { lazy, type ComponentType } from 'react';
import type { RouteName } from './routes';

/** A screen under its route name. Its code comes when it is first opened. */
export type ScreenEntry = { name: RouteName; component: ComponentType };

/** Where the code of each screen of a product line is. */
export type Screens<Names extends readonly RouteName[]> = Record<Names[number], () => Promise<ComponentType>>;

/**
 * The screens of a product line. Their names are known from the start; where their code is, which for a browser
 * is a long list of files for each, is loaded with the first of them.
 */
export const screensOf = <const Names extends readonly RouteName[]>(
  names: Names,
  load: () => Promise<{ screens: Screens<Names> }>,
) =>
  names.map((name: Names[number]): ScreenEntry => {
    const open = async () => ({ default: await (await load()).screens[name]() });
    return { name, component: lazy(open) };
  });
