/** A browser shows its own downloads. */
export function showToast(_text: string) {}
