/** What whoever is signed in needs first. Apart from `later`, whose names of files they can do without. */
export const navigator = () => import('@/app/navigation/Navigator');
/** What login leads to. */
export async function codePage() {
  const page = import('@/components/account/screens').then(({ screens }) => screens.OTPVerification());
  await Promise.all([navigator(), page]);
}
export const remoteConfigRefresh = () => import('./remoteConfigRefresh');
