import { report } from '@/platform/localServices';

/** Real-user monitoring: sessions, views and custom actions. */
export const monitoring = {
  start: (options: Record<string, unknown>) =>
    report({ service: 'monitoring', name: 'start', data: options }),
  setUser: (user: { id?: string; name: string }) =>
    report({ service: 'monitoring', name: 'user', data: user }),
  addAction: (name: string, attributes: Record<string, unknown>) =>
    report({ service: 'monitoring', name: `action:${name}`, data: attributes }),
  view: (name: string) => report({ service: 'monitoring', name: 'view', data: { name } }),
};
