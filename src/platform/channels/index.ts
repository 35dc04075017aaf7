import { settings } from '@/config/settings';
import { currentUser } from '@/platform/signIn';

type Access = {
  /** Under which name the others on a channel know this side. */
  sender: string;
  publishKey: string;
  subscribeKey: string;
};

/** The publish/subscribe service over which patients and doctors reach each other. */
export const openChannels = ({ sender }: Access) => ({
  /** Resolves once the service has the message, which also stays in the channel's history. */
  async publish(channel: string, message: Record<string, unknown>) {
    const user = await currentUser();
    const answer = await fetch(`${settings.localBackend}/services/channels/publish`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', Authorization: (await user?.getIdToken()) ?? '' },
      body: JSON.stringify({ channel, sender, message }),
    });
    if (!answer.ok) throw new Error(`The message was not taken: ${answer.status}`);
  },
});
