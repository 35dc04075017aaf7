/**
 * Finds the position through the browser, in the shape that the native version returns; a refusal
 * or ten seconds without an answer rejects.
 */
export type Position = { latitude: number; longitude: number };

export const currentPosition = () =>
  new Promise<Position>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      reject,
      { enableHighAccuracy: true, timeout: 10_000 },
    ),
  );

/** The browser does that itself. */
export async function switchOnLocationServices() {}
