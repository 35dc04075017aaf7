import { forgetUser } from '@/common/session';
import { storage } from '@/platform/storage';
import { reported } from '../../../jest/reported';
import { CommonBugFender, CommonLogEvent } from '.';

const first = '9111100011';
const second = '9111100012';

test('a report names its own user, and tells nothing of the one before', async () => {
  await storage.set('phoneNumber', first);
  await CommonLogEvent('Records', 'Opened the report');
  await forgetUser();
  const [, failure] = await reported(second, () => CommonBugFender('load_error', new Error('Late')), 2);
  expect(failure?.data).toEqual({
    message: 'Late',
    stack: expect.any(String),
    keys: { userId: second, issueId: 'load_error' },
    lines: ['load_error'],
  });
});

test('a logged record keeps its secrets', async () => {
  const link = { campaign: 'winter', utm_token: 'abc', deep_link_value: 'https://a.example/x?utm_token=abc' };
  const [line] = await reported(first, () => CommonLogEvent('LINK', link));
  expect(line?.data).toEqual({
    line: 'LINK - {"campaign":"winter","utm_token":"***","deep_link_value":"https://a.example/x"}',
  });
});
