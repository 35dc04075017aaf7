import { useState } from 'react';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';

/** Something that a page asks for more than once, perhaps otherwise each time. What is known stays until there is news. */
export function useKeptAnswer<Value>(issue: string) {
  const { run } = useNewestWins();
  const [state, setState] = useState<{ value?: Value; hasFailed?: boolean }>({});
  return {
    ...state,
    isLoading: state.value === undefined && !state.hasFailed,
    load(ask: () => Promise<Value>) {
      setState(({ value }) => ({ value }));
      run(ask, {
        onAnswer: (value) => setState({ value }),
        onFailure(error) {
          void CommonBugFender(issue, error);
          setState(({ value }) => ({ value, hasFailed: true }));
        },
      });
    },
  };
}
