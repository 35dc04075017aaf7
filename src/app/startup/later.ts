/**
 * What the start needs only for some users, or after the first screen. Imported from here, since every import
 * puts the names of all the files that it stands for into the first script.
 */
export const accompany = () => import('./accompany');
export const attendants = () => import('@/app/Attendants');
export const calls = () => import('./calls');
export const events = () => import('@/providers/auth/tokenEvents');
export const linkRouter = () => import('@/app/links/linkRouter');
export const links = () => import('@/app/links/openForUser');
