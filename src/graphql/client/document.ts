import { Kind, print } from '@0no-co/graphql.web';
import type { DocumentDecoration } from 'gql.tada';
import type { DefinitionNode, DocumentNode, OperationDefinitionNode, SelectionNode, TypeNode } from 'graphql';

/** A document that knows the types of its answer and of its variables. */
export type TypedDocumentNode<Data, Variables> = DocumentNode & DocumentDecoration<Data, Variables>;

/** One document with the values that go out with it. */
export type Operation = {
  name?: string;
  kind: 'query' | 'mutation';
  /** The document as it goes out. */
  text: string;
  variables: Record<string, unknown>;
};

type Prepared = Pick<Operation, 'name' | 'kind' | 'text'> & { variableTypes: Map<string, string> };

/** Types that take a text. An empty text for any other type can only be an enumeration without a choice. */
const textTypes = new Set(['String', 'ID', 'Date', 'DateTime', 'Email', 'UUID', 'JSON']);

const typeName = (type: TypeNode): string => ('type' in type ? typeName(type.type) : type.name.value);

const isOperation = (definition: DefinitionNode): definition is OperationDefinitionNode =>
  definition.kind === 'OperationDefinition';

const typeNameField = { kind: Kind.FIELD, name: { kind: Kind.NAME, value: '__typename' } } as SelectionNode;

/**
 * Fields marked `@api` concern the application alone. A field that only held such fields goes with them. Below the
 * top level everything tells its type.
 */
function withoutApiFields<Node extends DefinitionNode | SelectionNode>(node: Node): Node[] {
  if (!('selectionSet' in node) || !node.selectionSet) return [node];
  const selections = node.selectionSet.selections
    .filter(({ directives }) => !directives?.some(({ name }) => name.value === 'api'))
    .flatMap((selection) => withoutApiFields(selection));
  if (!selections.length) return [];
  if (node.kind !== 'OperationDefinition' && !selections.some(isTypeName)) selections.push(typeNameField);
  return [{ ...node, selectionSet: { ...node.selectionSet, selections } }];
}

const isTypeName = (node: SelectionNode) => 'name' in node && node.name?.value === '__typename';

const prepared = new WeakMap<DocumentNode, Prepared>();

function prepare(document: DocumentNode): Prepared {
  const known = prepared.get(document);
  if (known) return known;
  const definitions = document.definitions.flatMap((definition) => withoutApiFields(definition));
  const operation = definitions.find(isOperation);
  if (!operation) throw new Error('Error while removing directive api');
  const result: Prepared = {
    name: operation.name?.value,
    kind: operation.operation === 'mutation' ? 'mutation' : 'query',
    text: print({ ...document, definitions }),
    variableTypes: new Map(
      operation.variableDefinitions?.map(({ variable, type }) => [variable.name.value, typeName(type)]),
    ),
  };
  prepared.set(document, result);
  return result;
}

/** Keeps what the document declares: callers hand over their whole form, and the back end refuses the rest. */
export function operationOf(source: DocumentNode, given: unknown): Operation {
  const { variableTypes, ...operation } = prepare(source);
  const values = (given ?? {}) as Record<string, unknown>;
  const variables: Record<string, unknown> = {};
  for (const [name, type] of variableTypes) {
    const value = values[name];
    if (value !== undefined && (value !== '' || textTypes.has(type))) variables[name] = value;
  }
  return { ...operation, variables };
}
