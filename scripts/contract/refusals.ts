import { readdirSync, readFileSync } from 'node:fs';
import { buildSchema } from 'graphql';
import ts from 'typescript';
import { fieldsOf, filesIn, MADE, reach, read, type Part } from './code';

/** The resolvers of a kind, as the product lines list them. */
function resolversOf(kind: string) {
  const found = new Map<string, Part>();
  const search = (path: string, node: ts.Node) => {
    if (ts.isPropertyAssignment(node) && node.name.getText() === kind)
      for (const [name, part] of fieldsOf(path, node.initializer)) found.set(name, part);
    else ts.forEachChild(node, (part) => search(path, part));
  };
  for (const path of filesIn('backend/src').filter((name) => name.endsWith('/index.ts')))
    for (const node of read(path).declared.values()) search(path, node);
  return found;
}

function codesOf(start: Part) {
  const codes = new Set<string>();
  const search = (node: ts.Node) => {
    if (ts.isCallExpression(node) && node.expression.getText() === 'refuse')
      for (const code of node.arguments[0]!.getText().match(/(?<=')\w+(?=')/g) ?? []) codes.add(code);
    ts.forEachChild(node, search);
  };
  for (const node of reach(...start)) search(node);
  return [...codes].toSorted();
}

const folder = 'backend/schema';
const vaccination = 'vaccination.graphql';
/** That of the back end, and that for vaccinations. */
export function schemas() {
  const others = readdirSync(folder).filter((name) => name.endsWith('.graphql') && name !== vaccination);
  return [others.toSorted(), [vaccination]].map((names) =>
    buildSchema(names.map((name) => readFileSync(`${folder}/${name}`, 'utf8')).join('\n')),
  );
}

/** The words for which the application does something of its own; with all others every back end is free. */
function wordsRead() {
  const source = filesIn('src').map((path) => readFileSync(path, 'utf8'));
  return new Set(source.join('\n').match(/\b[A-Z]+_[A-Z_]+\b/g));
}

/** Comes from nearly all changes: the contract says so in a sentence. */
const FOR_NOBODY = 'INVALID_PATIENT_ID';

/** By which of these words the back end refuses each change. */
export function refusals() {
  const resolvers = resolversOf('Mutation');
  const isRead = wordsRead();
  isRead.delete(FOR_NOBODY);
  return schemas()
    .flatMap((schema) => Object.keys(schema.getMutationType()!.getFields()))
    .map((name) => ({ name, codes: codesOf(resolvers.get(name) ?? resolvers.get(MADE)!) }))
    .map(({ name, codes }) => ({ name, codes: codes.filter((code) => isRead.has(code)) }))
    .filter(({ codes }) => codes.length);
}
