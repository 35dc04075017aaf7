import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { inTime } from '@/common/inTime';
import { dayOf, networkRead, type Day } from '@/helpers/days';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { diagnosticGetCustomizedSlotsV2, getDiagnosticSettings } from '@/graphql/calls/labTests';
import { handleGraphQlError } from '@/helpers/errorAlert';
import type { createSlotInput } from '@/helpers/labTests/lines';
import { useNewestWins } from '@/helpers/newestWins';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import { useLoad } from '@/helpers/useLoad';
import { CommonBugFender } from '@/platform/logging';
import { bookableDays, dayAfter, daySlotsOf, type DaySlots, type TestSlot } from './model';

export type SlotInput = ReturnType<typeof createSlotInput> & {
  /** The order whose visit is moved. */
  orderId?: string;
};

export type DaySlotsOptions = {
  slotInput: SlotInput;
  /** The day to show first. */
  date: Date;
  /** Days without slots are passed over up to this one. */
  maxDate: Date;
  /** The city, on which it depends how many days can be booked. */
  cityIdToPass?: number;
  /** Slots are loaded only while this is true. */
  isFocus: boolean;
  isReschdedule?: boolean;
  /** The user pays nothing for the visit, whenever it is. */
  isFree?: boolean;
  /** Shows a loader of its own, for overlays that would cover the common one. */
  showInOverlay?: boolean;
  /** The user looks at another day: a time that was chosen does not hold for it. */
  onOtherDay?: () => void;
  /** The present time of a visit that is moved: it is not offered again. */
  slotBooked?: string | Date | null;
};

export type DayLoad = { kind: 'loading' } | { kind: 'failed' } | ({ kind: 'ready' } & DaySlots);
const loading: DayLoad = { kind: 'loading' };

/** The day on show with its slots, and the one that the user has tapped. */
export function useDaySlots(options: DaySlotsOptions) {
  const { cityIdToPass, isFocus } = options;
  const client = useClient();
  const { setLoading } = useUIElements();
  const loads = useNewestWins();
  const [day, setDay] = useState(() => dayOf(options.date));
  const [load, setLoad] = useState(loading);
  const [chosen, setChosen] = useState<TestSlot>();
  const [emptyDays, setEmptyDays] = useState<Day[]>([]);
  /** Whoever has chosen a day wants to see that one. */
  const hasChosenDay = useRef(false);
  /** The loader is everybody's: only who raised it lowers it. */
  const isWaiting = useRef(false);
  const wait = (flag: boolean) => {
    if (options.showInOverlay || flag === isWaiting.current) return;
    setLoading(flag);
    isWaiting.current = flag;
  };

  async function ask(selectedDay: Day) {
    const { addressObject, lineItems, total, serviceabilityObj, orderId } = options.slotInput;
    const asked = diagnosticGetCustomizedSlotsV2(
      client,
      addressObject,
      lineItems,
      total,
      selectedDay,
      serviceabilityObj,
      options.isReschdedule ? orderId : undefined,
    );
    const { data } = await inTime(asked, 'Asking for the slots of a day');
    if (!data.getCustomizedSlotsv2) throw new Error('The answer tells no slots');
    const booked = options.isReschdedule && options.slotBooked ? networkRead(options.slotBooked) : undefined;
    const isBookedDay = booked?.isValid() && dayOf(booked.toDate()) === selectedDay;
    return daySlotsOf(data.getCustomizedSlotsv2, {
      hiddenTime: isBookedDay ? booked?.format('hh:mm A') : undefined,
      // Nothing more is paid for a visit that is moved.
      isFree: options.isFree || options.isReschdedule,
    });
  }

  /** Resolves with the first day that has slots, unless the user wants this very day. */
  async function findDay(first: Day, isNewest: () => boolean) {
    const last = dayOf(options.maxDate);
    for (let tried = first; ; tried = dayAfter(tried)) {
      setDay(tried);
      const found = await ask(tried);
      if (!isNewest() || found.slots.length || hasChosenDay.current || tried >= last) return found;
      const empty = tried;
      setEmptyDays((days) => [...days, empty]);
    }
  }

  function request(first: Day, isQuiet = false) {
    wait(true);
    loads.run((isNewest) => findDay(first, isNewest), {
      onAnswer(found) {
        wait(false);
        setLoad({ kind: 'ready', ...found });
      },
      onFailure(error) {
        void CommonBugFender('TestSlotSelectionOverlay_fetchSlots', error);
        wait(false);
        setLoad({ kind: 'failed' });
        if (!isQuiet) handleGraphQlError(error);
      },
    });
  }

  useAgainOnNews(load.kind === 'failed', () => request(day, true));

  function clear() {
    setChosen(undefined);
    setLoad(loading);
  }
  function show(next: Day) {
    clear();
    request(next);
  }

  const start = useEffectEvent(() => request(day));
  const stop = useEffectEvent(() => {
    loads.stop();
    wait(false);
    clear();
  });
  useEffect(() => {
    if (!isFocus) return undefined;
    start();
    return () => stop();
  }, [isFocus, cityIdToPass]);

  const { answer: daysAhead = 0, load: loadSettings } = useLoad(
    'TestSlotSelectionOverlay_fetchFindDiagnosticSettings',
    async () => {
      const { data } = await getDiagnosticSettings(client, cityIdToPass ?? 0);
      return data.findDiagnosticSettings?.slotDaysByCity ?? 0;
    },
    { key: cityIdToPass ? String(cityIdToPass) : '', isWanted: isFocus },
  );

  return {
    days: bookableDays(daysAhead),
    day,
    emptyDays,
    load,
    chosen,
    choose: setChosen,
    showDay(next: Day) {
      hasChosenDay.current = true;
      if (next !== day) options.onOtherDay?.();
      loadSettings();
      show(next);
    },
  };
}
