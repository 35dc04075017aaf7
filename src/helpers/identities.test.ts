/*
 * Follows what outside services are told about a user, from an anonymous start through login to
 * sign-out. The spies watch the platform wrappers while the calls still go through, so a later
 * status check can see what an earlier login stored.
 */
import { forgetUser } from '@/common/session';
import { cleverTap } from '@/platform/analytics';
import { crashReporting } from '@/platform/crashReporting';
import { storage } from '@/platform/storage';
import * as identities from './identities';

const login = jest.spyOn(cleverTap, 'login');
const profile = {
  firstName: 'Asha',
  lastName: 'Rao',
  uhid: 'U1',
  mobileNumber: '+919800000001',
  relation: 'ME',
  gender: 'FEMALE',
  dateOfBirth: '1990-02-03',
  'Msg-whatsapp': true,
};

test('the engagement service learns of the user once', async () => {
  await identities.onCleverTapUserLogin();
  expect(login).toHaveBeenLastCalledWith(expect.objectContaining({ Identity: '', Phone: '', UHID: '' }));
  await identities.checkCleverTapLoginStatus(profile);
  await identities.checkCleverTapLoginStatus(profile);
  // One anonymous login and one from the first check. By the second check the service has a
  // `Phone`, so no third login follows.
  expect(login).toHaveBeenCalledTimes(2);
  // `Identity` is the number without its first three characters, here `+91`, and `FEMALE` is
  // shortened to `F`.
  expect(login).toHaveBeenLastCalledWith({
    Name: 'Asha Rao',
    UHID: 'U1',
    Identity: '9800000001',
    Phone: '+919800000001',
    MobileNumber: '+919800000001',
    Firstname: 'Asha',
    Lastname: 'Rao',
    Relation: 'ME',
    Gender: 'F',
    DOB: new Date('1990-02-03'),
    'Msg-whatsapp': true,
  });
  expect(await storage.get('createCleverTapProifle')).toBe('true');
});

test('crash reports name the user until they sign out', async () => {
  const setKey = jest.spyOn(crashReporting, 'setKey');
  await identities.setCrashlyticsAttributes(profile);
  expect(setKey).toHaveBeenLastCalledWith('lastName', 'Rao');
  // Nothing here clears the name directly: signing out runs the callback that `identities`
  // registers when it is imported.
  await forgetUser();
  expect(setKey).toHaveBeenCalledWith('firstName', '');
  expect(setKey).toHaveBeenLastCalledWith('lastName', '');
});
