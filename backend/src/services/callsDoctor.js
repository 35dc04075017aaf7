/**
 * The doctor's side of a call, in the browser of a developer who plays the doctor:
 *
 *   const call = await holdCall({ session, token, container, onState });
 *   call.end();
 *
 * `container` gets both pictures and buttons for the doctor's own camera and microphone. `onState` hears "waiting"
 * (nobody else is there), "connected", "reconnecting", "left" (the patient has gone), "refused" and "ended".
 */
const REFUSED = 4403;
/**
 * With this code or REFUSED the close handler ends the call for good and reports "refused"; after
 * other codes it opens a new socket once PAUSE has passed, unless the call is over.
 */
const REPLACED = 4409;
const AGAIN = 4000;
const PAUSE = 1_000;
const RETRY = 5_000;

/** Where there is no camera: a moving picture and a tone. */
function drawnMedia() {
  // The canvas stays off the page; it only feeds `captureStream`. A frame every 66 ms comes to
  // about 15 a second, the rate asked for below.
  const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 480 });
  const pen = canvas.getContext('2d');
  let turn = 0;
  const timer = setInterval(() => {
    turn += 0.1;
    pen.fillStyle = '#02475b';
    pen.fillRect(0, 0, 640, 480);
    pen.fillStyle = '#fcb716';
    pen.beginPath();
    pen.arc(320 + 200 * Math.cos(turn), 240 + 140 * Math.sin(turn), 50, 0, 2 * Math.PI);
    pen.fill();
    pen.fillStyle = '#ffffff';
    pen.font = '32px sans-serif';
    pen.fillText(new Date().toLocaleTimeString(), 20, 460);
  }, 66);
  const sound = new AudioContext();
  const tone = new OscillatorNode(sound, { frequency: 330 });
  const target = sound.createMediaStreamDestination();
  // The tone goes into the stream's destination and not to the speakers, so the doctor does not
  // hear it.
  tone.connect(new GainNode(sound, { gain: 0.05 })).connect(target);
  tone.start();
  const stream = canvas.captureStream(15);
  stream.addTrack(target.stream.getAudioTracks()[0]);
  stream.getVideoTracks()[0].addEventListener('ended', () => clearInterval(timer));
  const stop = () => {
    clearInterval(timer);
    void sound.close();
  };
  return { stream, stop };
}

/**
 * Camera and microphone are asked for together, so if either is missing or refused, both are
 * replaced by drawn ones. Both ways give the same `{ stream, stop }`.
 */
async function ownMedia() {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ audio: true, video: true });
    return { stream, stop: () => stream.getTracks().forEach((track) => track.stop()) };
  } catch {
    return drawnMedia();
  }
}

function picture(stream, label, style) {
  const video = document.createElement('video');
  Object.assign(video, { srcObject: stream, autoplay: true, playsInline: true });
  video.setAttribute('aria-label', label);
  video.style.cssText = `background: #333; object-fit: cover; ${style}`;
  return video;
}

