import { AppConfig } from '@/config/AppConfig';
import { HyperServices } from './kit';

export const envelope = (requestId: string, payload: object) =>
  JSON.stringify({ requestId, service: AppConfig.Configuration.jusPayService, payload });

/** Returns at once; the answer comes as an event. */
export const send = (requestId: string, payload: object) =>
  HyperServices.process(envelope(requestId, payload));
