/*
 * Lets the user dial a date or a time on scrolling wheels and hands the result to `onConfirm` once
 * it keeps within the limits. The card holds the dialled numbers by wheel name; each wheel reports
 * the options it passes and the one it stops at, and Confirm waits while a wheel is still moving.
 * Only then is the whole dial judged, and either a problem is shown or the date is read from it.
 * In browsers each wheel also places its own list, brings it to rest on an option and handles the
 * keys.
 */
import WheelPicker from '@quidone/react-native-wheel-picker';
import {
  useDeferredValue,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  type ComponentRef,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { target } from '@/platform/os';
import { Button } from './Button';
import { dayDial, problemWith, timeDial, type Wheel } from './dateWheels';
import { Text } from './Text';
import { colors, fonts, viewStyles } from './theme';

const ITEM_HEIGHT = 44;

/**
 * How many options a key moves the wheel; positive numbers go towards the end of the list.
 */
const stepsByKey = new Map([
  ['ArrowDown', 1],
  ['ArrowUp', -1],
  ['PageDown', 10],
  ['PageUp', -10],
]);

type DatePickerCardProps = {
  time: boolean;
  date?: Date;
  earliest?: Date;
  allowsFuture: boolean;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
};

/** Moves a wheel to the nearest option: browsers let it come to rest between two. */
function settle(list: HTMLElement) {
  // With rows of 44, a list that stops at 100 goes to 88, since 100 / 44 rounds to 2.
  const place = Math.round(list.scrollTop / ITEM_HEIGHT) * ITEM_HEIGHT;
  // The scroll started here ends in another call of this function. The tolerance of one pixel
  // stops that from going round forever when the browser lands on a fraction.
  if (Math.abs(list.scrollTop - place) > 1) list.scroll({ top: place, behavior: 'smooth' });
}

export function DatePickerCard({ time, date, earliest, allowsFuture, ...props }: DatePickerCardProps) {
  const dial = time ? timeDial : dayDial;
  const limits = { earliest, allowsFuture };
  // Fixed at the first render. A new `new Date()` on every render would shift the moment from
  // which the wheels are built and the result is read.
  const [before] = useState(() => date ?? new Date());
  const [dialled, setDialled] = useState(() => dial.dial(before));
  const [problem, setProblem] = useState<string>();
  // The card answers the press at once; a wheel of a hundred years takes a moment longer.
  const hasWheels = useDeferredValue(true, false);

  // Two wheels may come to rest before the card is drawn again.
  const latest = useRef(dialled);
  // The options that turning wheels pass: a user who confirms meanwhile means the date at which they rest.
  const passing = useRef(new Map<string, number>());
  const isConfirmed = useRef(false);
  // A wheel is at rest when it has passed nothing since its last stop, or when the option it
  // passed last is the dialled one, as after a nudge that springs back.
  const isAtRest = () => [...passing.current].every(([name, value]) => latest.current[name] === value);

  // Judges `latest` and not `dialled`, which may lag until the next render. The waiting mark is
  // cleared first, so after a refused date the next Confirm starts anew.
  function finish() {
    isConfirmed.current = false;
    const found = problemWith(dial, latest.current, before, limits);
    setProblem(found);
    if (!found) props.onConfirm(dial.read(latest.current, before));
  }
  // Runs after every report from a wheel, but does something only if Confirm was pressed while a
  // wheel was moving.
  const finishAtRest = () => {
    if (isConfirmed.current && isAtRest()) finish();
  };
  // While a wheel is moving, the first press only sets the mark, and `finishAtRest` completes it
  // later. The press is not lost, and no half-turned date goes out.
  const confirm = () => {
    // A second press on "Confirm" does not wait for the wheels.
    if (isConfirmed.current || isAtRest()) finish();
    else isConfirmed.current = true;
  };
  return (
    <View style={styles.card}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {time ? 'Pick a time' : 'Pick a date'}
      </Text>
      <View style={styles.wheels}>
        {hasWheels &&
          dial.wheelsFor(before, limits).map(({ name, options }) => (
            <TurningWheel
              key={name}
              name={name}
              options={options}
              value={dialled[name]!}
              onPass={(value) => {
                // Kept by name, so that two wheels in motion are told apart. A wheel that passes
                // back to its dialled option may complete a waiting confirmation right here.
                passing.current.set(name, value);
                finishAtRest();
              }}
              onTurn={(value) => {
                // The ref changes before the state, so a second wheel that stops before the next
                // render adds to this turn and does not undo it. Both `latest` and `passing` must
                // be up to date before `finishAtRest` reads them. The old problem is cleared
                // because it spoke of another date.
                latest.current = { ...latest.current, [name]: value };
                setDialled(latest.current);
                setProblem(undefined);
                passing.current.delete(name);
                finishAtRest();
              }}
            />
          ))}
      </View>
      {!!problem && (
        <Text role="alert" style={styles.problem}>
          {problem}
        </Text>
      )}
      <View style={styles.buttons}>
        <Button
          title="Cancel"
          onPress={props.onCancel}
          style={[styles.button, styles.cancel]}
          titleTextStyle={{ color: colors.SHERPA_BLUE }}
        />
        <Button title="Confirm" onPress={confirm} style={styles.button} />
      </View>
    </View>
  );
}

type TurningWheelProps = Wheel & {
  value: number;
  /** Runs for every option that passes the middle, `onTurn` for the one that stays there. */
  onPass: (value: number) => void;
  onTurn: (value: number) => void;
};

function TurningWheel({ name, options, value, onPass, onTurn }: TurningWheelProps) {
  const at = options.findIndex((option) => option.value === value);
  const frame = useRef<ComponentRef<typeof View>>(null);
  const placeOnce = useEffectEvent(() => {
    // A browser draws every list from its top, whatever place it is given.
    const parts = (frame.current as unknown as HTMLElement).querySelectorAll('div');
    // The option at index 3 lies at 3 * 44 = 132. Setting this on a div that has nothing to scroll
    // has no effect, so the list need not be singled out.
    for (const part of parts) part.scrollTop = at * ITEM_HEIGHT;
  });
  // Runs once and before the browser paints, so the user does not see the list jump from its top.
  useLayoutEffect(() => {
    if (target === 'web') placeOnce();
  }, []);
  // Without a dependency list this runs after every render, so elements the picker has drawn since
  // then are covered too.
  useLayoutEffect(() => {
    if (target !== 'web') return;
    // The wheel takes the arrow keys as a whole: nobody should tab through a hundred years.
    const element = frame.current as unknown as HTMLElement;
    // The query finds descendants only, so the frame itself keeps its `tabIndex` of 0 and remains
    // the one tab stop.
    const inside = element.querySelectorAll<HTMLElement>('[tabindex="0"]');
    for (const stop of inside) stop.tabIndex = -1;
    const list = [...element.querySelectorAll('div')].find(
      ({ scrollHeight, clientHeight }) => scrollHeight > clientHeight,
    );
    if (!list) return;
    // Browsers may let the keyboard focus a scrolling area even when it has no tabindex, so the
    // list is taken out explicitly.
    list.tabIndex = -1;
    // Assigning the property replaces the handler of the last render; added listeners would pile
    // up.
    list.onscrollend = () => settle(list);
  });

  const step = (by: number) => {
    // Beyond either end there is no option, and the step changes nothing.
    const next = options[at + by];
    if (next) onTurn(next.value);
  };
  return (
    <View
      ref={frame}
      accessible
      role="slider"
      aria-label={name}
      aria-valuetext={options[at]?.label}
      aria-valuenow={value}
      tabIndex={0}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
      onKeyDown={(event) => {
        // Keys outside the map, Tab among them, keep their usual effect. For the others the
        // default is prevented, or the page would scroll along with the wheel.
        const by = stepsByKey.get(event.nativeEvent.key);
        if (!by) return;
        event.preventDefault();
        step(by);
      }}
      style={styles.wheel}
    >
      <WheelPicker
        data={options}
        value={value}
        onValueChanging={({ item }) => onPass(item.value)}
        onValueChanged={({ item }) => onTurn(item.value)}
        enableScrollByTapOnItem
        itemHeight={ITEM_HEIGHT}
        itemTextStyle={styles.option}
      />
    </View>
  );
}

/**
 * The wheels get a fixed height of five rows, 5 * 44 = 220, so the card keeps its size while they
 * are still to be drawn.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, width: '90%', maxWidth: 320, padding: 20 },
  title: { ...fonts.IBMPlexSansSemiBold(18), color: colors.SHERPA_BLUE, textAlign: 'center' },
  wheels: { flexDirection: 'row', height: 5 * ITEM_HEIGHT, marginVertical: 16, overflow: 'hidden' },
  wheel: { flex: 1 },
  option: { ...fonts.IBMPlexSansMedium(18), color: colors.SHERPA_BLUE },
  problem: {
    ...fonts.IBMPlexSansMedium(13),
    lineHeight: 18,
    marginBottom: 16,
    textAlign: 'center',
    color: colors.DEEP_RED,
  },
  buttons: { flexDirection: 'row', gap: 16 },
  button: { flex: 1, width: undefined },
  cancel: { backgroundColor: colors.WHITE, borderWidth: 1, borderColor: colors.BORDER_COLOR },
});
