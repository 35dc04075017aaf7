/**
 * What signing in and out needs, and login does without. Imported from here, since every import puts the names
 * of all the files that it stands for into the first script.
 */
export const apiKeyToken = () => import('@/platform/http/apiKeyToken');
export const client = () => import('@/graphql/client/client');
export const fetchProfiles = () => import('./fetchProfiles');
export const http = () => import('@/platform/http');
export const lostSession = () => import('./lostSession');
export const tokenEvents = () => import('./tokenEvents');
