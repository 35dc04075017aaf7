import type { Hono } from 'hono';
import { pictureAddress } from '../core/pictures.ts';

/** The pictures of the membership's page, under the names that the application asks for. */
export function membershipPictures(app: Hono) {
  const serve = (file: string, address: (origin: string) => string) =>
    app.get(`/assets/images/orvana/${file}`, (c) => c.redirect(address(new URL(c.req.url).origin)));
  serve('orvana-landing-banner.jpg', (origin) => pictureAddress(origin, 'banner', 'crown', ' '));
  serve('ic_diagnostics.png', (origin) => pictureAddress(origin, 'tile', 'test-tube'));
}
