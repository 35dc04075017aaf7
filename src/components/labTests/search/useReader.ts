import { common } from '@/config/strings/common';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import type { SearchReader } from './events';

/** Whom the events of the search are about. */
export const useReader = (): SearchReader => ({
  patient: useCurrentPatient(),
  isMember: useDiagnosticsCart().isDiagnosticOrvanaSubscription,
  city: useAppCommonData().diagnosticServiceabilityData?.city || common.notAvailable,
});
