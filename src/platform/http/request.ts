export type HttpRequest = {
  method: 'GET' | 'POST';
  url: string;
  headers?: Record<string, string>;
  /** Goes out as JSON. */
  data?: object;
  /** The longest wait for the whole reply, in milliseconds. */
  timeout?: number;
  signal?: AbortSignal;
  /** The body as it came, also where it holds JSON. */
  responseType?: 'text';
};

/** The reply, and the address that was asked. */
export type HttpReply<Answer> = { url: string; status: number; data: Answer };

type HttpErrorCode = 'ERR_BAD_STATUS' | 'ERR_CANCELED' | 'ERR_TIMEOUT' | 'ERR_NETWORK';

export class HttpError extends Error {
  constructor(
    message: string,
    readonly code: HttpErrorCode,
    /** The reply, where one came. */
    readonly response?: HttpReply<unknown>,
  ) {
    super(message);
    this.name = 'HttpError';
  }
}

/** One request, never repeated. Rejects with an `HttpError`, also for a status outside 200 to 299. */
export async function request<Answer>({
  method,
  url,
  headers,
  data,
  timeout,
  signal,
  responseType,
}: HttpRequest): Promise<HttpReply<Answer>> {
  const leaving = new AbortController();
  const leave = () => leaving.abort();
  if (signal?.aborted) leave();
  signal?.addEventListener('abort', leave);
  let isLate = false;
  const timer =
    timeout &&
    setTimeout(() => {
      isLate = true;
      leave();
    }, timeout);

  let reply: HttpReply<unknown>;
  try {
    const response = await fetch(url, {
      method,
      headers: headersOf({ Accept: 'application/json, text/plain, */*', ...(data && json), ...headers }),
      body: data && JSON.stringify(data),
      signal: leaving.signal,
    });
    const text = await response.text();
    reply = { url, status: response.status, data: responseType === 'text' ? text : parsed(text) };
  } catch {
    if (signal?.aborted) throw new HttpError('canceled', 'ERR_CANCELED');
    if (isLate) throw new HttpError(`timeout of ${timeout}ms exceeded`, 'ERR_TIMEOUT');
    throw new HttpError('Network Error', 'ERR_NETWORK');
  } finally {
    if (timer) clearTimeout(timer);
    signal?.removeEventListener('abort', leave);
  }
  if (reply.status < 200 || reply.status > 299)
    throw new HttpError(`Request failed with status code ${reply.status}`, 'ERR_BAD_STATUS', reply);
  return reply as HttpReply<Answer>;
}

/** One set of headers: of two whose names differ in capitals only, the later counts. */
function headersOf(given: Record<string, string>) {
  const headers = new Headers();
  for (const [name, value] of Object.entries(given)) headers.set(name, value);
  return headers;
}

const json = { 'Content-Type': 'application/json' };

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
