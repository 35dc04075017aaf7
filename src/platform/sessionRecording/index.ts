import type { Component } from 'react';
import { report } from '@/platform/localServices';

/** A view as its `ref` gives it. */
export type RecordedView = Component | object;

/** Screens that recordings show covered, and with what. */
type Occlusion = { type: 'overlay'; color: number; hideGestures: boolean; screens: string[] };

/** How users move through the screens. Names and events leave the phone, never what a screen shows. */
export const sessionRecording = {
  start: (options: Record<string, unknown>) =>
    report({ service: 'sessionRecording', name: 'start', data: options }),
  tagScreen: (name: string) => report({ service: 'sessionRecording', name: 'screen', data: { name } }),
  setUser: (id: string) => report({ service: 'sessionRecording', name: 'user', data: { id } }),
  setUserProperty: (name: string, value: string | number | boolean) =>
    report({ service: 'sessionRecording', name: 'user:property', data: { [name]: value } }),
  /** A view that no recording may show: cards and codes. */
  hideView: (_view: RecordedView) => report({ service: 'sessionRecording', name: 'hiddenView' }),
  applyOcclusion: (data: Occlusion) => report({ service: 'sessionRecording', name: 'occlusion:on', data }),
  removeOcclusion: (data: Occlusion) => report({ service: 'sessionRecording', name: 'occlusion:off', data }),
  event: (name: string, properties?: Record<string, unknown>) =>
    report({ service: 'sessionRecording', name: `event:${name}`, data: properties }),
};
