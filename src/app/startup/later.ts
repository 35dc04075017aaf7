/**
 * Code that the start needs only for some users, or after the first screen. All of its imports stand here, since each
 * place that imports a file adds the names of all scripts behind it to the first script.
 */
export const accompany = () => import('./accompany');
export const attendants = () => import('@/app/Attendants');
export const calls = () => import('./calls');
export const callScreen = () => import('@/platform/callScreen');
export const events = () => import('@/providers/auth/tokenEvents');
export const linkRouter = () => import('@/app/links/linkRouter');
export const links = () => import('@/app/links/openForUser');
