const { builtins } = require('../src/common/builtins');

// Node has them all: tests take what phones take.
for (const [owner, methods] of builtins)
  for (const name of Object.keys(methods))
    Object.defineProperty(owner, name, { value: methods[name], writable: true, configurable: true });
