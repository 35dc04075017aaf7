const PAUSE = 3000;

/** React asks for code once: without a network it comes as soon as there is one. */
export async function patiently<Code>(fetchCode: () => Promise<Code>) {
  for (;;)
    try {
      return await fetchCode();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
    }
}
