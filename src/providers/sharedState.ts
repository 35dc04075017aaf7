import { useEffect, useState, useSyncExternalStore, type SetStateAction } from 'react';
import { createListeners } from '@/common/listeners';
import { onSignOut } from '@/common/session';

type SetterName<Key extends string, Irregular> = Key extends keyof Irregular
  ? Extract<Irregular[Key], string>
  : `set${Capitalize<Key>}`;

/** `setX` for each value `x`, except where `Irregular` names the setter. */
export type SettersOf<Values, Irregular = unknown> = {
  [Key in keyof Values & string as SetterName<Key, Irregular>]: (value: SetStateAction<Values[Key]>) => void;
};

type SharedStateOptions<Values, Irregular> = {
  setterNames?: Irregular;
  /** Values that belong to the installation and not to the user: signing out leaves them. */
  keptAtSignOut?: readonly (keyof Values)[];
};

function createSharedState<Values extends object, Irregular extends { [Key in keyof Values]?: string }>(
  initial: Values,
  { setterNames, keptAtSignOut = [] }: SharedStateOptions<Values, Irregular>,
) {
  let values = initial;
  const listeners = createListeners();

  function change(part: Partial<Values>) {
    const keys = Object.keys(part) as (keyof Values)[];
    if (keys.every((key) => Object.is(part[key], values[key]))) return;
    values = { ...values, ...part };
    listeners.tell();
  }

  const setters: Record<string, (value: unknown) => void> = {};
  for (const key of Object.keys(initial) as (keyof Values & string)[]) {
    const name = setterNames?.[key] ?? `set${key[0].toUpperCase()}${key.slice(1)}`;
    setters[name] = (value) => {
      const next = typeof value === 'function' ? (value as (old: unknown) => unknown)(values[key]) : value;
      change({ [key]: next } as Partial<Values>);
    };
  }

  return {
    /** The values as the last change left them, before anything is drawn again. */
    latest: () => values,
    change,
    setters: setters as SettersOf<Values, Irregular>,
    subscribe: listeners.add,
    forgetUser: () => {
      const kept = Object.fromEntries(keptAtSignOut.map((key) => [key, values[key]]));
      change({ ...initial, ...kept });
    },
  };
}

/**
 * The state of a provider that holds many plain values: a table of initial values gives the values,
 * their setters and what signing out puts back. All but `values` stay the same for the provider's life.
 */
export function useSharedState<
  Values extends object,
  const Irregular extends { readonly [Key in keyof Values]?: string } = object,
>(initial: Values, options: SharedStateOptions<Values, Irregular> = {}) {
  const [shared] = useState(() => createSharedState(initial, options));
  const { subscribe, latest, change, setters, forgetUser } = shared;
  useEffect(() => onSignOut(forgetUser), [forgetUser]);
  return { values: useSyncExternalStore(subscribe, latest, latest), latest, change, setters };
}
