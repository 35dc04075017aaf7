/** Counters of a link, as its statistics hold them since its beginning. */
export type Counters = { received: number; lost: number; roundTrip: number };

type Report = {
  type?: string;
  packetsReceived?: number;
  packetsLost?: number;
  nominated?: boolean;
  currentRoundTripTime?: number;
};

/** Seconds and a share of the packets above which talking becomes hard. */
const LONG_WAY = 0.8;
const MUCH_LOST = 0.1;

export function countersOf(statistics: { forEach: (each: (report: Report) => void) => void }): Counters {
  const counters = { received: 0, lost: 0, roundTrip: 0 };
  statistics.forEach(
    ({ type, packetsReceived = 0, packetsLost = 0, nominated, currentRoundTripTime = 0 }) => {
      if (type === 'inbound-rtp') {
        counters.received += packetsReceived;
        counters.lost += packetsLost;
      }
      if (type === 'candidate-pair' && nominated) counters.roundTrip = currentRoundTripTime;
    },
  );
  return counters;
}

/** Nothing received between two looks is as bad as all lost: at least the sound always flows. */
export function isBad(before: Counters, now: Counters) {
  const received = now.received - before.received;
  const lost = Math.max(0, now.lost - before.lost);
  return received === 0 || lost / (received + lost) > MUCH_LOST || now.roundTrip > LONG_WAY;
}

type QualityChange = 'warned' | 'lifted' | 'disabled' | 'enabled';

/** How many looks in a row must agree before the user is warned, the picture turned off, and so on. */
const TO_WARN = 2;
const TO_DISABLE = 5;
const TO_LIFT = 3;
const FIRST_TO_ENABLE = 5;
const MOST_TO_ENABLE = 40;

/** Judges a link look by look. A picture that had to be turned off again waits longer for its return. */
export function createQuality() {
  let state: 'good' | 'warned' | 'disabled' = 'good';
  let bad = 0;
  let good = 0;
  let toEnable = FIRST_TO_ENABLE;

  const change = (next: typeof state, said: QualityChange) => {
    state = next;
    return said;
  };

  return {
    next(isBadNow: boolean, hasVideo: boolean): QualityChange | undefined {
      bad = isBadNow ? bad + 1 : 0;
      good = isBadNow ? 0 : good + 1;
      if (state === 'good' && bad >= TO_WARN) return change('warned', 'warned');
      if (state === 'warned' && good >= TO_LIFT) return change('good', 'lifted');
      if (state === 'warned' && hasVideo && bad >= TO_DISABLE) return change('disabled', 'disabled');
      if (state === 'disabled' && good >= toEnable) {
        toEnable = Math.min(toEnable * 2, MOST_TO_ENABLE);
        return change('good', 'enabled');
      }
      return undefined;
    },
    isVideoOff: () => state === 'disabled',
    /** The user wants the picture although the connection was bad. */
    forgive() {
      state = 'good';
      bad = 0;
    },
  };
}
