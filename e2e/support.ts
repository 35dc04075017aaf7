import type { Page } from 'playwright-core';

/** One thing that left the back end for a mobile number, or that a service observed of it. */
type Sent = {
  at: string;
  channel: 'sms' | 'call' | 'email' | 'push';
  text: string;
  data?: Record<string, string>;
};
type Event = { at: string; service: string; name: string; data?: unknown };

export function backendAt(url: string) {
  const list = async (path: string) => {
    const answer = await fetch(`${url}/dev/${path}`);
    if (!answer.ok) throw new Error(`${path}: ${answer.status}`);
    return answer.json();
  };
  const backend = {
    url,
    sent: (mobile: string) => list(`outbox?mobile=${mobile}`) as Promise<Sent[]>,
    events: (mobile: string) => list(`events?mobile=${mobile}`) as Promise<Event[]>,
    /** Sends a push message to a number, or has its doctor take a step. */
    async post(
      what: 'push' | 'doctor',
      given: { mobile: string; [more: string]: unknown },
    ): Promise<unknown> {
      const answer = await fetch(`${url}/dev/${what}`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify(given),
      });
      if (!answer.ok) throw new Error(`${what}: ${await answer.text()}`);
      return answer.json();
    },
    /** The newest one-time code that a number was sent after its first so many messages. */
    async code(mobile: string, after = 0) {
      for (const end = Date.now() + 10_000; Date.now() < end;) {
        const sent = (await backend.sent(mobile)).slice(after);
        const codes = sent.flatMap(({ text }) => /\b\d{6}\b/.exec(text) ?? []);
        if (codes.length > 0) return codes.at(-1)!;
        await new Promise((resolve) => setTimeout(resolve, 100));
      }
      throw new Error(`No code was sent to ${mobile}.`);
    },
  };
  return backend;
}

/** What a file of this folder exports by default; it runs in a browser context of its own. */
export type Journey = (given: {
  page: Page;
  url: string;
  backend: ReturnType<typeof backendAt>;
}) => Promise<void>;

/** A journey taps faster than people do. The clock goes on before each tap, or it would be half of a double tap. */
function tapLikePeople() {
  const now = performance.now.bind(performance);
  let ahead = 0;
  performance.now = () => now() + ahead;
  const putForward = (event: MouseEvent) => {
    const isSecond = event.detail === 2;
    if (!isSecond) ahead += 1000;
    Object.defineProperty(event, 'timeStamp', { value: performance.now(), configurable: true });
  };
  addEventListener('click', putForward, true);
}

/** Signs a ten-digit number in on the login screen, with the code that the back end sent. */
export async function signIn({ page, url, backend }: Parameters<Journey>[0], mobile: string) {
  await page.addInitScript(tapLikePeople);
  await page.goto(url);
  await page.getByRole('textbox').first().fill(mobile);
  const before = (await backend.sent(mobile)).length;
  await page.getByText('CONTINUE', { exact: true }).click();
  await page.getByTestId('OTPVIEW').waitFor();
  await page.getByRole('textbox').first().click();
  await page.keyboard.type(await backend.code(mobile, before));
  await page.getByTestId('OTPVIEW').waitFor({ state: 'detached' });
}

/** A phone beside that of the journey, where the journey itself is or in another time zone. */
export async function anotherPhone(first: Page, timezoneId?: string) {
  const context = await first.context().browser()!.newContext({ viewport: first.viewportSize(), timezoneId });
  context.setDefaultTimeout(60_000);
  return context.newPage();
}

type Fiber = {
  memoizedProps?: { navigation?: { navigate?: (name: string, params?: object) => void } };
  child?: Fiber;
  sibling?: Fiber;
};

/** Opens a screen by its route name, for journeys that are not about the way to it. */
export const openRoute = (page: Page, route: string, params?: object) =>
  page.evaluate(
    ([name, given]) => {
      const root = Object.entries(document.getElementById('root')!).find(([key]) =>
        key.startsWith('__reactContainer'),
      );
      // React draws in turn into two trees: the root tells which one stands.
      const waiting = [(root![1] as { stateNode: { current: Fiber } }).stateNode.current];
      for (const { memoizedProps, child, sibling } of waiting) {
        const navigation = memoizedProps?.navigation;
        if (navigation?.navigate) return navigation.navigate(name, given);
        for (const next of [child, sibling]) if (next) waiting.push(next);
      }
      throw new Error('There is no navigator.');
    },
    [route, params] as const,
  );
