import { settings } from '@/config/settings';
import { uniqueId } from '@/platform/device/installation';
import { report } from '@/platform/localServices';

type Invitation = {
  /** Which of the operator's pages and texts go with the link. */
  template: string;
  channel: string;
  campaign: string;
  customerId: string;
  subParameter: string;
  /** Values that the application reads after it was installed by the link. */
  values: Record<string, string>;
};

/** Install attribution, deferred links and its own events. */
export const attribution = {
  /** The service's own identifier of this installation. */
  getDeviceId: uniqueId,
  event: (name: string, attributes?: Record<string, unknown>) =>
    report({ service: 'attribution', name, data: attributes }),
  setCustomerId: (id: string) => report({ service: 'attribution', name: 'user:id', data: { id } }),
  setUninstallToken: (token: string) =>
    report({ service: 'attribution', name: 'uninstallToken', data: { known: token !== '' } }),
  /** Makes the link by which a user invites others. */
  async generateInviteLink({ template, channel, campaign, customerId, subParameter, values }: Invitation) {
    const carried = new URLSearchParams({
      af_channel: channel,
      campaign,
      af_referrer_customer_id: customerId,
      af_sub2: subParameter,
      ...values,
    });
    return `${settings.hosts.attributionLinks}/${template}?${carried.toString()}`;
  },
};
