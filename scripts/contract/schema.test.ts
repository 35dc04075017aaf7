import { readFileSync } from 'node:fs';
import { isObjectType, parse, TypeInfo, visit, visitWithTypeInfo, type GraphQLSchema } from 'graphql';
import { filesIn } from './code';
import { schemas } from './refusals';

const documents = filesIn('src')
  .flatMap((path) => [...readFileSync(path, 'utf8').matchAll(/`(\s*(?:query|mutation|fragment) \w[^`]*)`/g)])
  .map(([, text]) => parse(text!));

/** The fields that the application asks for, and the arguments that it gives. */
function askedOf(schema: GraphQLSchema) {
  const asked = new Set<string>();
  const info = new TypeInfo(schema);
  const field = () => `${info.getParentType()}.${info.getFieldDef()?.name}`;
  const note = visitWithTypeInfo(info, {
    Field: () => void asked.add(field()),
    Argument: () => void asked.add(`${field()}.${info.getArgument()?.name}`),
  });
  for (const document of documents) visit(document, note);
  return asked;
}

// What the local back end had beyond that, the application could come to rely on, and no other has it.
test('the schemas of the back end hold nothing that the application does not ask for', () => {
  const unasked = schemas().flatMap((schema) => {
    const asked = askedOf(schema);
    return Object.values(schema.getTypeMap())
      .filter(isObjectType)
      .filter(({ name }) => !name.startsWith('__'))
      .flatMap((type) => Object.values(type.getFields()).map((field) => ({ type, field })))
      .flatMap(({ type, field: { name, args } }) =>
        [name, ...args.map((one) => `${name}.${one.name}`)].map((one) => `${type}.${one}`),
      )
      .filter((one) => !asked.has(one));
  });
  expect(unasked).toEqual([]);
});
