export type SyncStatus = 'UP_TO_DATE' | 'CHECKING' | 'DOWNLOADING_PACKAGE' | 'UPDATE_INSTALLED' | 'ERROR';
export type DownloadProgress = { receivedBytes: number; totalBytes: number };
export type UpdateOptions = {
  /** Tells the update server which releases this build follows. */
  deploymentKey: string;
  /** Lets the user decide before an update is downloaded. */
  asksFirst?: boolean;
  onStatus: (status: SyncStatus) => void;
  /** Called where the update server tells sizes. */
  onProgress: (progress: DownloadProgress) => void;
};
