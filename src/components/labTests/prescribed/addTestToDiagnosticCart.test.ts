import { noticeOf } from './addTestToDiagnosticCart';

const tests = (...names: string[]) => names.map((itemname) => ({ itemname }));
const items = (...names: string[]) => names.map((name, id) => ({ id, name }));

test('tells what is missing from the cart, and nothing when all is there', () => {
  expect(noticeOf(tests('cbc', 'TSH'), items('CBC', 'Tsh'))).toBeUndefined();
  expect(noticeOf(tests('CBC', 'X', 'TSH'), items('CBC', 'TSH'))).toEqual({
    title: '2 items added to your cart',
    description:
      'Below items are added to your cart: \nCbc\nTsh \nSearch for the remaining diagnostic tests and add to the cart.',
  });
  expect(noticeOf(tests('X'), [])).toEqual({
    title: '1 item in your prescription -',
    description: '\nX \nSearch for the diagnostic tests in your prescription and add to cart',
  });
});
