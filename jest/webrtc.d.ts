/** What all open connections may be led over. */
export function relays(): RTCIceServer[];
/** Every connection is lost, as when the network goes. */
export function cut(): void;
