const listeners: (() => boolean)[] = [];
let isAsked = false;

const press = () => listeners.toReversed().some((listener) => listener());

function onKeyUp(event: KeyboardEvent) {
  if (event.key !== 'Escape') return;
  isAsked = true;
  if (press()) event.preventDefault();
}

/** A dialog that lies on top takes Escape for itself: what does not come through to the window was handled. */
function pressEscape() {
  isAsked = false;
  const key = new KeyboardEvent('keyup', { key: 'Escape', bubbles: true, cancelable: true });
  (document.activeElement ?? document.body).dispatchEvent(key);
  return key.defaultPrevented || !isAsked;
}

/** The page that was open before the application, in steps from here. */
function stepsOut() {
  const { currentEntry } = navigation;
  const first = navigation.entries().find((entry) => entry.sameDocument);
  return currentEntry && first ? first.index - currentEntry.index - 1 : 0;
}

/** Browsers let a page answer "back" itself only while it stays within the page. */
function keepEntryBefore() {
  if (stepsOut() === -1) history.pushState(history.state, '');
}

function watch() {
  window.addEventListener('keyup', onKeyUp);
  if (!('navigation' in window)) return;
  keepEntryBefore();
  navigation.addEventListener('navigate', (event) => {
    const isBack =
      event.navigationType === 'traverse' &&
      event.userInitiated &&
      event.destination.index < (navigation.currentEntry?.index ?? 0);
    if (!isBack || !event.cancelable) return;
    event.preventDefault();
    const steps = event.destination.index - (navigation.currentEntry?.index ?? 0);
    // Runs after this event: a screen that goes back in the history itself would count from the wrong entry.
    setTimeout(() => {
      if (pressEscape()) return;
      // Nothing of ours lies below the entry that was kept before the first.
      if (steps === stepsOut() + 1) exitApp();
      else history.go(steps);
    });
  });
}

let isWatching = false;

export function onBackPress(listener: () => boolean) {
  if (!isWatching) watch();
  isWatching = true;
  // Wrapped, so that a function given twice is taken out once.
  const entry = () => listener();
  listeners.push(entry);
  return () => {
    const at = listeners.indexOf(entry);
    if (at >= 0) listeners.splice(at, 1);
  };
}

/** Goes back to the page from which the application was opened; a page of its own tab stays. */
export function exitApp() {
  if ('navigation' in window) history.go(stepsOut());
}
