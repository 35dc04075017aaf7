/** Joins the back end's schema files into the two that type the application's documents. */
import { execFileSync } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';

const folder = 'backend/schema';
const vaccination = 'vaccination.graphql';

const join = (names: string[]) => names.map((name) => readFileSync(`${folder}/${name}`, 'utf8')).join('\n');
/**
 * Sorted, so that the joined schema does not depend on the order in which the file system lists
 * the files.
 */
const names = readdirSync(folder)
  .filter((name) => name.endsWith('.graphql'))
  .toSorted();

mkdirSync('.generated', { recursive: true });
// Vaccination gets a file of its own and is left out of this one.
writeFileSync('.generated/schema.graphql', join(names.filter((name) => name !== vaccination)));
writeFileSync('.generated/vaccination.graphql', join([vaccination]));
// Must come after both files are written; a failure throws.
execFileSync('node_modules/.bin/gql.tada', ['generate-output'], { stdio: ['ignore', 'ignore', 'inherit'] });
