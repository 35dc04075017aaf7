import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import ts from 'typescript';

type File = { declared: Map<string, ts.Node>; imported: Map<string, [file: string, name: string]> };

const files = new Map<string, File>();

function fileBehind(from: string, name: string) {
  const path = name.startsWith('@/') ? resolve('src', name.slice(2)) : resolve(dirname(from), name);
  if (!/^(@\/|\.)/.test(name)) return undefined;
  const candidates = [path, `${path}.ts`, `${path}.tsx`, join(path, 'index.ts')];
  return candidates.find((one) => /\.tsx?$/.test(one) && existsSync(one) && statSync(one).isFile());
}

/** What a file declares at its top, and what it takes from other files of ours. */
export function read(path: string): File {
  const known = files.get(path);
  if (known) return known;
  const file: File = { declared: new Map(), imported: new Map() };
  files.set(path, file);
  const source = ts.createSourceFile(path, readFileSync(path, 'utf8'), ts.ScriptTarget.Latest, true);
  for (const statement of source.statements) {
    if (ts.isVariableStatement(statement))
      for (const one of statement.declarationList.declarations) {
        if (ts.isIdentifier(one.name)) file.declared.set(one.name.text, one);
        else
          for (const { name } of one.name.elements as ts.NodeArray<ts.BindingElement>)
            if (ts.isIdentifier(name)) file.declared.set(name.text, one);
      }
    else if ((ts.isFunctionDeclaration(statement) || ts.isTypeAliasDeclaration(statement)) && statement.name)
      file.declared.set(statement.name.text, statement);
    else if (ts.isImportDeclaration(statement)) {
      const from = fileBehind(path, (statement.moduleSpecifier as ts.StringLiteral).text);
      const names = statement.importClause?.namedBindings;
      if (from && names && ts.isNamedImports(names))
        for (const { name, propertyName } of names.elements)
          file.imported.set(name.text, [from, (propertyName ?? name).text]);
    }
  }
  return file;
}

/** Where a name that a file uses is declared. */
function declarationOf(path: string, name: string): [path: string, node: ts.Node] | undefined {
  const { declared, imported } = read(path);
  const node = declared.get(name);
  if (node) return [path, node];
  const source = imported.get(name);
  return source && declarationOf(...source);
}

export type Part = [path: string, node: ts.Node];

/** Fields that a loop makes have no names in the code. */
export const MADE = '*';

/** The fields of an object, those too that it takes over from another one. */
export function fieldsOf(path: string, node: ts.Node): [name: string, part: Part][] {
  if (ts.isVariableDeclaration(node)) return fieldsOf(path, node.initializer!);
  if (ts.isIdentifier(node)) return fieldsOf(...declarationOf(path, node.text)!);
  if (!ts.isObjectLiteralExpression(node)) return [[MADE, [path, node]]];
  return node.properties.flatMap((one): [string, Part][] =>
    ts.isSpreadAssignment(one) ? fieldsOf(path, one.expression) : [[one.name.getText(), [path, one]]],
  );
}

/** Every part of the code that a part of a file leads to, itself included; types aside. */
export function reach(path: string, start: ts.Node, seen = new Set<ts.Node>()) {
  if (seen.has(start)) return seen;
  seen.add(start);
  const visit = (node: ts.Node) => {
    if (ts.isTypeNode(node)) return;
    if (ts.isIdentifier(node) && !isMember(node)) {
      const found = declarationOf(path, node.text);
      if (found && !ts.isTypeAliasDeclaration(found[1])) reach(...found, seen);
    }
    ts.forEachChild(node, visit);
  };
  ts.forEachChild(start, visit);
  return seen;
}

/** The name after a dot, or before a colon, names nothing of the file. */
const isMember = (node: ts.Identifier) =>
  (ts.isPropertyAccessExpression(node.parent) && node.parent.name === node) ||
  (ts.isPropertyAssignment(node.parent) && node.parent.name === node) ||
  (ts.isBindingElement(node.parent) && node.parent.propertyName === node);

export const filesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => /\.tsx?$/.test(name) && !/\.test\.tsx?$/.test(name))
    .toSorted()
    .map((name) => resolve(folder, name));

/** A declaration as it stands in its file. */
export function textOf(path: string, name: string) {
  const node = read(resolve(path)).declared.get(name)!;
  return (ts.isVariableDeclaration(node) ? node.parent.parent : node).getFullText().trim();
}
