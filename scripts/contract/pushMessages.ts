/*
 * Works out from the syntax trees which message types have a handler and which data each handler
 * reads. The joined table gives the types, and `reach` follows each handler into the declarations
 * it uses. Names found there count only if `PushData` mentions them.
 */
import { resolve } from 'node:path';
import ts from 'typescript';
import { fieldsOf, filesIn, reach, read } from './code';

const folder = resolve('src/components/home/pushMessages');

function membersOf(name: string) {
  const members = new Set<string>();
  const search = (node: ts.Node) => {
    // Collects quoted strings at any depth of the type; unquoted property names are not collected.
    if (ts.isStringLiteral(node)) members.add(node.text);
    ts.forEachChild(node, search);
  };
  search(read(`${folder}/types.ts`).declared.get(name)!);
  return members;
}

/** The tables by which the application acts on messages, as `handlePushMessage` joins them. */
function handlers() {
  const path = `${folder}/handlePushMessage.ts`;
  const joined = read(path).declared.get('handlers')!;
  // `parts.has` below compares nodes by identity, which works because `read` parses each path once
  // and these paths are absolute.
  const parts = reach(path, joined);
  for (const file of filesIn(folder))
    for (const [name, node] of read(file).declared)
      if (ts.isVariableDeclaration(node) && node.type?.getText() === 'PushHandlers' && !parts.has(node))
        throw new Error(`${path} leaves out the table "${name}" of ${file}: its messages would do nothing.`);
  const objectIn = (node: ts.Node): ts.Node | undefined =>
    ts.isObjectLiteralExpression(node) ? node : ts.forEachChild(node, objectIn);
  return fieldsOf(path, objectIn(joined)!);
}

/** The types of message on which the open application acts, with the data that it reads of each. */
export function pushMessages() {
  const known = membersOf('PushData');
  return handlers().map(([type, handler]) => {
    const members = new Set<string>();
    const search = (part: ts.Node) => {
      const name =
        (ts.isPropertyAccessExpression(part) && part.expression.getText() === 'data' && part.name) ||
        (ts.isBindingElement(part) && (part.propertyName ?? part.name));
      // For `{ id: orderId }` the name before the colon counts, as that is the one read from the
      // message.
      if (name && known.has(name.getText())) members.add(name.getText());
      ts.forEachChild(part, search);
    };
    // Declarations outside the folder are skipped, since a destructured name there may have
    // nothing to do with the message.
    for (const part of reach(...handler)) if (part.getSourceFile().fileName.startsWith(folder)) search(part);
    members.delete('type');
    return { type, members: [...members].toSorted() };
  });
}
