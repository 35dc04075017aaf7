import { report } from '@/platform/localServices';

/** How users move through the screens. Names and events leave the phone, never what a screen shows. */
export const sessionRecording = {
  start: (options: Record<string, unknown>) =>
    report({ service: 'sessionRecording', name: 'start', data: options }),
  tagScreen: (name: string) => report({ service: 'sessionRecording', name: 'screen', data: { name } }),
  setUser: (id: string) => report({ service: 'sessionRecording', name: 'user', data: { id } }),
  setUserProperty: (name: string, value: string) =>
    report({ service: 'sessionRecording', name: 'user:property', data: { [name]: value } }),
  /** Screens that no recording may show: payments. */
  coverScreens: (names: string[], isCovered: boolean) =>
    report({ service: 'sessionRecording', name: 'covered', data: { names, isCovered } }),
  event: (name: string, properties?: Record<string, unknown>) =>
    report({ service: 'sessionRecording', name: `event:${name}`, data: properties }),
};
