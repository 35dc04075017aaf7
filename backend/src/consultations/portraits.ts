/*
 * Draws portraits of doctors as SVG and serves them by name. `portraitOf` turns a doctor's gender,
 * number and experience into an address with a variant, and the route reads both back from the
 * name and draws from them alone. The same address therefore always means the same face, and the
 * name pattern in the two places must agree.
 */
import type { Hono } from 'hono';
import { sendPicture } from '../core/pictures.ts';
import type { Doctor } from './doctors.ts';

const skins = ['#f1c9a5', '#d9a47a', '#b97f55', '#8d5a3b'];
const hairs = ['#2b211d', '#3d2b22', '#1c1c22', '#8b8b8f'];
const grounds = ['#dcecf1', '#e9e4f5', '#e3f1e7', '#f8e8dc', '#fdf1d3'];
/**
 * Must exceed the highest variant that `portraitOf` can give, which is 9 * 4 + 3 = 39.
 */
const VARIANTS = 40;

type Sitter = Pick<Doctor, 'gender' | 'number' | 'experience'>;

export function portraitOf(origin: string, { gender, number, experience }: Sitter) {
  // Number 17 with 12 years gives 7 * 4 + 2 = 30; with 30 years it gives 7 * 4 + 3 = 31. The
  // remainder by 4 is 3 only for the long experienced, and `drawing` uses that remainder to choose
  // the hair, so the last colour of `hairs` is theirs alone.
  const variant = (number % 10) * 4 + (experience > 28 ? 3 : number % 3);
  return `${origin}/doctors/portraits/${gender.toLowerCase()}-${variant}.png`;
}

function drawing(isWoman: boolean, variant: number) {
  // The last digit picks the skin: variant 39 gives 9, then 9 % 4 = 1, the second colour.
  const skin = skins[(variant % 10) % skins.length];
  const hair = hairs[variant % 4];
  const ground = grounds[variant % grounds.length];
  // Drawn before the face so that it falls behind it; the fringe comes after the face and lies on
  // top.
  const longHair = `<path d="M74 108c0-40 20-62 46-62s46 22 46 62v46c0 10-12 14-20 14H94c-8 0-20-4-20-14z" fill="${hair}"/>`;
  const fringe = isWoman
    ? `<path d="M84 102c2-26 16-40 38-40s34 16 34 40c-14-4-30-14-36-26-6 14-20 22-36 26z" fill="${hair}"/>`
    : `<path d="M84 112c-8-46 12-64 36-64s44 18 36 64c-3-14-7-22-12-28-16 6-32 6-48 0-5 6-9 14-12 28z" fill="${hair}"/>`;
  const glasses =
    variant % 3 === 1
      ? '<g fill="none" stroke="#38444d" stroke-width="3"><circle cx="105" cy="110" r="10"/><circle cx="135" cy="110" r="10"/><path d="M115 110h10"/></g>'
      : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240">
    <rect width="240" height="240" fill="${ground}"/>
    ${isWoman ? longHair : ''}
    <path d="M104 140h32v34h-32z" fill="${skin}"/>
    <ellipse cx="120" cy="110" rx="34" ry="42" fill="${skin}"/>
    ${fringe}
    <circle cx="106" cy="110" r="3.5" fill="#2b2b2b"/><circle cx="134" cy="110" r="3.5" fill="#2b2b2b"/>
    ${glasses}
    <path d="M108 130q12 10 24 0" fill="none" stroke="#8c3f36" stroke-width="3" stroke-linecap="round"/>
    <path d="M36 240c0-46 30-66 68-72l16 18 16-18c38 6 68 26 68 72z" fill="#fff"/>
    <path d="M104 168l16 36 16-36-16 14z" fill="${isWoman ? '#c46a7c' : '#3f7fa8'}"/>
    <path d="M92 172c-4 30 4 44 14 50M148 172c4 24 0 36-6 46" fill="none" stroke="#0b5c72" stroke-width="5" stroke-linecap="round"/>
    <circle cx="142" cy="222" r="8" fill="#0b5c72"/>
  </svg>`;
}

export function portraitRoute(app: Hono) {
  app.get('/doctors/portraits/:name', async (c) => {
    // A name that does not fit leaves `gender` undefined, which ends in not found, as does a
    // variant of 40 or more.
    const [, gender, variant = ''] = /^(female|male)-(\d+)\.png$/.exec(c.req.param('name')) ?? [];
    if (!gender || Number(variant) >= VARIANTS) return c.notFound();
    // The drawing is handed over as a function, so it is not made here.
    return sendPicture(c, () => drawing(gender === 'female', Number(variant)));
  });
}
