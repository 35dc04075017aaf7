/** Plays the doctor: shows what goes on with a patient's appointments, and sends each step that is pressed. */
const mobile = new URLSearchParams(location.search).get('mobile') ?? '';
const one = (selector) => document.querySelector(selector);
/**
 * The destructured names follow the order of the selectors, so a new place must be added at the
 * same position in both lists.
 */
const [appointments, chat, steps, notice, callPlace] = [
  '#appointments',
  '#chat',
  '#steps',
  '#notice',
  '#call',
].map(one);
/**
 * Messages from the patient that mean the call is over; `show` compares whole texts with these.
 */
const ENDED = ['Audio call ended', 'Video call ended', '^^#PATIENT_REJECTED_CALL'];

let appointment = '';
let call;
let lastTyping = 0;
/**
 * Token of the newest message drawn. A call remembers it as `since`, so that only later messages
 * can end that call.
 */
let latest = '';

const element = (tag, properties, ...children) => {
  const made = Object.assign(document.createElement(tag), properties);
  made.append(...children);
  return made;
};

/** Draws a part anew only when it has changed, so that nothing moves under the pointer. */
const drawn = new Map();
/**
 * Compares the data as JSON with what was last drawn in this place and returns whether it drew.
 * `children` is a function so that no elements are built when nothing has changed.
 */
function draw(place, data, children) {
  const text = JSON.stringify(data);
  if (drawn.get(place) === text) return false;
  drawn.set(place, text);
  place.replaceChildren(...children());
  return true;
}

/**
 * Sends one step for the chosen appointment and returns whether it was accepted. Network failure
 * becomes `undefined` and gets its own notice. The page is refreshed either way, so the buttons
 * match the server's state even after a refusal.
 */
async function take(step, input = {}) {
  notice.textContent = '';
  const answer = await fetch('/dev/doctor', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ mobile, appointment, step, ...input }),
  }).catch(() => undefined);
  if (!answer?.ok)
    notice.textContent = answer ? (await answer.json()).error : 'The back end does not answer.';
  await show();
  return !!answer?.ok;
}

const twoDigits = (number) => String(Math.floor(number)).padStart(2, '0');

/**
 * For example, 125 seconds since connecting gives "02 : 05": 125 / 60 is floored to 2 and 125 % 60
 * is 5. A call that never connected gives "00 : 00".
 */
function lengthOf({ connectedAt }) {
  const seconds = connectedAt ? (Date.now() - connectedAt) / 1000 : 0;
  return `${twoDigits(seconds / 60)} : ${twoDigits(seconds % 60)}`;
}

/**
 * Clears `call` before ending the line, so a `startCall` still waiting for its line sees that it
 * is no longer current. Returns the old call, from which `press` reads the kind and length.
 */
function hangUp() {
  const ended = call;
  call = undefined;
  ended?.line?.end();
  callPlace.replaceChildren();
  return ended;
}

async function startCall(kind) {
  hangUp();
  // This object marks one attempt. The awaits below leave time for a hang-up or a second call, and
  // comparing `call` with `mine` afterwards shows whether this attempt still counts.
  const mine = { kind, since: latest };
  call = mine;
  const state = element('p', { textContent: 'Calling ...' });
  const container = element('div');
  callPlace.append(state, container);
  const { holdCall } = await import('/dev/doctor/call.js');
  const access = await (await fetch(`/dev/doctor/call?appointment=${appointment}`)).json();
  const line = await holdCall({
    ...access,
    container,
    onState(now) {
      state.textContent = `Call: ${now}`;
      if (now === 'connected') mine.connectedAt ??= Date.now();
    },
  });
  // If the call was hung up while the line was being made, `hangUp` had no line to end, so it is
  // ended here.
  if (call === mine) mine.line = line;
  else line.end();
}

