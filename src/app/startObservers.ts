import { AppConfig, AppEnv } from '@/config/AppConfig';
import { addressOf, settings } from '@/config/settings';
import { configureUXCam } from '@/helpers/sessionRecording';
import { storage } from '@/platform/storage';
import { StorageKeys } from '@/common/storageKeys';

/** Starts what only watches the application. None of it may disturb the start. */
export function startObservers() {
  configureUXCam();
  if (AppConfig.APP_ENV === AppEnv.PROD) void startCrashReporting().catch(() => {});
}

/** The operator's sample rate, stored at the last start, counts for more than the build's own. */
async function startCrashReporting() {
  const stored = await storage.get(StorageKeys.sentryTraceSampleRate);
  const { startTracing } = await import('@/platform/tracing');
  await startTracing({
    dsn: settings.keys.tracing,
    enableNative: true,
    tracesSampleRate: Number(stored || AppConfig.Configuration.SENTRY_TRACE_SAMPLE_RATE),
    tracingOrigins: [new URL(addressOf(settings.hosts.api)).host, /^\//],
  });
}
