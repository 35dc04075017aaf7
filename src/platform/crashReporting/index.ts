import { report } from '@/platform/localServices';
import { withoutQueries } from '@/platform/network/requests';

/** What goes with every report of an error: keys, and the log lines that led up to it. */
const keys: Record<string, string> = {};
let lines: string[] = [];

export const crashReporting = {
  setUserId: async (id: string) => {
    keys.userId = id;
  },
  /** Keeps the log lines of one user out of the reports of the next. */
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
        ...(error instanceof Error && error.stack && { stack: withoutQueries(error.stack) }),
        keys: { ...keys },
        lines,
      },
    }),
};
