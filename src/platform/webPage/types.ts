import type { Ref } from 'react';

export type PageState = { address: string; canGoBack: boolean; isLoading: boolean };

export type WebPageRef = {
  /** Hands a text to the page as a `message` event. */
  post: (text: string) => void;
  /** Runs a script in the page; in a browser only in pages of our own. False where it cannot. */
  run: (script: string) => boolean;
  goBack: () => void;
  stopLoading: () => void;
};

export type WebPageProps = {
  ref?: Ref<WebPageRef>;
  /** Read aloud as the name of the page. */
  title?: string;
  url?: string;
  userAgent?: string;
  /** What the page hands to `window.ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void;
  onNavigate?: (state: PageState) => void;
  /** False keeps an address from opening in the page. */
  mayOpen?: (address: string) => boolean;
  onFailed?: () => void;
};
