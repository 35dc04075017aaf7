import { report } from '@/platform/localServices';

export const sessionRecording = {
  start: (options: Record<string, unknown>) =>
    report({ service: 'sessionRecording', name: 'start', data: options }),
  tagScreen: (name: string) => report({ service: 'sessionRecording', name: 'screen', data: { name } }),
  setUser: (id: string) => report({ service: 'sessionRecording', name: 'user', data: { id } }),
  setUserProperty: (name: string, value: string) =>
    report({ service: 'sessionRecording', name: 'user:property', data: { [name]: value } }),
  event: (name: string, properties?: Record<string, unknown>) =>
    report({ service: 'sessionRecording', name: `event:${name}`, data: properties }),
};
