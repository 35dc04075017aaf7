/** The hashes that let the phone hand an SMS of ours to the application (Android). */
export async function getAppSignatures(): Promise<string[]> {
  return [];
}

/** Listens for one incoming SMS (Android); returns the function that stops listening. */
export function readNextSms(_onText: (text: string) => void) {
  return () => {};
}
