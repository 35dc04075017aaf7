import { useEffect } from 'react';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAuth } from '@/providers/Auth';
import { useConsultData } from '@/providers/ConsultData';
import { useAllCurrentPatients } from '@/providers/patients';

export type SignInParams = {
  phoneNumber: string;
  /** The cart that a link named before sign-in; home opens it. */
  cartData?: { id?: string; cartFor?: string };
  isServerCart?: boolean;
};

const fetchSignIn = () => import('./signIn');

/** Signs in with the token of a correct code. What that takes comes while the user reads the message. */
export function useSignIn(params: SignInParams) {
  const auth = useAuth();
  const app = useAppCommonData();
  const consult = useConsultData();
  const { setCurrentPatientId } = useAllCurrentPatients();
  useEffect(() => void fetchSignIn().catch(() => {}), []);

  return async (authToken: string) => {
    const { signIn } = await fetchSignIn();
    await signIn(params, authToken, { auth, app, consult, setCurrentPatientId });
  };
}
