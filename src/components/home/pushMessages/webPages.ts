/*
 * Opens the address in a "webview" message if `mayOpenAddress` accepts it. A refused address is
 * logged instead, and a missing or empty one is ignored.
 */
import { AppRoutes } from '@/common/routes';
import { CommonBugFender } from '@/platform/logging';
import { mayOpenAddress } from '@/helpers/ownHosts';
import type { PushHandlers } from './types';

/** By the type of the message. */
export const webPages: PushHandlers = {
  webview({ url }, host) {
    if (!url) return;
    if (mayOpenAddress(url)) host.open(AppRoutes.CommonWebView, { url, isGoBack: true });
    else void CommonBugFender('NotificationListener_webview', new Error(`A message leads to ${url}`));
  },
};
