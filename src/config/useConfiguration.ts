import { useSyncExternalStore } from 'react';
import { createListeners } from '@/common/listeners';
import { AppConfig, onAppConfigChanged, type Configuration } from '@/config/AppConfig';

const readers = createListeners();
let present: Readonly<Configuration> | undefined;

// A refresh changes a hundred settings, one after the other: the screens hear of it once.
onAppConfigChanged(() => {
  if (!present) return;
  present = undefined;
  queueMicrotask(readers.tell);
});

const getPresent = () => (present ??= { ...AppConfig.Configuration });

/**
 * The settings for what is drawn: a change by the operator shows at once. The compiler takes `AppConfig` itself for
 * a constant, so that a component which draws from it would keep the first value.
 */
export const useConfiguration = () => useSyncExternalStore(readers.add, getPresent, getPresent);
