import { useRef } from 'react';
import { Linking } from 'react-native';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { withQuery } from '@/helpers/links';
import { useSaving } from '@/helpers/useSaving';
import { copyText } from '@/platform/clipboard';
import { useCurrentPatient } from '@/providers/patients';
import { useReferralContent } from './content';
import { knownInviteLink, makeInviteLink } from './inviteLink';

/** The address that opens WhatsApp, or a web page where WhatsApp is not installed. */
const WHATSAPP = 'https://api.whatsapp.com/send/';

const NO_LINK = 'Your referral link is not ready. Please check your connection and try again.';

/** Invites friends with the user's own link. Nothing goes out without one. */
export function useInvite() {
  const client = useClient();
  const referrerId = useCurrentPatient()?.id;
  const { shareLinkMessage = '' } = useReferralContent().global;
  const making = useRef<Promise<void>>(undefined);
  const { isBusy, run } = useSaving((error) =>
    handleGraphQlError(error, knownInviteLink() ? undefined : NO_LINK),
  );

  const make = () => {
    making.current = makeInviteLink(client, referrerId ?? '');
    return making.current;
  };

  async function message() {
    // Where no new link can be made, an earlier one does as well.
    await making.current?.catch(() => {});
    if (!knownInviteLink()) await make();
    return `${shareLinkMessage}\n${knownInviteLink()}`;
  }

  return {
    isBusy,
    /** Makes the link before anybody asks for it. */
    prepare: () => void make().catch(() => {}),
    shareOnWhatsApp: (tag: string, onShared: () => void) =>
      void run(tag, async () => {
        await Linking.openURL(withQuery(WHATSAPP, { text: await message() }));
        onShared();
      }),
    copyLink: (onCopied: () => void) =>
      void run('ShareReferralLink_copyLink', async () => {
        if (!(await copyText(await message()))) throw new Error('The clipboard took nothing');
        onCopied();
      }),
  };
}
