import { g, isEmptyObject, removeObjectNullUndefinedProperties, removeObjectProperty } from './safeAccess';

test('reads a path as back-end answers allow', () => {
  const answer = { a: null, items: [{ name: 'x' }, {}], zero: 0, text: '' };
  expect(g(answer, 'a')).toBeNull();
  expect(g(answer, 'a', 'b')).toBeUndefined();
  expect(g(answer, 'items', 0, 'name')).toBe('x');
  expect(g(answer, 'items', 'length')).toBe(2);
  expect(g(answer, 'items', 5, 'name')).toBeUndefined();
  expect(g(answer, 'zero', 'b')).toBeUndefined();
  expect([g(0, 'a'), g(null, 'a'), g('', 'a')]).toEqual([0, null, '']);
  expect(g(answer as unknown)).toBe(answer);
});

test('cleans records', () => {
  expect(removeObjectNullUndefinedProperties({ a: 0, b: false, c: '', d: null })).toEqual({ a: 0, b: false });
  expect(removeObjectProperty({ a: 1, b: 2, c: 3 }, ['a', 'c'])).toEqual({ b: 2 });
  expect([{}, [], null, '', { a: null }, new Date()].map(isEmptyObject)).toEqual([
    true,
    false,
    false,
    false,
    false,
    false,
  ]);
});
