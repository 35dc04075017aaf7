/**
 * The time of a phone. It passes only when a journey lets it pass, so that neither animations nor waits take real
 * time, and a busy machine changes nothing.
 */
export function createClock() {
  type Task = { id: number; at: number; run: () => void; every?: number };
  const tasks = new Map<number, Task>();
  let now = 0;
  let last = 0;
  const add = (run: () => void, wait = 0, every?: number) => {
    last += 1;
    tasks.set(last, { id: last, at: now + Math.max(0, Number(wait) || 0), run, every });
    return last;
  };
  return {
    /** What happens meanwhile takes real time, too. */
    now: () => now + performance.now(),
    add,
    repeat: (run: () => void, wait = 0) => add(run, wait, Math.max(1, Number(wait) || 0)),
    remove: (id: number) => void tasks.delete(id),
    /** Runs what is due next, unless it is due later than `most` milliseconds from now; tells whether it did. */
    runNext(most: number) {
      let next: Task | undefined;
      for (const task of tasks.values())
        if (task.at <= now + most && !(next && next.at <= task.at)) next = task;
      if (!next) return false;
      now = Math.max(now, next.at);
      if (next.every) next.at = now + next.every;
      else tasks.delete(next.id);
      next.run();
      return true;
    },
    time: () => now,
    goTo: (time: number) => {
      now = Math.max(now, time);
    },
  };
}

export type Clock = ReturnType<typeof createClock>;
