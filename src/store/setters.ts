import type { PayloadAction } from '@reduxjs/toolkit';

type Setters<State> = {
  [Field in keyof State & string as `set${Capitalize<Field>}`]: (
    state: State,
    action: PayloadAction<State[Field]>,
  ) => void;
};

/** A reducer for each field of a slice that does nothing but set it. */
export function settersOf<State extends object>(initialState: State): Setters<State> {
  const entries = Object.keys(initialState).map((field) => [
    `set${field[0]?.toUpperCase()}${field.slice(1)}`,
    (state: State, { payload }: PayloadAction<State[keyof State]>) => {
      state[field as keyof State] = payload;
    },
  ]);
  return Object.fromEntries(entries) as Setters<State>;
}
