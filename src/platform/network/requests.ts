import { settings } from '@/config/settings';

/** A finished request; without an answer its status is 0. */
export type SeenRequest = { method: string; address: string; status: number; milliseconds: number };

const observers = new Set<(request: SeenRequest) => void>();
let isWatching = false;

/** Cuts the query text from every address in a text: it can hold tokens and mobile numbers. */
export const withoutQueries = (text: string) =>
  text.replace(/(\b[a-z][a-z\d+.-]*:\/\/[^\s?#"'<>]*)[?#][^\s"'<>]*/gi, '$1');

function watch() {
  const send = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    const address = typeof input === 'string' ? input : 'url' in input ? input.url : input.href;
    const method = init?.method ?? (typeof input === 'object' && 'method' in input ? input.method : 'GET');
    const start = Date.now();
    const tell = (status: number) => {
      // The observers' own reports are left out: each would lead to another report.
      if (address.startsWith(`${settings.localBackend}/services/`)) return;
      const request = { method, address: withoutQueries(address), status, milliseconds: Date.now() - start };
      for (const observer of observers) observer(request);
    };
    try {
      const response = await send(input, init);
      tell(response.status);
      return response;
    } catch (error) {
      tell(0);
      throw error;
    }
  };
}

/** Tells of every request from now on, until the returned function is called. */
export function observeRequests(observer: (request: SeenRequest) => void) {
  if (!isWatching) watch();
  isWatching = true;
  observers.add(observer);
  return () => {
    observers.delete(observer);
  };
}
