/** A file on this device. */
export type LocalFile = { uri: string; name: string; type: string; size: number };
export type PickableKind = 'image' | 'pdf';
export const mimeTypes: Record<PickableKind, string> = { image: 'image/*', pdf: 'application/pdf' };
