import { Kind, print } from '@0no-co/graphql.web';
import type { DocumentDecoration } from 'gql.tada';
import type {
  DefinitionNode,
  DocumentNode,
  FragmentDefinitionNode,
  OperationDefinitionNode,
  SelectionNode,
  SelectionSetNode,
  TypeNode,
} from 'graphql';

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
const isFragment = (definition: DefinitionNode): definition is FragmentDefinitionNode =>
  definition.kind === 'FragmentDefinition';

const typeNameField = { kind: Kind.FIELD, name: { kind: Kind.NAME, value: '__typename' } } as SelectionNode;

type Fragments = ReadonlyMap<string, FragmentDefinitionNode>;

/**
 * What is asked for, as it goes out. Fields marked `@api` concern the application alone, and a field that only held
 * such fields goes with them. Fragments are written out: they need the names of the back end's types, which are
 * nobody else's. Below the top level everything tells its type.
 */
function sentOf({ selections }: SelectionSetNode, fragments: Fragments): SelectionNode[] {
  return selections.flatMap((selection) => {
    if (selection.directives?.some(({ name }) => name.value === 'api')) return [];
    const fragment = selection.kind === 'FragmentSpread' && fragments.get(selection.name.value);
    if (fragment) return sentOf(fragment.selectionSet, fragments);
    if (!('selectionSet' in selection) || !selection.selectionSet) return selection;
    const below = sentOf(selection.selectionSet, fragments);
    if (!below.length) return [];
    if (!below.some(isTypeName)) below.push(typeNameField);
    return { ...selection, selectionSet: { ...selection.selectionSet, selections: below } };
  });
}

const isTypeName = (node: SelectionNode) => 'name' in node && node.name?.value === '__typename';

const prepared = new WeakMap<DocumentNode, Prepared>();

function prepare(document: DocumentNode): Prepared {
  const known = prepared.get(document);
  if (known) return known;
  const operation = document.definitions.find(isOperation);
  const fragments = document.definitions.filter(isFragment).map((one) => [one.name.value, one] as const);
  const selections = operation ? sentOf(operation.selectionSet, new Map(fragments)) : [];
  if (!operation || !selections.length) throw new Error('Error while removing directive api');
  const result: Prepared = {
    name: operation.name?.value,
    kind: operation.operation === 'mutation' ? 'mutation' : 'query',
    text: print({ ...operation, selectionSet: { ...operation.selectionSet, selections } }),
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
