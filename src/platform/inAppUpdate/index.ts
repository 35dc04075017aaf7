import { requireOptionalNativeModule } from 'expo';

type NativeUpdate = {
  checkUpdate: (staleDays: number) => void;
  restartAppCompletely: () => void;
  addListener: (event: 'onInstallFinishSuccessfully', listener: () => void) => { remove: () => void };
};

// Only Android's store updates an application while it runs.
const native = requireOptionalNativeModule<NativeUpdate>('InAppUpdate');

/** The store's own update of the installed application. */
export const InAppUpdate = {
  checkUpdate: (staleDays: number) => native?.checkUpdate(staleDays),
  restartAppCompletely: () => native?.restartAppCompletely(),
  /** Calls the listener when an update has finished installing. */
  onInstalled: (listener: () => void) => {
    const subscription = native?.addListener('onInstallFinishSuccessfully', listener);
    return () => subscription?.remove();
  },
};
