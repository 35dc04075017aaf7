/*
 * Starts the monitoring service, names its user and reports response times, all of it only in
 * production. Errors while starting or naming go to the log and not to the caller, whereas an
 * error thrown by a sent operation passes through unchanged.
 */
import { AppConfig, AppEnv } from '@/config/AppConfig';
import { CommonBugFender } from '@/platform/logging';
import { monitoring } from '@/platform/monitoring';
import { storage } from '@/platform/storage';
import type { Operation } from './document';
import type { Answer } from './httpLink';

const isMonitored = () => AppConfig.APP_ENV === AppEnv.PROD;

async function sampleRate() {
  const stored = await storage.get('DATA_DOG_TRACE_SAMPLE_RATE').catch(() => null);
  // A stored '0.25' gives 0.25. A missing, unreadable, zero or non-numeric value is falsy here and
  // gives way to the configured rate.
  return Number(stored) || Number(AppConfig.Configuration.DATA_DOG_TRACE_SAMPLE_RATE);
}

/** Starts monitoring, in production only. Never fails. */
export async function configureDatadog() {
  if (!isMonitored()) return;
  try {
    const rate = await sampleRate();
    await monitoring.start({
      clientToken: AppConfig.DATA_DOG_CLIENT_TOKEN,
      environment: AppConfig.APP_ENV,
      applicationId: AppConfig.DATA_DOG_APP_ID,
      trackInteractions: true,
      trackResources: true,
      trackErrors: true,
      site: 'US5',
      nativeCrashReports: true,
      nativeViewTracking: true,
      sessionSamplingRate: rate,
      resourceTracingSamplingRate: rate,
    });
  } catch (error) {
    void CommonBugFender('configureDatadog', error);
  }
}

type ProfilesAnswer = {
  data?: {
    getPatientByMobileNumber?: {
      patients?: { id: string; firstName?: string | null; lastName?: string | null }[];
    };
  };
};

/** Names the monitored user by the first profile of the answer, or of the one kept on the device. */
export async function configureDatadogUser(profilesAnswer?: string) {
  if (!isMonitored()) return;
  try {
    // The device is asked only when no text is passed. An empty text is not replaced and ends the
    // method below.
    const text = profilesAnswer ?? (await storage.get('currentPatient'));
    if (!text) return;
    const answer = JSON.parse(text) as ProfilesAnswer | null;
    const patient = answer?.data?.getPatientByMobileNumber?.patients?.[0];
    if (!patient) return;
    // Missing parts drop out, so a profile with only the first name 'Asha' gives 'Asha' without a
    // trailing space.
    const name = [patient.firstName, patient.lastName].filter(Boolean).join(' ');
    await monitoring.setUser({ id: patient.id, name });
  } catch (error) {
    void CommonBugFender('configureDatadogUser', error);
  }
}

/** Reports how long an answer took. An attempt that brought none is not reported. */
export async function dataDogInterceptor({ name }: Operation, send: () => Promise<Answer>) {
  const start = Date.now();
  const answer = await send();
  // Not awaited, so that reporting does not hold up the answer. Answers with GraphQL errors are
  // reported too, since only `transportFailure` keeps one out.
  if (isMonitored() && !answer.transportFailure)
    void monitoring.addAction(name ?? 'graphqlQuery', { queryInfo: { responseTime: Date.now() - start } });
  return answer;
}