async function press({ name, label, asks }) {
  const input = {};
  if (asks) {
    const given = prompt(label, asks.example);
    // Cancelling the prompt gives null and sends nothing; an empty answer is sent on, and the
    // server refuses it.
    if (given === null) return;
    input[asks.name] = given;
  }
  // Hangs up before the step is sent, because the kind and duration of the ended call are part of
  // its input.
  if (name === 'endCall') {
    const ended = hangUp();
    if (ended) Object.assign(input, { kind: ended.kind, duration: lengthOf(ended) });
  }
  const isTaken = await take(name, input);
  // The step's name gives the kind of call: "videoCall" becomes "video". The line is opened only
  // after the server has accepted the step.
  if (isTaken && name.endsWith('Call') && name !== 'endCall') await startCall(name.replace('Call', ''));
}

const when = (time) => new Date(time).toLocaleString([], { dateStyle: 'medium', timeStyle: 'short' });

const card = ({ id, at, patient, doctor, status, state, isPatientHere }) =>
  element(
    'button',
    {
      ariaCurrent: String(id === appointment),
      onclick() {
        hangUp();
        appointment = id;
        void show();
      },
    },
    `${patient}, ${when(at)}`,
    element('small', { textContent: doctor }),
    element('small', {
      textContent: `${status}${state === 'NEW' ? '' : `, ${state}`}${isPatientHere ? ', in the room' : ''}`,
    }),
  );

function bubble({ isFromPatient, message }) {
  const { message: text = '', automatedText, url, duration, isTyping } = message;
  // Collects whichever parts a message has, one to a line. `automatedText` may be a string or a
  // list, and `flat` lets both be joined alike.
  const words = [text, [automatedText].flat().join(''), url, duration].filter(Boolean).join('\n');
  return element('li', {
    textContent: words,
    className: `${isFromPatient ? 'patient' : ''} ${isTyping || text.startsWith('^^') ? 'code' : ''}`,
  });
}

async function show() {
  const query = new URLSearchParams({ mobile, appointment });
  const answer = await fetch(`/dev/doctor/state?${query}`).catch(() => undefined);
  if (!answer?.ok) return;
  const { appointments: all, chosen } = await answer.json();
  one('main').hidden = false;
  if (!chosen) {
    notice.textContent = 'This number has no online appointments.';
    return;
  }
  // While the request was under way another card may have been pressed. The answer then belongs to
  // the former appointment and is dropped, or it would undo the choice.
  if (appointment && chosen.id !== appointment) return;
  appointment = chosen.id;
  latest = chosen.messages.at(-1)?.token ?? '';
  draw(appointments, [all, appointment], () => all.map(card));
  // Scrolls to the end only when the messages have changed, so the refresh each second does not
  // pull a reader back down.
  if (draw(chat, chosen.messages, () => chosen.messages.map(bubble))) chat.scrollTop = chat.scrollHeight;
  draw(steps, chosen.groups, () =>
    chosen.groups.flatMap(({ title, steps: offered }) => [
      element('h2', { textContent: title }),
      ...offered
        .filter(({ name }) => !['write', 'type'].includes(name))
        .map((step) =>
          element('button', {
            textContent: step.label,
            disabled: !step.isPossible,
            onclick: () => void press(step),
          }),
        ),
    ]),
  );
  const isEnded = ({ isFromPatient, message }) => isFromPatient && ENDED.includes(message.message);
  if (call && chosen.messages.some((message) => message.token > call.since && isEnded(message))) hangUp();
}

one('[name=mobile]').value = mobile;
const field = one('#write input');
field.addEventListener('input', () => {
  // Sends at most one typing signal in 800 milliseconds, however fast the keys are pressed.
  if (Date.now() - lastTyping < 800) return;
  lastTyping = Date.now();
  void take('type');
});
one('#write').addEventListener('submit', async (event) => {
  event.preventDefault();
  const text = field.value.trim();
  // The field is emptied only after the server has accepted the text, so a refused message can be
  // sent again.
  if (text && (await take('write', { text }))) field.value = '';
});

if (mobile) {
  await show();
  setInterval(() => void show(), 1000);
}
