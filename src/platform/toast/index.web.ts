/** Browsers have no toasts. */
export function showToast(_text: string) {}
