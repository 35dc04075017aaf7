export type SyncStatus =
  'upToDate' | 'checking' | 'downloadingPackage' | 'installingUpdate' | 'updateInstalled' | 'error';
export type DownloadProgress = { receivedBytes: number; totalBytes: number };
export type UpdateOptions = {
  deploymentKey: string;
  onStatus: (status: SyncStatus) => void;
  onProgress: (progress: DownloadProgress) => void;
};

/** Looks for a script update now and on every resume; an update is applied at the next restart. */
export function startUpdates(_options: UpdateOptions) {
  return () => {};
}

export async function restartApp() {}
