/**
 * What login shows without. Imported from here, since every import puts the names of all the files that it
 * stands for into the first script.
 */
export const calls = () => import('../signIn/loginCalls');
export const carousel = () => import('./LoginCarousel');
export const codePage = () => import('../otp/CodePage');
export const configuration = () => import('@/config/AppConfig');
export const identities = () => import('@/helpers/identities');
export const noInternet = () => import('@/components/ui/NoInterNetPopup');
export const referralCode = () => import('./ReferralCode');
