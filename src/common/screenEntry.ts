import type { ComponentType } from 'react';
import type { RouteName } from './routes';

/** A screen under its route name. The component is lazy: a screen's code comes when it is first opened. */
export type ScreenEntry = { name: RouteName; component: ComponentType };
