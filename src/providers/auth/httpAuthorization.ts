let isSet = false;

/** Makes the id token the one of the shared HTTP client too, which is fetched when there is a token. */
export async function authorizeHttpClient(token: string) {
  if (!token && !isSet) return;
  isSet = true;
  const { VelorahubHttpClient } = await (await import('./later')).http();
  VelorahubHttpClient.addAuthorizationHeader(VelorahubHttpClient.getInstance(), token);
}
