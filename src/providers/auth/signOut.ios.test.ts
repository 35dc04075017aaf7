/*
 * Checks that registering for calls and signing out flip one setting under the very key that the
 * Swift call code reads, so the two sides cannot drift apart unnoticed.
 */
import { readFileSync } from 'node:fs';
import { registerForCalls } from '@/platform/voipPush';
import type { AuthStore } from './authStore';
import { signOut } from './signOut';

/**
 * Jest lets a hoisted mock factory use outer variables whose names begin with `mock`.
 */
const mockKept: Record<string, unknown> = {};

jest.mock('react-native/Libraries/Settings/Settings', () => ({
  __esModule: true,
  default: { set: (values: object) => Object.assign(mockKept, values) },
}));

test('a phone whose user has signed out shows no calls, even before the script runs', async () => {
  const [, key = ''] =
    /bool\(forKey: "(\w+)"\)/.exec(readFileSync('modules/services/app/AppDelegate+Calls.swift', 'utf8')) ??
    [];
  await registerForCalls();
  expect(mockKept[key]).toBe(true);
  await signOut({ reset() {} } as AuthStore);
  expect(mockKept[key]).toBe(false);
});
