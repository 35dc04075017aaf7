import { resolve } from 'node:path';
import ts from 'typescript';
import { filesIn, reach, read } from './code';

const folder = resolve('src/components/home/pushMessages');

function membersOf(name: string) {
  const members = new Set<string>();
  const search = (node: ts.Node) => {
    if (ts.isStringLiteral(node)) members.add(node.text);
    ts.forEachChild(node, search);
  };
  search(read(`${folder}/types.ts`).declared.get(name)!);
  return members;
}

/** The types of message on which the open application acts, with the data that it reads of each. */
export function pushMessages() {
  const known = membersOf('PushData');
  return filesIn(folder).flatMap((path) =>
    [...read(path).declared.values()].flatMap((node) => {
      if (!ts.isVariableDeclaration(node) || node.type?.getText() !== 'PushHandlers') return [];
      return (node.initializer as ts.ObjectLiteralExpression).properties.map((handler) => {
        const members = new Set<string>();
        const search = (part: ts.Node) => {
          const name =
            (ts.isPropertyAccessExpression(part) && part.expression.getText() === 'data' && part.name) ||
            (ts.isBindingElement(part) && (part.propertyName ?? part.name));
          if (name && known.has(name.getText())) members.add(name.getText());
          ts.forEachChild(part, search);
        };
        for (const part of reach(path, handler))
          if (part.getSourceFile().fileName.startsWith(folder)) search(part);
        members.delete('type');
        return { type: handler.name!.getText(), members: [...members].toSorted() };
      });
    }),
  );
}
