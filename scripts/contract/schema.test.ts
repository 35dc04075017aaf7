import { readFileSync } from 'node:fs';
import { buildSchema, isObjectType, parse, TypeInfo, visit, visitWithTypeInfo } from 'graphql';
import { filesIn } from './code';

const documents = filesIn('src').flatMap((path) =>
  Array.from(
    readFileSync(path, 'utf8').matchAll(/`(\s*(?:query|mutation|fragment) \w[^`]*)`/g),
    ([, text]) => ({ isForVaccination: path.includes('documents/vaccination'), ast: parse(text!) }),
  ),
);

/** The fields that the application asks for, and the arguments that it gives. */
function askedOf(schema: ReturnType<typeof buildSchema>, isForVaccination: boolean) {
  const asked = new Set<string>();
  const info = new TypeInfo(schema);
  const note = visitWithTypeInfo(info, {
    Field: () => void asked.add(`${info.getParentType()}.${info.getFieldDef()?.name}`),
    Argument: () =>
      void asked.add(`${info.getParentType()}.${info.getFieldDef()?.name}.${info.getArgument()?.name}`),
  });
  for (const one of documents) if (one.isForVaccination === isForVaccination) visit(one.ast, note);
  return asked;
}

// What the local back end had beyond that, the application could come to rely on, and no other has it.
test.each([
  ['schema', false],
  ['vaccination', true],
])('the %s of the back end holds nothing that the application does not ask for', (name, isForVaccination) => {
  const schema = buildSchema(readFileSync(`.generated/${name}.graphql`, 'utf8'));
  const asked = askedOf(schema, isForVaccination);
  const held = Object.values(schema.getTypeMap())
    .filter((type) => isObjectType(type) && !type.name.startsWith('__'))
    .flatMap((type) =>
      Object.values(isObjectType(type) ? type.getFields() : {}).flatMap((field) => [
        `${type}.${field.name}`,
        ...field.args.map((one) => `${type}.${field.name}.${one.name}`),
      ]),
    );
  expect(held.length).toBeGreaterThan(50);
  expect(held.filter((one) => !asked.has(one))).toEqual([]);
});
