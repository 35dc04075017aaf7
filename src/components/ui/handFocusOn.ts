const CONTROL =
  ':is(a[href], button, [role][tabindex="0"], [role][aria-disabled="true"]):not([aria-hidden="true"] *)';

const isDisabled = (control: Element) => control.getAttribute('aria-disabled') === 'true';

/** Pixels within which a control counts as the one that took the place. */
const IN_ITS_PLACE = 80;
/** Milliseconds to wait for such a control, which may need an answer of the back end to come or to be enabled. */
const PATIENCE = 3000;

const middleOf = (element: Element) => {
  const { left, top, width, height } = element.getBoundingClientRect();
  return { x: left + width / 2, y: top + height / 2 };
};

/**
 * A control that goes, because it was pressed, takes the focus of the page with it. What comes in its place gets it:
 * the steps of a quantity in place of "ADD", the next row in place of one that was removed.
 */
export function handFocusOn(control: HTMLElement) {
  if (document.activeElement !== control) return;
  const focusVisible = control.matches(':focus-visible');
  const from = middleOf(control);
  const around: Element[] = [];
  for (let one = control.parentElement; one; one = one.parentElement) around.push(one);

  function nearest(isLate: boolean) {
    const area = around.find(
      (one) => one.isConnected && one.closest('main, [role="dialog"]') && one.querySelector(CONTROL),
    );
    const controls = [...(area?.querySelectorAll<HTMLElement>(CONTROL) ?? [])]
      .filter((element) => !isLate || !isDisabled(element))
      .map((element) => {
        const { x, y } = middleOf(element);
        return { element, distance: Math.hypot(x - from.x, y - from.y) };
      });
    return controls.toSorted((one, other) => one.distance - other.distance)[0];
  }

  const end = performance.now() + PATIENCE;
  function move() {
    // A dialog or screen that has closed, or the user, may have put the focus somewhere else already.
    if (control.isConnected || document.activeElement !== document.body) return;
    const isLate = performance.now() > end;
    const next = nearest(isLate);
    if (next && !isDisabled(next.element) && (next.distance < IN_ITS_PLACE || isLate))
      next.element.focus({ preventScroll: true, focusVisible });
    else if (next) setTimeout(move, 100);
  }
  setTimeout(move);
}
