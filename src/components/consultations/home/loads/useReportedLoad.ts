import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { useLoad, type LoadOptions } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';

type Question = {
  screen: string;
  operation: string;
  /** Its name in the records of failures. */ issue?: string;
};

/** A load whose failure is also reported to analytics. */
export function useReportedLoad<Answer>(
  { screen, operation, issue = operation }: Question,
  ask: () => Promise<Answer>,
  options?: Omit<LoadOptions<Answer>, 'onFailure'>,
) {
  const patient = useCurrentPatient();
  return useLoad(issue, ask, {
    ...options,
    onFailure: (error) => postCTConsultAPIError(patient, screen, operation, error),
  });
}
