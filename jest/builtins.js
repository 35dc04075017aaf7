const { builtins } = require('../src/common/builtins');

// Node has them all: tests take what phones take.
for (const [owner, methods] of builtins)
  for (const name of Object.keys(methods))
    Object.defineProperty(owner, name, { value: methods[name], writable: true, configurable: true });

// Their engine reads the dates of machines, and few that are written for people.
const readable = /^\d{4}(-\d\d?){0,2}([T ][\d:.]+(Z|[+-]\d\d:?\d\d)?)?$|^[A-Z][a-z]{2},? .*\d{4}/;
const onPhones = (given) =>
  given.length === 1 && typeof given[0] === 'string' && !readable.test(given[0]) ? [NaN] : given;
const { parse } = Date;
Date.parse = (text) => (readable.test(text) ? parse(text) : NaN);
globalThis.Date = new Proxy(Date, {
  construct: (target, given, called) => Reflect.construct(target, onPhones(given), called),
});
