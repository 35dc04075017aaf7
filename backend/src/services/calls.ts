import { randomUUID } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { upgradeWebSocket } from '@hono/node-server';
import type { Hono } from 'hono';
import type { WSContext } from 'hono/ws';

type Side = 'PATIENT' | 'DOCTOR';

/** Who takes part for one side: a page or a phone, which keeps its name when its connection breaks and returns. */
type Member = { client: string; socket: WSContext; isAlive: () => void; leave: () => void };

type Session = { id: string; tokens: Record<Side, string>; members: Map<Side, Member> };

type Message = { type?: string; session?: string; token?: string; client?: string; data?: unknown };

/** Who has not been heard for so long has gone. */
const SILENCE = 15_000;
const ALIVE = 5_000;
const JOINING = 5_000;
const REFUSED = 4403;
const SILENT = 4408;
const REPLACED = 4409;

/**
 * Servers that pass picture and sound on between two networks, as a browser takes them: a JSON list of `urls`,
 * `username` and `credential`. On one machine or in one network the two sides reach each other without any.
 */
const relays = JSON.parse(process.env.CALL_RELAYS || '[]') as object[];

const ofAppointment = new Map<string, Session>();
const sessions = new Map<string, Session>();

/** The session in which an appointment's calls are held, with the token that lets one side in. */
export function callAccess(appointmentId: string, side: Side) {
  let session = ofAppointment.get(appointmentId);
  if (!session) {
    session = {
      id: randomUUID(),
      tokens: { PATIENT: randomUUID(), DOCTOR: randomUUID() },
      members: new Map(),
    };
    ofAppointment.set(appointmentId, session);
    sessions.set(session.id, session);
  }
  return { session: session.id, token: session.tokens[side] };
}

export const appointmentOfSession = (id?: string) =>
  [...ofAppointment].find(([, session]) => session.id === id)?.[0];

const other = (side: Side): Side => (side === 'DOCTOR' ? 'PATIENT' : 'DOCTOR');

const tell = (member: Member | undefined, message: object) => member?.socket.send(JSON.stringify(message));

/** Undefined for who has no token of the session. */
function enter({ session: id = '', token, client }: Message, socket: WSContext) {
  const session = sessions.get(id);
  const side = (['PATIENT', 'DOCTOR'] as const).find((one) => session?.tokens[one] === token);
  if (!session || !side || !client) return undefined;
  const { members } = session;
  const before = members.get(side);
  const isBack = before?.client === client;
  if (before) {
    if (!isBack) before.leave();
    before.socket.close(REPLACED);
  }

  let silence: NodeJS.Timeout;
  const member: Member = {
    client,
    socket,
    isAlive() {
      clearTimeout(silence);
      silence = setTimeout(() => {
        member.leave();
        // Whoever is there after all learns that they have to join again.
        socket.close(SILENT);
      }, SILENCE).unref();
    },
    leave() {
      clearTimeout(silence);
      if (members.get(side) !== member) return;
      members.delete(side);
      tell(members.get(other(side)), { type: 'gone', client });
    },
  };
  members.set(side, member);
  member.isAlive();
  const present = members.get(other(side));
  // Who was taken for gone begins anew, as the other side has done.
  tell(member, { type: 'joined', isNew: !isBack, isAlone: !present, relays });
  if (present) {
    tell(member, { type: 'other', client: present.client, offers: side === 'DOCTOR' });
    tell(present, { type: 'other', client, offers: side === 'PATIENT' });
  }
  return { member, pass: (data: unknown) => tell(members.get(other(side)), { type: 'told', client, data }) };
}

/**
 * The video-call service: the two sides of a session reach each other over it until picture and sound go from one
 * to the other directly. A connection that breaks may return; one that is closed has left.
 */
export function calls(app: Hono) {
  app.get(
    '/services/calls',
    upgradeWebSocket(() => {
      let place: ReturnType<typeof enter>;
      let alive: NodeJS.Timeout;
      let joining: NodeJS.Timeout;
      return {
        onOpen(_, socket) {
          joining = setTimeout(() => socket.close(REFUSED), JOINING).unref();
          alive = setInterval(() => socket.send('{"type":"alive"}'), ALIVE).unref();
        },
        onMessage({ data }, socket) {
          let message: Message;
          try {
            message = JSON.parse(String(data)) as Message;
          } catch {
            return socket.close(REFUSED);
          }
          if (place) {
            place.member.isAlive();
            if (message.type === 'tell') place.pass(message.data);
            return;
          }
          clearTimeout(joining);
          place = enter(message, socket);
          if (!place) socket.close(REFUSED);
        },
        onClose({ code }) {
          clearTimeout(joining);
          clearInterval(alive);
          if (code === 1000 || code === 1001) place?.member.leave();
        },
      };
    }),
  );
  // The doctor's side of a call, for the page on which a developer plays the doctor.
  app.get('/dev/doctor/call.js', async (c) =>
    c.body(await readFile(new URL('callsDoctor.js', import.meta.url)), 200, {
      'Content-Type': 'text/javascript; charset=utf-8',
    }),
  );
  app.get('/dev/doctor/call', (c) => c.json(callAccess(c.req.query('appointment') ?? '', 'DOCTOR')));
}
