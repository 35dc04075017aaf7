/*
 * Serves an HTML page for one hospital, with its address and a button for each doctor who can be
 * visited there. The route finds the hospital by id and answers not found for an unknown one. A
 * press of a button passes a JSON message with the doctor's id to `tell`.
 */
import type { Hono } from 'hono';
import { escaped, webPage } from '../programmes/webPage.ts';
import { doctors, type Doctor } from './doctors.ts';
import { hospitals, type Hospital } from './hospitals.ts';

const style = `<style>.doctor{display:block;text-align:left;font-weight:400;background:#fff;margin:10px 0}
.doctor b{display:block}</style>`;

/** The application opens the calendar of a doctor whom the page names. */
const doctorButton = ({ id, name, speciality, experience }: Doctor) => {
  // The JSON doubles as a JavaScript object literal. It is escaped afterwards, since its double
  // quotes would otherwise end the onclick attribute.
  const message = JSON.stringify({ doctorId: id, consultModeSelected: 'Hospital Visit' });
  return `<button type="button" class="doctor" onclick="tell(${escaped(message)})"><b>${escaped(name)}</b>
${escaped(speciality.singular)}, ${experience} years of experience</button>`;
};

function hospitalPage({ id, name, street, district, place }: Hospital) {
  const here = doctors
    .filter(({ hospital, modes }) => hospital.id === id && modes.includes('PHYSICAL'))
    .toSorted((one, other) => one.speciality.name.localeCompare(other.speciality.name));
  // Empty parts are dropped, so a hospital without a district leaves no doubled comma.
  const address = [street, district, `${place.city} ${place.pincode}`, place.state]
    .filter(Boolean)
    .join(', ');
  const list = here.length
    ? `<h2>Book a visit with</h2>${here.map(doctorButton).join('')}`
    : '<p>No doctor of this hospital takes bookings in the application yet.</p>';
  return webPage(name, `${style}<p class="card">${escaped(address)}</p>${list}`);
}

export const hospitalPages = (app: Hono) =>
  app.get('/site/hospital/:id', (c) => {
    const hospital = hospitals.find(({ id }) => id === c.req.param('id'));
    return hospital ? c.html(hospitalPage(hospital)) : c.notFound();
  });
