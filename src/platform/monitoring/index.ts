/*
 * Passes everything on through `report`, so that monitoring shares its batches, its masking and
 * its waiting without a network.
 */
import { report } from '@/platform/localServices';
import { observeRequests } from '@/platform/network/requests';

/** Real-user monitoring: sessions, network resources, views and custom actions. */
export const monitoring = {
  start: async (options: { trackResources?: boolean } & Record<string, unknown>) => {
    // Waits until the start is queued, not until it is sent, so that it stands ahead of the
    // resources observed afterwards.
    await report({ service: 'monitoring', name: 'start', data: options });
    if (options.trackResources)
      observeRequests((request) => void report({ service: 'monitoring', name: 'resource', data: request }));
  },
  setUser: (user: { id?: string; name: string }) =>
    report({ service: 'monitoring', name: 'user', data: user }),
  addAction: (name: string, attributes: Record<string, unknown>) =>
    report({ service: 'monitoring', name: `action:${name}`, data: attributes }),
  view: (name: string) => report({ service: 'monitoring', name: 'view', data: { name } }),
};
