import { useEffect, useEffectEvent } from 'react';
import { AppConfig } from '@/config/AppConfig';
import { getNetStatus } from '@/helpers/netStatus';
import type { CallLine } from './useLine';

const PAUSE = 5_000;

/** Joins a call again that the network has cut, until it succeeds or has failed too often. */
export function useRejoining({ state, latest, change, enter }: CallLine, giveUp: () => void) {
  const isLost = state.stage === 'lost';

  const rejoin = useEffectEvent(async () => {
    const tries = latest().tries + 1;
    change({ tries });
    if (tries >= AppConfig.Configuration.MaxCallRetryAttempt) return giveUp();
    if (!(await getNetStatus()) || latest().stage !== 'lost') return;
    // `enter` reports its own failures, and the next try follows.
    await enter({ isCalled: true, isAudio: latest().isAudio }, 'lost').catch(() => {});
  });

  useEffect(() => {
    if (!isLost) return undefined;
    const timer = setInterval(() => void rejoin(), PAUSE);
    return () => clearInterval(timer);
  }, [isLost]);
}
