import { crashReporting } from '@/platform/crashReporting';
import { report } from '@/platform/localServices';
import { onUncaught } from './uncaught';

type TracingOptions = {
  dsn: string;
  enableNative: boolean;
  tracesSampleRate: number;
  tracingOrigins: (string | RegExp)[];
};

/** Crash reporting and tracing of production builds. Errors that nobody catches are reported from here on. */
export function startTracing({ tracesSampleRate }: TracingOptions) {
  onUncaught(crashReporting.recordError);
  return report({ service: 'tracing', name: 'start', data: { tracesSampleRate } });
}
