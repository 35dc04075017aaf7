import { WebSocketServer } from 'ws';

/** What the server of an address needs so that calls can be held there. */
export const sockets = () => ({ server: new WebSocketServer({ noServer: true, maxPayload: 256 * 1024 }) });
