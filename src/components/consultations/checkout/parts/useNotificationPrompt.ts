import { useState } from 'react';
import { CommonBugFender } from '@/platform/logging';
import { openSettings } from '@/platform/permissions';
import * as push from '@/platform/push';

/** When to show the `NotificationPermissionAlert`, and what its two ways out do. */
export function useNotificationPrompt(issueId: string) {
  const [isShown, setIsShown] = useState(false);
  return {
    isShown,
    /** Only where the doctor's call would not come through. */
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
