/*
 * Keeps an event stream to the local back end open for the signed-in user and delivers its
 * messages. Each change of user aborts the running loop and starts one for the new user, if there
 * is one; the loop reads until the stream ends or fails, pauses, and connects again until its
 * signal is aborted.
 */
import { serviceAddress } from '@/platform/localServices';
import { onUserChanged, type SignInUser } from '@/platform/signIn';
import type { Listener, PushMessage } from './types';

const FIRST_PAUSE = 1_000;
const LONGEST_PAUSE = 60_000;

type Fetch = (
  address: string,
  init: { headers: Record<string, string>; signal: AbortSignal },
) => Promise<{
  ok: boolean;
  body: ReadableStream<Uint8Array> | null;
}>;

async function read(fetch: Fetch, user: SignInUser, signal: AbortSignal, deliver: Listener) {
  const answer = await fetch(serviceAddress('push/stream'), {
    headers: { Authorization: await user.getIdToken() },
    signal,
  });
  if (!answer.ok || !answer.body) return;
  const reader = answer.body.getReader();
  const decoder = new TextDecoder();
  for (let text = ''; ;) {
    const { done, value } = await reader.read();
    if (done) return;
    // With `stream`, a character whose bytes are split between two chunks is held back until the
    // rest has come.
    text += decoder.decode(value, { stream: true });
    const events = text.split('\n\n');
    // The last piece is an unfinished event, or empty if the chunk ended with a blank line:
    // 'a\n\nb' gives the event 'a' and keeps 'b'.
    text = events.pop()!;
    for (const event of events) {
      const data = /^event: message\ndata: (.*)$/m.exec(event)?.[1];
      if (data && !signal.aborted) deliver(JSON.parse(data) as PushMessage);
    }
  }
}

/**
 * The local back end's stand-in for a push-messaging service: hears what is sent to the number of whoever is
 * signed in, until the returned function is called.
 */
export function listen(fetch: Fetch, deliver: Listener) {
  let connection = new AbortController();
  const stop = onUserChanged((user) => {
    connection.abort();
    connection = new AbortController();
    if (user) void follow(user, connection.signal);
  });
  async function follow(user: SignInUser, signal: AbortSignal) {
    // Failed tries are followed by pauses of 1, 2, 4, 8, 16, 32 and then 60 seconds.
    for (let pause = FIRST_PAUSE; !signal.aborted; pause = Math.min(pause * 2, LONGEST_PAUSE)) {
      const started = Date.now();
      await read(fetch, user, signal, deliver).catch(() => {});
      // A connection that held for over a minute was a working one, so the next try comes after a
      // second again.
      if (Date.now() - started > LONGEST_PAUSE) pause = FIRST_PAUSE;
      if (!signal.aborted) await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
  return () => {
    stop();
    connection.abort();
  };
}
