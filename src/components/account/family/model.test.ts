/*
 * Checks the order and bonds that a family gets around its primary hospital id, and the text and
 * photo that stand for one member. The cases hand plain objects to the functions, so they need no
 * screen and no server.
 */
import { aboutMember, arrangeFamily, photoOf } from './model';

/**
 * The hospital id follows from the id, so 'c' gets 'U-c'; without a bond both flags are false.
 */
const person = (id: string, bond?: 'primary' | 'linked') => ({
  id,
  uhid: `U-${id}`,
  isUhidPrimary: bond === 'primary',
  isLinked: bond === 'linked',
});

test('the primary comes first, the linked ones follow it, and everybody else keeps their place', () => {
  const family = [
    person('a'),
    person('b', 'linked'),
    person('c', 'primary'),
    person('d'),
    person('e', 'linked'),
  ];
  // Within a group the order of the input stays: 'b' and 'e' follow 'c' as they stood, then 'a'
  // and 'd'.
  const { members, primaryUhid, linkedUhids } = arrangeFamily(family);
  expect(members.map(({ profile, bond }) => `${profile.id} ${bond}`)).toEqual([
    'c primary',
    'b linked',
    'e linked',
    'a none',
    'd none',
  ]);
  expect([primaryUhid, ...linkedUhids]).toEqual(['U-c', 'U-b', 'U-e']);
});

test('without a primary nobody counts as linked, and profiles without a hospital id stay apart', () => {
  // 'a' has the linked flag, but without a primary there is nothing it could be linked to.
  expect(arrangeFamily([person('a', 'linked'), person('b')]).members.map(({ bond }) => bond)).toEqual([
    'none',
    'none',
  ]);
  // A missing hospital id is looked at before the flag, so this profile counts as 'none' and adds
  // nothing to the linked ids.
  const unknown = { id: 'x', uhid: null, isUhidPrimary: false, isLinked: true };
  const { members, linkedUhids } = arrangeFamily([unknown, person('p', 'primary')]);
  expect(members.map(({ profile }) => profile.id)).toEqual(['p', 'x']);
  expect(linkedUhids).toEqual([]);
});

// Each part that is present brings its own separator, which is why a text without an age ends in '
// | '.
test.each([
  [{ relation: 'ME', gender: 'FEMALE', dateOfBirth: null }, 'SELF | FEMALE | '],
  [{ relation: 'FATHER', gender: null, dateOfBirth: null }, 'FATHER | '],
  [{ relation: null, gender: null, dateOfBirth: null }, ''],
] as const)('%j reads "%s"', (profile, text) => {
  expect(aboutMember({ id: '1', ...profile })).toBe(text);
});

test('a photo shows where the page takes its kind of picture', () => {
  const photoUrl = 'https://example.org/a.jpeg';
  expect(photoOf({ id: '1', photoUrl })).toBe(photoUrl);
  expect(photoOf({ id: '1', photoUrl }, /\.gif/)).toBeUndefined();
});
