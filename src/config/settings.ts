/**
 * The settings of a build, read from the environment in this one file. The bundler replaces each
 * `process.env.EXPO_PUBLIC_...` by its text, so every name must stand here in full.
 */
const localBackend =
  process.env.EXPO_PUBLIC_BACKEND_URL ||
  (typeof window !== 'undefined' &&
  typeof window.location?.origin === 'string' &&
  window.location.port !== '8081'
    ? window.location.origin
    : 'http://127.0.0.1:4000');

export const settings = {
  /** The environment that the build targets; LOCAL is the back end that ships with the repository. */
  environment: process.env.EXPO_PUBLIC_APP_ENV || 'LOCAL',
  /** Root address of the local back end, without a closing slash. */
  localBackend,
};
