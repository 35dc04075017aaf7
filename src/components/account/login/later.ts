/**
 * Code that login can do without when it first shows. All of its imports stand here, since each place that imports a
 * file adds the names of all scripts behind it to the first script.
 */
export const calls = () => import('../signIn/loginCalls');
export const carousel = () => import('./LoginCarousel');
export const codePage = () => import('../otp/CodePage');
export const configuration = () => import('@/config/AppConfig');
export const identities = () => import('@/helpers/identities');
export const noInternet = () => import('@/components/ui/NoInterNetPopup');
export const referralCode = () => import('./ReferralCode');
