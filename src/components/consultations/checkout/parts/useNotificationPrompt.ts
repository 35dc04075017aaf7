import { useState } from 'react';
import { CommonBugFender } from '@/platform/logging';
import { openSettings } from '@/platform/permissions';
import * as push from '@/platform/push';

/** Shows the `NotificationPermissionAlert`, and acts on its two answers. */
export function useNotificationPrompt(issueId: string) {
  const [isShown, setIsShown] = useState(false);
  return {
    isShown,
    /** Asks for notifications, unless they are allowed already. */
    async ask() {
      try {
        const permission = await push.permission();
        if (permission === 'granted' || permission === 'provisional') return;
        setIsShown(true);
        await push.requestPermission();
      } catch (error) {
        void CommonBugFender(issueId, error);
      }
    },
    hide: () => setIsShown(false),
    allow() {
      setIsShown(false);
      void openSettings();
    },
  };
}
