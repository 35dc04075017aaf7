const CONTROL =
  ':is(a[href], button, [role][tabindex="0"]):not([aria-disabled="true"], [aria-hidden="true"] *)';

const middleOf = (element: Element) => {
  const { left, top, width, height } = element.getBoundingClientRect();
  return { x: left + width / 2, y: top + height / 2 };
};

/**
 * A control that goes, because it was pressed, takes the focus of the page with it. What stands in its place gets
 * it: the steps of a quantity in place of "ADD", the next row in place of one that was removed.
 */
export function handFocusOn(control: HTMLElement) {
  if (document.activeElement !== control) return;
  const focusVisible = control.matches(':focus-visible');
  const from = middleOf(control);
  const around: Element[] = [];
  for (let one = control.parentElement; one; one = one.parentElement) around.push(one);

  const distanceTo = (element: Element) => {
    const { x, y } = middleOf(element);
    return Math.hypot(x - from.x, y - from.y);
  };
  const move = () => {
    // Whoever closes a dialog or a screen has a better place for it.
    if (control.isConnected || document.activeElement !== document.body) return;
    const near = around.find(
      (one) => one.isConnected && one.closest('main, [role="dialog"]') && one.querySelector(CONTROL),
    );
    const controls = [...(near?.querySelectorAll<HTMLElement>(CONTROL) ?? [])];
    const nearest = controls.toSorted((one, other) => distanceTo(one) - distanceTo(other))[0];
    nearest?.focus({ preventScroll: true, focusVisible });
  };
  setTimeout(move);
}
