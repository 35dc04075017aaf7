/*
 * Shows alerts in a browser as a modal dialog element built by hand. A message with neither
 * buttons nor options goes through sayOnce, which holds it back while the same text is open; the
 * rest goes straight to openDialog. Buttons, Escape, a click beside the dialog and the end of the
 * session all lead to one close function, which removes the element before it runs a callback. The
 * style sheet is added with the first dialog and serves the later ones.
 */
import { onSignOut } from '@/common/session';
import { isStrayTap } from '../touches';
import { sayOnce } from './sayOnce';
import type { AlertButton, AlertOptions } from '.';

// Part of the first script on purpose: "no connection" must show when nothing more can be fetched.
const css = `
.system-alert { border: 0; border-radius: 10px; padding: 24px 24px 16px; width: min(312px, calc(100vw - 48px));
  max-height: calc(100vh - 48px); box-sizing: border-box; color: #02475b; background: #fff;
  font: 15px/22px IBMPlexSans, system-ui, sans-serif; overflow-wrap: anywhere;
  box-shadow: 0 8px 32px rgba(0, 0, 0, 0.25) }
.system-alert::backdrop { background: rgba(0, 0, 0, 0.5) }
.system-alert h2 { font: 17px/24px IBMPlexSans-SemiBold, system-ui, sans-serif; margin: 0 0 8px }
.system-alert p { margin: 0 0 8px; white-space: pre-line }
.system-alert div { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; margin: 8px -12px 0 0 }
.system-alert button { font: 15px/22px IBMPlexSans-SemiBold, system-ui, sans-serif; min-height: 44px; padding: 0 12px; border: 0;
  border-radius: 6px; background: none; color: #a8620a; cursor: pointer }
.system-alert button[data-style=cancel] { color: #02475b }
.system-alert button[data-style=destructive] { color: #c3202b }
.system-alert button:focus-visible { outline: 2px solid #02475b }`;

function element<Name extends keyof HTMLElementTagNameMap>(name: Name, text = '') {
  const made = document.createElement(name);
  // As textContent, markup in a title or message shows as plain characters.
  made.textContent = text;
  return made;
}

let style: HTMLStyleElement | undefined;
/**
 * Only counts up, so that dialogs open at the same time get different heading ids; the aria
 * attributes and the keys for isStrayTap are built on them.
 */
let dialogs = 0;

export function showAlert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions) {
  if (buttons?.length || options) return openDialog(title, message, buttons, options);
  // OK and Escape both run closed, which lets the text be said again. The end of the session does
  // not, but then sayOnce empties its map itself.
  sayOnce(`${title} ${message}`, (closed) => openDialog(title, message, [{ text: 'OK', onPress: closed }]));
}

function openDialog(
  title: string,
  message?: string,
  buttons: AlertButton[] = [],
  { cancelable = false, onDismiss }: AlertOptions = {},
) {
  if (!style) document.head.append((style = element('style', css)));
  // The browser keeps the focus inside a modal dialog and gives it back at the end.
  const dialog = element('dialog');
  dialog.className = 'system-alert';
  dialog.role = 'alertdialog';
  const close = (then?: () => void) => {
    stopWaiting();
    // A second call finds the element gone and stops here, so no more than one callback runs for a
    // dialog.
    if (!dialog.isConnected) return;
    dialog.close();
    dialog.remove();
    then?.();
  };

  // The next user of the device must not see the dialog.
  const stopWaiting = onSignOut(() => close());

  const heading = element('h2', title);
  heading.id = `system-alert-${++dialogs}`;
  dialog.setAttribute('aria-labelledby', heading.id);
  dialog.append(heading);
  if (message) {
    const words = element('p', message);
    words.id = `${heading.id}-message`;
    dialog.setAttribute('aria-describedby', words.id);
    dialog.append(words);
  }
  const row = element('div');
  const offered: AlertButton[] = buttons.length > 0 ? buttons : [{ text: 'OK' }];
  for (const { text, style: look = 'default', onPress } of offered) {
    const button = element('button', text);
    button.dataset.style = look;
    button.onclick = (event) => {
      if (!isStrayTap(`${heading.id} ${text}`, event)) close(onPress);
    };
    row.append(button);
  }
  dialog.append(row);

  // A single button is also what Escape means. With two or more it takes one of style 'cancel';
  // without that, Escape does nothing unless the alert is cancelable.
  const wayOut = offered.length === 1 ? offered[0] : offered.find((button) => button.style === 'cancel');
  const leave = () => {
    if (cancelable) close(onDismiss);
    else if (wayOut) close(wayOut.onPress);
  };
  // The key's release closes, as it does in the toolkit's own dialogs: else it would go on to what lies below.
  dialog.onkeydown = (event) => {
    // Otherwise the browser could close the dialog by itself, past close and its callback.
    if (event.key === 'Escape') event.preventDefault();
  };
  // The browser's "back" arrives here too: the back module sends an Escape keyup to the focused
  // element. Stopped here, it does not reach the window's listener and counts as handled.
  dialog.onkeyup = (event) => {
    if (event.key !== 'Escape') return;
    event.stopPropagation();
    leave();
  };
  dialog.oncancel = (event) => event.preventDefault();
  dialog.onclick = (event) => {
    const { left, right, top, bottom } = dialog.getBoundingClientRect();
    // A click on the backdrop has the dialog as its target, but so has one on the dialog's own
    // padding; only the position tells them apart.
    const inside =
      event.clientX >= left && event.clientX <= right && event.clientY >= top && event.clientY <= bottom;
    if (event.target !== dialog || inside || !cancelable) return;
    if (!isStrayTap(heading.id, event)) close(onDismiss);
  };
  // showModal throws for an element that is not in the document, so this comes first.
  document.body.append(dialog);
  dialog.showModal();
}
