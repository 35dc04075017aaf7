import { uniqueId } from '@/platform/device/installation';
import { report } from '@/platform/localServices';

/** Install attribution, deferred links and its own events. */
export const attribution = {
  /** The service's own identifier of this installation. */
  getDeviceId: uniqueId,
  event: (name: string, attributes?: Record<string, unknown>) =>
    report({ service: 'attribution', name, data: attributes }),
  setCustomerId: (id: string) => report({ service: 'attribution', name: 'user:id', data: { id } }),
  setUninstallToken: (token: string) =>
    report({ service: 'attribution', name: 'uninstallToken', data: { known: token !== '' } }),
};
