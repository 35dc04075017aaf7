import { useEffect, useEffectEvent, useState } from 'react';

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 60_000;

/** Makes loads that failed again: soon, and ever more rarely while they go on failing. */
export function useMissingLoads<Name extends string>(loads: Record<Name, () => unknown>) {
  const [{ missing, failures }, setState] = useState({ missing: [] as Name[], failures: 0 });

  const loadMissing = () => {
    for (const name of missing) void loads[name]();
  };
  const repeat = useEffectEvent(loadMissing);
  useEffect(() => {
    if (!missing.length) return undefined;
    const timer = setTimeout(() => repeat(), Math.min(FIRST_PAUSE * 2 ** failures, LONGEST_PAUSE));
    return () => clearTimeout(timer);
  }, [missing, failures]);

  /** To be called at the end of every load. */
  function note(name: Name, hasAnswer: boolean) {
    setState((state) => {
      const others = state.missing.filter((one) => one !== name);
      if (!hasAnswer) return { missing: [...others, name], failures: state.failures + 1 };
      if (others.length === state.missing.length) return state;
      return { missing: others, failures: others.length && state.failures };
    });
  }

  return { note, loadMissing };
}
