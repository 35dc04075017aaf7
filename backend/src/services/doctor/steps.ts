import { isBooked, type Appointment } from '../../consultations/appointments.ts';
import { refuse } from '../../core/errors.ts';
import { calling } from './calling.ts';
import { changing } from './changing.ts';
import { consulting } from './consulting.ts';
import { team } from './team.ts';
import type { Input, Steps } from './types.ts';

/** All that the doctor's side can do, in the order in which a page offers it. */
export const groups: Record<string, Steps> = {
  Consultation: consulting,
  Calls: calling,
  Appointment: changing,
  Team: team,
};
const steps: Steps = Object.assign({}, ...Object.values(groups));

export const isPossible = (appointment: Appointment, name: string) =>
  appointment.mode === 'ONLINE' &&
  isBooked(appointment) &&
  !!steps[name]?.during.includes(appointment.status);

/** Does what a step says, or refuses with the reason. */
export function takeStep(appointment: Appointment, name: string, input: Input, origin: string) {
  const step = Object.hasOwn(steps, name) ? steps[name] : undefined;
  if (!step) throw refuse(`UNKNOWN_STEP: ${name}. There are ${Object.keys(steps).join(', ')}`);
  if (!isPossible(appointment, name)) throw refuse(`NOT_POSSIBLE_WHILE_${appointment.status}`);
  if (step.asks && !String(input[step.asks.name] ?? '').trim()) throw refuse(`WANTED: ${step.asks.name}`);
  step.take(appointment, input, origin);
}
