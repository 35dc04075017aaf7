/** The pictures that move, as frames. GIF, because it alone moves on Android, iOS and the web. */
import { withParts } from './scenes.ts';

type Animation = { frames: string[]; delay: number[] };

const svg = (width: number, height: number, viewBox: string, inside: string) =>
  withParts(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${viewBox}">${inside}</svg>`,
  );
/** Calls `draw` with times from 0 towards 1. */
const film = (count: number, delay: number, draw: (time: number) => string): Animation => ({
  frames: Array.from({ length: count }, (_, frame) => draw(frame / count)),
  delay: Array.from({ length: count }, () => delay),
});
const between = (time: number, from: number, to: number) =>
  Math.min(1, Math.max(0, (time - from) / (to - from)));

/** Three dots that swell one after the other. */
function loader() {
  return film(18, 60, (time) => {
    const dots = ['#0087ba', '#00b38e', '#fc9916'].map((ink, i) => {
      const swell = Math.max(0, Math.sin(2 * Math.PI * (time - i / 6)));
      return `<circle cx="${14 + i * 24}" cy="13" r="${6 + 4 * swell}" fill="${ink}"/>`;
    });
    return svg(76, 26, '0 0 76 26', dots.join(''));
  });
}

/** A white disc springs up and is ticked; it stands on a green ground. */
function success() {
  const moving = film(22, 45, (time) => {
    const grown = between(time, -0.15, 0.45);
    const radius = 52 * (1 + 2.2 * (grown - 1) ** 3 + 1.2 * (grown - 1) ** 2);
    const tick = 70 * between(time, 0.45, 0.8);
    const wave = between(time, 0.4, 0.95);
    return svg(
      120,
      120,
      '0 0 120 120',
      (wave > 0 && wave < 1
        ? `<circle cx="60" cy="60" r="${50 + 8 * wave}" fill="none" stroke="#fff" stroke-width="${3 * (1 - wave)}"/>`
        : '') +
        `<circle cx="60" cy="60" r="${Math.max(1, radius * 0.92)}" fill="#fff"/>` +
        `<path d="M39 61l15 15 28-31" fill="none" stroke="#00b38e" stroke-width="9" stroke-linecap="round" stroke-linejoin="round" stroke-dasharray="${tick} 200"${tick ? '' : ' opacity="0"'}/>`,
    );
  });
  // Stands as long as anything may load. Without an end: in browsers, what has ended does not move on the next page.
  moving.delay[moving.delay.length - 1] = 20_000;
  return moving;
}

/** Health records that travel into a phone. */
function records() {
  return film(20, 80, (time) => {
    const beat = 1 + 0.12 * Math.max(0, Math.sin(4 * Math.PI * time));
    const papers = [0, 0.5].map((start) => {
      const way = (time + start) % 1;
      const side = start ? 1 : -1;
      const size = 0.3 * (1 - between(way, 0.7, 1));
      return `<use href="#report" transform="translate(${side * (84 - 62 * way)} ${-74 + 34 * way}) scale(${size})"/>`;
    });
    return svg(
      120,
      120,
      '-100 -170 200 200',
      `<use href="#mintGround"/><use href="#phone" transform="scale(1.1)"/>${papers.join('')}` +
        `<path transform="translate(0 -70) scale(${1.5 * beat}) translate(-86 -118)" d="M86 129c-9-6-13-10-13-15 0-7 9-9 13-3 4-6 13-4 13 3 0 5-4 9-13 15z" fill="#e5606a"/>` +
        `<path d="M-24-34h48M-16-22h32" stroke="#b5d6e0" stroke-width="5" stroke-linecap="round"/>`,
    );
  });
}

export const animations: Record<string, () => Animation> = {
  Loader: loader,
  SuccessAnimation: success,
  MobileGifIcon: records,
};
