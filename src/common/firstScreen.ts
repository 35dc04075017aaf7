import { useEffect } from 'react';

let tell = () => {};

/** How long the first screen has the phone to itself. */
const HEAD_START = 500;

/** Settles soon after the first screen that the user can act on stands. What can wait for it, should. */
export const firstScreenStands = new Promise<void>((resolve) => {
  tell = resolve;
});

/** Stands beside a screen, and so mounts when its code has come. */
export function FirstScreenReport() {
  useEffect(() => {
    setTimeout(tell, HEAD_START);
  }, []);
  return null;
}
