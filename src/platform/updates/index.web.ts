import type { UpdateOptions } from './types';

/** A page is as new as its last loading. */
export function startUpdates({ onStatus }: UpdateOptions) {
  onStatus('UP_TO_DATE');
  return () => {};
}

export const getUpdateLabel = async (): Promise<string | undefined> => undefined;

export async function restartApp() {
  location.reload();
}
