/*
 * Compares the text that `operationOf` makes of small documents, with whitespace squeezed so that
 * the printer's layout does not matter.
 */
import { parse } from 'graphql';
import { operationOf } from './document';

const sent = (text: string) => operationOf(parse(text), undefined).text.replace(/\s+/g, ' ').trim();

test('keeps fields marked @api at home and asks for type names below the top level', () => {
  // `two` goes as well, since `three` was all it held. `five` already asks for its type name and
  // gets no second one.
  expect(sent('query a { one @api two { three @api } four { five six { __typename } } }')).toBe(
    'query a { four { five six { __typename } __typename } }',
  );
  expect(() => sent('query a { one @api }')).toThrow('Error while removing directive api');
});

test('writes fragments out, also those within others', () => {
  expect(
    sent(
      'query a { one { ...Two four } } fragment Two on Second { two ...Three } fragment Three on Third { three { five } }',
    ),
  ).toBe('query a { one { two three { five __typename } four __typename } }');
});
