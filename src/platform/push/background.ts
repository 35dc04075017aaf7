import { registerTaskAsync, type NotificationTaskPayload } from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { AppState } from 'react-native';
import type { BackgroundHandler, PushMessage } from './types';

const TASK = 'push-in-background';

function textsOf(values: Record<string, unknown>): Record<string, string> {
  return Object.fromEntries(
    Object.entries(values).filter((entry): entry is [string, string] => typeof entry[1] === 'string'),
  );
}

/** What the system hands to the task; a tap on a notification comes the same way and is no message. */
export function messageOfTask(payload: NotificationTaskPayload): PushMessage | undefined {
  if ('actionIdentifier' in payload) return undefined;
  const { dataString, ...data } = payload.data;
  return { data: textsOf(dataString ? (JSON.parse(dataString) as Record<string, unknown>) : data) };
}

/**
 * Lets the system start the script for a data message, also while the application is closed. Must be called
 * while the entry loads: a task that is not defined by then is not run.
 */
export function handleInBackground(handler: BackgroundHandler) {
  defineTask<NotificationTaskPayload>(TASK, async ({ data }) => {
    if (AppState.currentState === 'active') return;
    const message = messageOfTask(data);
    if (message) await handler(message);
  });
  void registerTaskAsync(TASK).catch(() => {});
}
