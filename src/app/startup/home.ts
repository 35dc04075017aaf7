/** What whoever is signed in needs first. Apart from `later`, whose names of files they can do without. */
export const navigator = () => import('@/app/navigation/Navigator');
export const remoteConfigRefresh = () => import('./remoteConfigRefresh');
