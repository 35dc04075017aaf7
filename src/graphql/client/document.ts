import { formatDocument } from '@urql/core';
import type { DocumentNode, OperationDefinitionNode, TypeNode } from 'graphql';

/** One document with the values that go out with it. */
export type Operation = {
  name?: string;
  kind: 'query' | 'mutation';
  document: DocumentNode;
  variables: Record<string, unknown>;
};

/** Types that take a text. An empty text for any other type can only be an enumeration without a choice. */
const textTypes = new Set(['String', 'ID', 'Date', 'DateTime', 'Email', 'UUID', 'JSON']);

const namedType = (type: TypeNode): string => ('type' in type ? namedType(type.type) : type.name.value);

/** Keeps what the document declares: callers hand over their whole form, and the back end refuses the rest. */
export function operationOf(document: DocumentNode, given: Record<string, unknown> = {}): Operation {
  const definition = document.definitions.find(
    (one): one is OperationDefinitionNode => one.kind === 'OperationDefinition',
  );
  if (!definition) throw new Error('The document holds no operation');
  const variables: Record<string, unknown> = {};
  for (const { variable, type } of definition.variableDefinitions ?? []) {
    const name = variable.name.value;
    const value = given[name];
    if (value === undefined || (value === '' && !textTypes.has(namedType(type)))) continue;
    variables[name] = value;
  }
  return {
    name: definition.name?.value,
    kind: definition.operation === 'mutation' ? 'mutation' : 'query',
    document: formatDocument(document),
    variables,
  };
}
