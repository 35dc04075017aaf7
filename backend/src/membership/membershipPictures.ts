import type { Hono } from 'hono';
import { pictureAddress } from '../core/pictures.ts';

/** The pictures of the membership's pages, under the names that the application asks for. */
export function membershipPictures(app: Hono) {
  const serve = (file: string, address: (origin: string) => string) =>
    app.get(`/assets/${file}`, (c) => c.redirect(address(new URL(c.req.url).origin)));
  serve('images/orvana/orvana-landing-banner.jpg', (origin) =>
    pictureAddress(origin, 'banner', 'crown', ' '),
  );
  serve('images/orvana/ic_diagnostics.png', (origin) => pictureAddress(origin, 'tile', 'test-tube'));
  serve('uatcms9/2022-09/Velora logo_2.png', (origin) => pictureAddress(origin, 'tile', 'hospital'));
}
