const PAUSE = 3000;

/** Fetches the code of a screen, and waits for the network where there is none: React asks only once. */
export async function patiently<Code>(fetchCode: () => Promise<Code>) {
  for (;;)
    try {
      return await fetchCode();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
    }
}
