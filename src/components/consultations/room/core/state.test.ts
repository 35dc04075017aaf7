/*
 * Checks how the room's state answers events. Most tests fold a list of events over one opened
 * state with the reducer and look at single fields of the result. The last two go through the
 * store instead, since they concern what it adds: the shared record of appointments and the
 * closing of a room.
 */
import { keepLatest } from '../../appointments/latestAppointments';
import { callCodes, codes, type ChatMessage } from '../protocol';
import { isCallForUs, recordsOf, reduceRoom, type RoomEvent, type RoomState } from './state';
import { createRoomStore } from './store';

const entry = {
  data: {
    id: 'a1',
    patientId: 'p1',
    status: 'PENDING',
    appointmentDateTime: new Date().toISOString(),
    doctorInfo: { id: 'd1' },
  },
};
const opened = createRoomStore(entry).latest();
const heard = (token: number, record: ChatMessage): RoomEvent => ({
  type: 'heard',
  entry: { token: String(token), record },
});
const after = (...events: RoomEvent[]) => events.reduce<RoomState>(reduceRoom, opened);
/**
 * `hear` treats a record as a code only when `isTyping` is set; without it the text would just
 * join the chat.
 */
const said = (message: string, more?: ChatMessage): ChatMessage => ({ message, isTyping: true, ...more });

test('what was said while the history was on its way is kept, once and in its place', () => {
  const entries = [9, 10].map((token) => ({ token: String(token), record: { message: `text ${token}` } }));
  // Token 10 comes both live and with the history and is merged by token. Order goes by length
  // first, so '9' precedes '10', although '9' is the greater string.
  const state = after(heard(10, { message: 'text 10' }), heard(11, { message: 'text 11' }), {
    type: 'historyRead',
    entries,
  });
  expect(recordsOf(state).map(({ message }) => message)).toEqual(['text 9', 'text 10', 'text 11']);
});

test('a consultation only moves forward, by what is said about this appointment', () => {
  const prescription = (appointmentId: string) =>
    said(codes.prescription, { transferInfo: { appointmentId } });
  // In turn: another appointment's prescription leaves 0; two participants give 1, which stays
  // when the doctor leaves; PRESCRIPTION_PENDING gives 2; our own prescription gives 3, which
  // IN_PROGRESS, worth 1 by itself, cannot lower.
  const steps = [
    after(heard(1, prescription('another'))),
    after({ type: 'participantsCounted', count: 2 }),
    after({ type: 'participantsCounted', count: 2 }, heard(1, said(codes.doctorLeaves))),
    after({ type: 'changed', to: { status: 'PRESCRIPTION_PENDING' } }),
    after(heard(1, prescription('a1')), { type: 'changed', to: { status: 'IN_PROGRESS' } }),
  ];
  expect(steps.map(({ step }) => step)).toEqual([0, 1, 1, 2, 3]);
});

const started = (token: number, appointmentId: string) =>
  heard(token, said(codes.doctorStarts, { appointmentId }));

test.each<[string, RoomEvent[], boolean]>([
  ['of a doctor who has started nothing yet', [], true],
  ['while the prescription is written', [{ type: 'changed', to: { status: 'PRESCRIPTION_PENDING' } }], true],
  ['after this appointment', [{ type: 'changed', to: { status: 'COMPLETED' } }], false],
  ['after the start of another appointment', [started(1, 'a2')], false],
  [
    'after the prescription of another appointment',
    [started(1, 'a2'), heard(2, said(codes.prescription, { transferInfo: { appointmentId: 'a2' } }))],
    true,
  ],
  ['after the start of this appointment', [started(1, 'a2'), started(2, 'a1')], true],
])('the channel does not say whom a call is for: one %s', (_, before, isForUs) => {
  // With a2 started last, a call counts as a2's until its prescription arrives or a1 is started
  // after it.
  expect(isCallForUs(after(...before))).toBe(isForUs);
});

test.each(['PRESCRIPTION_PENDING', 'COMPLETED', 'CANCELLED'])(
  'old news of a doctor who waits count no more once the appointment is %s',
  (status) => {
    const waiting = after({ type: 'participantsCounted', count: 2 });
    expect(waiting.isDoctorOnline).toBe(true);
    const over = reduceRoom(waiting, { type: 'changed', to: { status } });
    // `reduceRoom` masks `isDoctorOnline` after every event, so even setting it directly has no
    // effect here.
    const announced = reduceRoom(over, { type: 'changed', to: { isDoctorOnline: true } });
    expect([over.isDoctorOnline, announced.isDoctorOnline]).toEqual([false, false]);
  },
);

test('a call that has ended can still be joined, unless a junior doctor or another appointment had it', () => {
  // The request puts the doctor online and the stop code changes nothing, so the result rests on
  // what came before the request.
  const call = [heard(2, said(callCodes.audioRequest)), heard(3, said(callCodes.stop))];
  const before = [[], [heard(1, said(codes.juniorStarts))], [started(1, 'a2')]];
  expect(before.map((events) => after(...events, ...call).isDoctorOnline)).toEqual([true, false, false]);
});

test('a doctor who has ended the consultation waits for nobody', () => {
  const state = after({ type: 'participantsCounted', count: 2 }, heard(1, said(codes.doctorEnds)));
  expect([state.isDoctorOnline, state.popup]).toEqual([false, 'feedback']);
});

test('once the junior doctor has gone, the patient waits for the doctor as before', () => {
  // The junior's count of 2 sets both doctor flags, yet the step stays 0, since `stepOf` passes
  // over a junior; the end code then clears the flags.
  const { step, isDoctorOnline, isDoctorInRoom, role } = after(
    heard(1, said(codes.juniorStarts)),
    { type: 'participantsCounted', count: 2, isJunior: true },
    heard(2, said(callCodes.videoRequest)),
    heard(3, said(codes.juniorEnds)),
  );
  expect({ step, isDoctorOnline, isDoctorInRoom, role }).toEqual({
    step: 0,
    isDoctorOnline: false,
    isDoctorInRoom: false,
    role: undefined,
  });
});

test('the room stands as the back end, the doctor or the user have made its appointment', () => {
  // This id is used by no other test, because `keepLatest` holds its records outside the store,
  // where a later room with the same id finds them.
  const store = createRoomStore({ data: { ...entry.data, id: 'a9' } });
  const close = store.open();
  const later = new Date(Date.now() + 3_600_000).toISOString();
  keepLatest({ id: 'a9', appointmentDateTime: later, appointmentState: 'RESCHEDULE' });
  expect(store.latest()).toMatchObject({ appointmentDateTime: later, status: 'PENDING' });
  // The reducer draws no status from this code: `hear` passes COMPLETED to `keepLatest`, and the
  // change returns through the listener that `open` has set up.
  store.hear({ token: '1', record: said(codes.completed) });
  expect(store.latest()).toMatchObject({ appointmentDateTime: later, status: 'COMPLETED' });
  close();
  // A list may open the room again with an outdated record.
  expect(createRoomStore({ data: { ...entry.data, id: 'a9' } }).latest().status).toBe('COMPLETED');
});

test('a closed room hears no more answers', () => {
  const store = createRoomStore(entry);
  const close = store.open();
  close();
  // In an open room a count of 2 would put the doctor online.
  store.send({ type: 'participantsCounted', count: 2 });
  expect(store.latest().isDoctorOnline).toBe(false);
});
