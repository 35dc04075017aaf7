/*
 * Holds the text and files being written and sends them on submit. Both are cleared only after the
 * sending has succeeded; a failure leaves them in place for the next press.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { AppConfig } from '@/config/AppConfig';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import type { SaveError } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { showAlert } from '@/platform/alerts';
import { useAttachments } from '../ticketForm/useAttachments';
import { createCommentSending } from './sendComment';

/** What the user writes next. It stays until it has arrived. */
export function useComment(ticketId: string, reload: () => void) {
  const client = useClient();
  const { showVelAlert } = useUIElements();
  const attachments = useAttachments();
  const [text, setText] = useState('');
  const [isInField, setInField] = useState(false);
  // Created once per mount, as it remembers earlier tries. It also keeps the first ticketId, so
  // another ticket needs a new mount, which the key in HelpChatScreen sees to.
  const [send] = useState(() => createCommentSending(ticketId));
  const saving = useSaving((failure) => {
    handleGraphQlError(failure);
    // The enquiry may have been closed meanwhile.
    if ((failure as SaveError).outcome === 'refused') reload();
  });

  return {
    text,
    setText,
    attachments,
    setInField,
    /** Whatever arrives meanwhile must not take the field away. */
    isWriting: isInField || text !== '' || attachments.files.length > 0,
    isSending: saving.isBusy,
    // Files alone are enough to send, and text of mere blanks counts as none. While the
    // attachments are busy a press does nothing.
    submit() {
      if (attachments.isBusy) return;
      const comment = text.trim();
      const { payload } = attachments;
      if (!comment && !payload.length) return showAlert(common.velora, common.empty_input_message);
      Keyboard.dismiss();
      // The sending comes first: if it throws, the clearing, the reload and the notice are all
      // skipped.
      void saving.run('HelpChatScreen_addCommentHelpdesk', async () => {
        await send(client, { comment, attachments: payload });
        setText('');
        attachments.clear();
        reload();
        showVelAlert({
          title: common.hiWithSmiley,
          description: AppConfig.Configuration.Helpdesk_Chat_Confim_Msg,
        });
      });
    },
  };
}

export type CommentDraft = ReturnType<typeof useComment>;
