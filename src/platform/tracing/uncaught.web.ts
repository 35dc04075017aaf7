/** Tells of errors that nobody catches, rejected promises included. */
export function onUncaught(tell: (error: unknown) => Promise<void>) {
  window.addEventListener('error', ({ error, message }) => void tell(error ?? message));
  window.addEventListener('unhandledrejection', ({ reason }) => void tell(reason));
}
