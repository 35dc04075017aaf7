const REFRESH_LIMIT = 30_000;

/** Asks the sign-in service for a new id token; gives nothing when there is none. */
export type OnUnauthenticated = () => Promise<string | null | undefined>;

/**
 * Renews the token that `holder` sends. Operations that are refused while a refresh runs share it, and one
 * that was refused with an older token than the present needs none. Resolves with whether there is a new token.
 */
export function sharedRefresh(holder: { authToken: string }, onUnauthenticated: OnUnauthenticated) {
  let running: Promise<boolean> | undefined;

  async function refresh() {
    const token = await onUnauthenticated();
    if (token) holder.authToken = token;
    return Boolean(token);
  }

  /** False when the refresh fails or hangs: the waiting operations then end with their refusal. */
  function limited() {
    return new Promise<boolean>((resolve) => {
      const timer = setTimeout(() => resolve(false), REFRESH_LIMIT);
      refresh()
        .then(resolve, () => resolve(false))
        .finally(() => clearTimeout(timer));
    });
  }

  return async (refusedToken: string) => {
    if (holder.authToken !== refusedToken) return true;
    running ??= limited().finally(() => {
      running = undefined;
    });
    return running;
  };
}
