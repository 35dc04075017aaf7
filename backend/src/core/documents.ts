import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { pdfOf } from './pdf.ts';

/** Whoever was told the name of a document may read it; nobody can guess one. */
const written = new Map<string, () => string[]>();

export const newDocumentName = () => `${randomUUID()}.pdf`;

export const offerDocument = (name: string, lines: () => string[]) => void written.set(name, lines);

/** The full address of a document whose address was kept without its host. */
export const addressFrom = (origin: string, file: string) => new URL(file, origin).href;

export const isOffered = (name: string) => written.has(name);

export function documentRoute(app: Hono) {
  app.get('/documents/:name', (c) => {
    const lines = written.get(c.req.param('name'));
    return lines ? c.body(pdfOf(lines()), 200, { 'Content-Type': 'application/pdf' }) : c.notFound();
  });
}
