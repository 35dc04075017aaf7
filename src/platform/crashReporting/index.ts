import { report } from '@/platform/localServices';
import { withoutQueries } from '@/platform/network/requests';

/** Non-fatal errors with the log lines and keys that led up to them. */
const keys: Record<string, string> = {};
let lines: string[] = [];

export const crashReporting = {
  setUserId: async (id: string) => {
    keys.userId = id;
  },
  /** What led up to the failures of one user goes with no report of the next. */
  forgetUser: async () => {
    keys.userId = '';
    lines = [];
  },
  setKey: async (name: string, value: string) => {
    keys[name] = value;
  },
  log: async (text: string) => {
    const line = withoutQueries(text);
    lines = [...lines.slice(-63), line];
    await report({ service: 'crashReporting', name: 'log', data: { line } });
  },
  recordError: (error: unknown) =>
    report({
      service: 'crashReporting',
      name: 'error',
      data: {
        message: withoutQueries(error instanceof Error ? error.message : String(error)),
        keys: { ...keys },
        lines,
      },
    }),
};
