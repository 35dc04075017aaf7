import { getUuidV4 } from '@/common/uuid';

type TestId = { testID: string; accessible: true; accessibilityLabel: string };

/** Names a control for tests and screen readers; without an identifier the name is random. */
export function generateTestID(identifier?: string | number | null): TestId {
  const text = identifier ? String(identifier) : getUuidV4();
  return { testID: text, accessible: true, accessibilityLabel: text };
}

export { generateTestID as generateTextAccessibilites };
