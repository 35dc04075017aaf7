/*
 * Answers the search for symptoms and procedures, and serves the settings by which doctors are
 * sorted. The searchable entries are put together once, when the module loads, and a request only
 * filters them.
 */
import type { Hono } from 'hono';
import { procedureRows } from '../../demo/specialities.ts';
import { specialities, specialityOf } from './specialities.ts';
import { rowsOf } from '../core/tables.ts';

/**
 * Of several entries with the same name the first stays, so a procedure wins over a symptom, and
 * both win over the two added at the end.
 */
const entries = [
  ...rowsOf(procedureRows).map(([name = '', speciality = '']) => ({ name, tag: 'PROCEDURE', speciality })),
  ...specialities.flatMap(({ name: speciality, symptoms }) =>
    symptoms.map((name) => ({ name: name[0]!.toUpperCase() + name.slice(1), tag: 'SYMPTOM', speciality })),
  ),
  // Nobody in particular treats it: the symptom checker finds out more.
  { name: 'Hiccups', tag: 'SYMPTOM', speciality: 'ABSENT' },
  { name: 'Health Check', tag: 'PROCEDURE', speciality: 'absent' },
].filter(({ name }, at, all) => all.findIndex((one) => one.name === name) === at);

/** Specialities for which people care more about the way than about the time. */
const visited = ['Dentistry', 'Physiotherapy', 'Ophthalmology'];

export function searchRoutes(app: Hono) {
  app.get('/symptoms/api/v1/clinicalsearch', (c) => {
    const text = (c.req.query('text') ?? '').trim().toLowerCase();
    // Every name contains the empty text, so a blank search is answered with no results instead of
    // the whole list.
    return c.json({ results: text ? entries.filter(({ name }) => name.toLowerCase().includes(text)) : [] });
  });
  // The answer is the same for any name that fits the pattern. Its keys are speciality ids, so the
  // names in `visited` must be ones that `specialityOf` finds.
  app.get('/assets/files/config/:name{\\w+_doctorSortConfig\\.json}', (c) =>
    c.json({
      app: {
        default_speciality: { sort: 'availability' },
        ...Object.fromEntries(visited.map((name) => [specialityOf(name)?.id, { sort: 'location' }])),
      },
    }),
  );
}
