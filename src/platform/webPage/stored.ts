import { requireOptionalNativeModule } from 'expo';

/** Android's alone: an iPhone keeps nothing of a page that has closed. */
const webStorage = requireOptionalNativeModule<{ clear: () => Promise<void> }>('WebStorage');

/** Removes what web pages have stored on the phone. */
export const clearWebStorage = async () => webStorage?.clear();
