/** The video that an address of the video site names. */
export function youtubeIdOf(address: string) {
  const text = address.trim();
  const isPage = /youtube\.com|watch\?v=/i.test(text);
  const id = isPage ? (text.split('watch?v=')[1] ?? '').split('&')[0] : text.split('/').at(-1)?.split('?')[0];
  return id || undefined;
}
