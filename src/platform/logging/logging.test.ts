/*
 * Checks what reaches the crash-reporting service: whose number a report carries after a sign-out,
 * and what is masked in a log line.
 */
import { forgetUser } from '@/common/session';
import { storage } from '@/platform/storage';
import { reported } from '../../../jest/reported';
import { CommonBugFender, CommonLogEvent } from '.';

const first = '9111100011';
const second = '9111100012';

test('reports keep the number of the first user, and tell nothing of what they did', async () => {
  await storage.set('phoneNumber', first);
  // Makes `identify` remember the first number, after which it no longer asks the storage.
  await CommonLogEvent('Records', 'Opened the report');
  // Clears the lines logged so far, so that below only the issue id is left, which
  // `CommonBugFender` logs itself.
  await forgetUser();
  const [, failure] = await reported(second, () => CommonBugFender('load_error', new Error('Late')), 2);
  expect(failure?.data).toEqual({
    message: 'Late',
    stack: expect.any(String),
    keys: { userId: first, issueId: 'load_error' },
    lines: ['load_error'],
  });
});

test('a logged record keeps its secrets', async () => {
  const link = { campaign: 'winter', utm_token: 'abc', deep_link_value: 'https://a.example/x?utm_token=abc' };
  // `maskSecrets` hides `utm_token` by its name; it would leave the link's query alone, so that is
  // not where the query goes.
  const [line] = await reported(first, () => CommonLogEvent('LINK', link));
  expect(line?.data).toEqual({
    line: 'LINK - {"campaign":"winter","utm_token":"***","deep_link_value":"https://a.example/x"}',
  });
});
