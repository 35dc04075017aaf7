import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/store/store';

/** What every screen after the first stands in. It comes with the second: the first shows without it. */
export default function ScreenFrame({ children }: PropsWithChildren) {
  return <Provider store={store}>{children}</Provider>;
}
