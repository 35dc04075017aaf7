export type PermissionWord = 'camera' | 'microphone' | 'storage' | 'location';
/** "restricted": refused for good, so that asking again shows nothing. */
export type PermissionStatus = 'authorized' | 'denied' | 'restricted' | 'undetermined';
