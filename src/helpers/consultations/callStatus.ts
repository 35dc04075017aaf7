import { apiRoutes, send } from '@/platform/http';
import type { HttpError } from '@/platform/http/request';
import { settings } from '@/config/settings';
import { CommonBugFender } from '@/platform/logging';

const operationName = 'updateCallKitNotificationReceivedStatus';
const query = `mutation updateCallKitNotificationReceivedStatus($appointmentId: String!) {
  updateCallKitNotificationReceivedStatus(appointmentId: $appointmentId) { status error }
}`;

/** Tells the back end that the call of an appointment has reached the phone. Nobody waits for it. */
export function updateCallKitNotificationReceivedStatus(appointmentId?: string) {
  send({
    method: 'POST',
    url: apiRoutes.graphql(),
    // The message may come while the application is closed, so without a signed-in user.
    headers: { Authorization: `Bearer ${settings.keys.beforeSignIn}` },
    data: { query, variables: { appointmentId }, operationName },
  }).catch((error: HttpError) => {
    // Whatever the back end answers, the report has reached it.
    if (!error.response) void CommonBugFender('UpdateCallKitNotificationReceivedStatus_fail', error);
  });
}
