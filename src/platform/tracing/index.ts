import { report } from '@/platform/localServices';

type TracingOptions = {
  dsn: string;
  enableNative: boolean;
  tracesSampleRate: number;
  tracingOrigins: (string | RegExp)[];
};

/** Crash reporting and tracing of production builds. */
export const startTracing = (options: TracingOptions) =>
  report({ service: 'tracing', name: 'start', data: { tracesSampleRate: options.tracesSampleRate } });