export async function holdCall({ session, token, container, onState = () => {} }) {
  // Stays the same over new sockets, so that a second join can be recognised as the same browser.
  const client = crypto.randomUUID();
  const media = await ownMedia();
  const [audio] = media.stream.getAudioTracks();
  const [video] = media.stream.getVideoTracks();
  // One stream for the whole call: tracks come and go in it as links change, and the video element
  // keeps its `srcObject`.
  const patient = new MediaStream();
  let socket;
  let iceServers = [];
  // The current peer connection with its id, offer number, early candidates and timer; undefined
  // while there is no link to the patient.
  let link;
  let isOver = false;

  // 1 is an open socket. Otherwise the message is dropped without an error, and the timer in
  // `connect` makes up for lost offers.
  const tell = (data) => socket?.readyState === 1 && socket.send(JSON.stringify({ type: 'tell', data }));
  const tellStream = () =>
    tell({ stream: { name: 'doctor', hasAudio: audio.enabled, hasVideo: video.enabled } });

  function button(track, name) {
    const element = document.createElement('button');
    const label = () => (element.textContent = `${name} ${track.enabled ? 'off' : 'on'}`);
    element.type = 'button';
    element.addEventListener('click', () => {
      // A disabled track goes on as silence or black without a new offer, so the patient's side
      // has to be told by `tellStream`.
      track.enabled = !track.enabled;
      label();
      tellStream();
    });
    label();
    return element;
  }
  const own = picture(media.stream, 'Doctor', 'width: 120px; height: 90px');
  own.muted = true;
  const shown = [
    picture(patient, 'Patient', 'width: 320px; height: 240px'),
    own,
    button(video, 'Camera'),
    button(audio, 'Microphone'),
  ];
  container.append(...shown);

  function drop() {
    clearInterval(link?.timer);
    link?.connection.close();
    link = undefined;
    for (const track of patient.getTracks()) patient.removeTrack(track);
  }

  /** Each offer has a number, so that a late answer to an earlier one is told apart. */
  async function offer(made, iceRestart) {
    // Works on the link it was given, not on `link`, which may be another one after the awaits.
    // The number rises before them: once offer 2 has begun, an answer with turn 1 no longer
    // matches in `hear`.
    const { connection, id } = made;
    const turn = ++made.turn;
    await connection.setLocalDescription(await connection.createOffer({ iceRestart }));
    tell({ link: id, turn, description: connection.localDescription });
  }

  function connect() {
    drop();
    const connection = new RTCPeerConnection({ bundlePolicy: 'max-bundle', iceServers });
    const made = { connection, id: crypto.randomUUID(), turn: 0, early: [] };
    link = made;
    // The order matters: video is added second, and `hear` finds its sender as `getSenders()[1]`.
    for (const track of [audio, video]) connection.addTrack(track, media.stream);
    connection.addEventListener('icecandidate', ({ candidate }) => {
      if (candidate) tell({ link: made.id, candidate });
    });
    connection.addEventListener('track', ({ track }) => patient.addTrack(track));
    connection.addEventListener('connectionstatechange', () => {
      const state = connection.connectionState;
      if (state === 'connected') onState('connected');
      if (state !== 'disconnected' && state !== 'failed') return;
      onState('reconnecting');
      // The line to the service may be dead as well. Once a new one stands, both sides look for a way again.
      open();
    });
    // Until the link is connected, an offer with an ICE restart goes out every `RETRY`, which also
    // covers offers lost while the socket was down.
    made.timer = setInterval(() => {
      if (connection.connectionState !== 'connected') void offer(made, true);
    }, RETRY);
    void offer(made, false);
  }

  async function hear({ link: id, turn, description, candidate, wantsVideo }) {
    if (wantsVideo !== undefined) {
      // Comes before the check of the link's id, so it holds for whichever link is current.
      // `replaceTrack(null)` stops the picture without a new offer.
      const sender = link?.connection.getSenders()[1];
      await sender?.replaceTrack(wantsVideo ? video : null);
    }
    const made = link;
    if (!made || id !== made.id) return;
    const { connection, early } = made;
    // A candidate cannot be added before the remote description, so those that come sooner wait in
    // `early` and are added right after it.
    if (description && turn === made.turn) {
      await connection.setRemoteDescription(description);
      for (const one of early.splice(0)) await connection.addIceCandidate(one);
    } else if (candidate && !connection.remoteDescription) early.push(candidate);
    // One of an earlier offer may not fit any more.
    else if (candidate) await connection.addIceCandidate(candidate).catch(() => {});
  }

  function end(state = 'ended') {
    if (isOver) return;
    // Set before the socket closes, so that its close handler opens no new one, and a second `end`
    // does nothing.
    isOver = true;
    drop();
    socket.close(1000);
    media.stop();
    for (const element of shown) element.remove();
    removeEventListener('pagehide', leavePage);
    onState(state);
  }
  const leavePage = () => end();

  function open() {
    // The close event of the old socket comes after `socket` has been replaced, so its handler
    // sees `opened !== socket` and does not reconnect a second time.
    socket?.close(AGAIN);
    // Only the leading "http" is replaced, so https becomes wss.
    const opened = new WebSocket(new URL('/services/calls', location.href.replace(/^http/, 'ws')));
    socket = opened;
    opened.addEventListener('open', () =>
      opened.send(JSON.stringify({ type: 'join', session, token, client })),
    );
    opened.addEventListener('message', ({ data }) => {
      if (opened !== socket) return;
      const message = JSON.parse(data);
      if (message.type === 'alive') opened.send(data);
      if (message.type === 'joined') iceServers = message.relays;
      // If the service still knew this client, `isNew` is not set and a running link survives the
      // change of socket.
      if (message.type === 'joined' && message.isNew) {
        drop();
        onState('waiting');
      }
      if (message.type === 'other') {
        // Another client, say a reloaded page, needs a fresh connection. The same one keeps its
        // link and gets an ICE restart only if that is not connected. `connect` sets `link` before
        // it returns, so the client can be noted on it.
        if (link?.client !== message.client) {
          connect();
          link.client = message.client;
        } else if (link.connection.connectionState !== 'connected') void offer(link, true);
        tellStream();
      }
      if (message.type === 'told') hear(message.data).catch(console.warn);
      if (message.type === 'gone') {
        drop();
        onState('left');
      }
    });
    opened.addEventListener('close', ({ code }) => {
      if (opened !== socket) return;
      if (code === REFUSED || code === REPLACED) end('refused');
      else if (!isOver) setTimeout(() => !isOver && open(), PAUSE);
    });
  }
  addEventListener('pagehide', leavePage);
  open();
  return { end: () => end() };
}
