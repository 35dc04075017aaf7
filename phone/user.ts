/** What a user does with a phone, and sees on it. */
import { backendAt } from '../e2e/support.ts';
import type { Phone } from './device.ts';
import type { Drawn } from './drawing.ts';

/** A text, or the name of a control or a field. */
export type What = string | RegExp;
type Shown = Drawn & { node: Drawn; parents: Drawn[] };

/** Longer than any wait of the application; it passes only while something is still missing. */
const LONGEST = 60_000;
const BETWEEN_TAPS = 1500;

const isText = ({ name }: Drawn) => name === 'RCTRawText';
const isField = ({ name }: Drawn) => name.includes('TextInput');
const isHidden = ({ props }: Drawn) =>
  props.display === 'none' ||
  props.activityState === 0 ||
  [props.style].flat(9).some((style) => (style as { display?: string })?.display === 'none');
/** Whether something of it can be seen by itself. */
const shows = (one: Drawn) => isText(one) || /Image|WebView|Map|Video|Svg/.test(one.name);
const textOf = (one: Drawn): string =>
  isText(one) ? String(one.props.text) : one.children.map(textOf).join('');

/** Of a stack of screens only the uppermost is seen. */
const seenOf = ({ name, children }: Drawn) => {
  const screens = name.endsWith('ScreenStack')
    ? children.filter((child) => child.name.endsWith('Screen'))
    : [];
  return children.filter((child) => !screens.includes(child) || child === screens.at(-1));
};

export function createUser(phone: Phone, url: string) {
  const { clock, drawing, alerts } = phone;
  const backend = backendAt(url);

  /** Lets time go by, and waits until there is nothing left to do. */
  async function pass(time = BETWEEN_TAPS) {
    const end = clock.time() + time;
    for (let quiet = 0; quiet < 3;) quiet = (await phone.step(end - clock.time())) ? 0 : quiet + 1;
    clock.goTo(end);
  }

  const shown = () => {
    const all: Shown[] = [];
    const add = (one: Drawn, parents: Drawn[]) => {
      if (isHidden(one)) return;
      all.push({ ...one, node: one, parents });
      for (const child of seenOf(one)) add(child, [...parents, one]);
    };
    for (const one of [...drawing.roots.values()].flat()) add(one, []);
    return all;
  };
  const front = () => shown().findLast(({ name }) => name === 'RNSScreen')?.node;
  const fits = (what: What, text: unknown) =>
    typeof text === 'string' && (typeof what === 'string' ? text === what : what.test(text));
  const find = (what: What) =>
    shown().filter((one) => {
      const { testID, accessibilityLabel, placeholder } = one.props;
      const names = [testID, accessibilityLabel, placeholder, /[^w]Text$/.test(one.name) && textOf(one)];
      return names.some((name) => fits(what, name));
    });
  const texts = () => shown().filter(isText).map(textOf);
  const said = () =>
    [
      ...texts(),
      ...shown().flatMap(({ props }) => [props.accessibilityLabel, props.placeholder]),
      ...alerts.flatMap((alert) => Object.values(alert.texts)),
    ].filter((text) => typeof text === 'string');

  async function until<T>(look: () => T | undefined, what: unknown): Promise<T> {
    for (const end = clock.time() + LONGEST; clock.time() < end; await pass()) {
      const found = look();
      if (found) return found;
    }
    throw new Error(`Not shown: ${String(what)}. There is: ${texts().join(' | ').slice(0, 1500)}`);
  }
  const see = (what: What, nth = -1) => until(() => find(what).at(nth), what);

  async function tap(what: What, nth = -1) {
    const touch = async (event: string, isOver = false) => {
      const one = await see(what, nth);
      const place = { identifier: 0, pageX: 10, pageY: 10, locationX: 10, locationY: 10 };
      const at = { ...place, target: one.tag, timestamp: clock.now() };
      const touches = isOver ? [] : [at];
      drawing.send(one, event, { ...at, touches, changedTouches: [at], targetTouches: touches });
    };
    await touch('topTouchStart');
    await pass(0);
    await touch('topTouchEnd', true);
    await pass();
  }

  let changes = 0;
  async function type(what: What, text: string) {
    const field = await until(() => find(what).findLast(isField), what);
    changes += 1;
    drawing.send(field, 'topFocus');
    drawing.send(field, 'topChange', { text, eventCount: changes });
    await pass(text.length === 1 ? 0 : BETWEEN_TAPS);
  }

  return {
    backend,
    troubles: phone.troubles,
    pass,
    /** The route of the screen in front, and a number of its own. */
    where: () => String(front()?.props.screenId),
    /** Whether the screen in front has nothing but empty boxes. */
    isBlank: () => !shown().some((one) => one.parents.includes(front()!) && shows(one)),
    /** What can be read, and what is read aloud. */
    said,
    see,
    tap,
    type,
    /** Presses a button of the system's own dialog. */
    async answer(button: string) {
      const { texts: given, act } = await until(() => alerts.pop(), `a dialog with ${button}`);
      const [name] = Object.entries(given).find(([, text]) => text === button) ?? [];
      const number = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 }[name ?? ''];
      if (!number) throw new Error(`The dialog has no ${button}: ${JSON.stringify(given)}`);
      act('buttonClicked', number);
      await pass();
    },
    /** Closes whatever dialogs of the system are open. */
    dismiss() {
      for (const { act } of alerts.splice(0)) act('dismissed');
    },
    /** Opens a screen by its route name, for journeys that are not about the way to it. */
    async open(route: string, params: object = {}) {
      let handle = front()?.handle;
      while (handle && !handle.memoizedProps?.navigation?.navigate) handle = handle.return;
      if (!handle) throw new Error('There is no navigator.');
      handle.memoizedProps!.navigation!.navigate!(route, params);
      await pass();
    },
    async signIn(mobile: string) {
      await type(/Enter Mobile Number/, mobile);
      await tap('button-CONTINUE');
      await see('OTPVIEW');
      const code = await backend.code(mobile);
      for (const [index, digit] of [...code].entries()) await type(`textInput-otp${index + 1}`, digit);
      await see('Buy Medicines and Essentials');
      // Nobody taps on what has only just appeared.
      await pass();
    },
  };
}

export type User = ReturnType<typeof createUser>;
