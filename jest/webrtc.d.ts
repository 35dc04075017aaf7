/** Every connection is lost, as when the network goes. */
export function cut(): void;
