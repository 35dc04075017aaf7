/** Pages that share something: the phone opens them, not the web view. */
export const shareLinksIdentifiers: readonly string[] = [
  'https://twitter.com/share?',
  'https://api.whatsapp.com/send?',
  'https://m.facebook.com/',
  'https://telegram.me/share/?',
  'https://www.linkedin.com/',
];

/** Whether an address leads to one of the special deal pages. */
export const isVOZPage = (text?: string | null) => !!text?.toLowerCase().includes('voz');
