/**
 * Joins the hundreds of small scripts that the bundler makes of what screens share. A browser asks for six at a
 * time, and on a slow network the asking takes longer than the script.
 */
const { createHash } = require('node:crypto');

/** So much script comes in the time that one more request takes. */
const REQUEST = 10_000;
/** What a screen may load for the sake of others, in sizes of its own script. */
const SPARE = 3;
/** While login shows, much else has to come. */
const SPARE_OF_LOGIN = 0.1;
/** Everybody waits for it: it loads nothing but its own. */
const HOME = /\/src\/app\/navigation\/Navigator\.tsx$/;
/** What is fetched before home, by login; all else finds home's scripts there. */
const BEFORE_HOME = /\/src\/components\/account\/(login|otp|signIn)\//;
/** Each screen that home leads to counts as much as so many others. */
const WEIGHT = 10;
const OFTEN =
  /\/(ConsultHomeScreen|DoctorSearchListing|HealthRecordsHome|Medicine|MedicineSearch|Tests|home\/later)\.tsx?$/;

/** Groups of scripts that are to become one each. `loads` says which scripts are loaded together, and for what. */
function groupScripts(sizes, loads) {
  const home = new Set(Object.entries(loads).find(([entry]) => HOME.test(entry))?.[1]);
  const all = Object.entries(loads).map(([entry, names]) => {
    const [given, spare] = HOME.test(entry)
      ? [names, 0]
      : BEFORE_HOME.test(entry)
        ? [names, SPARE_OF_LOGIN]
        : [names.filter((name) => !home.has(name)), SPARE];
    return {
      names: new Set(given),
      spare: spare * given.reduce((sum, name) => sum + sizes[name], 0),
      weight: OFTEN.test(entry) ? WEIGHT : 1,
    };
  });
  const waiting = Object.entries(sizes).map(([name, size]) => ({
    names: [name],
    size,
    loads: new Set(all.filter(({ names }) => names.has(name))),
  }));
  const groups = [];
  while (waiting.length > 0) {
    waiting.sort((a, b) => b.size - a.size);
    const least = waiting.pop();
    const best = { gain: 0, other: undefined };
    for (const other of waiting) {
      const both = weigh(least.loads.intersection(other.loads));
      const waste = (weigh(least.loads) - both) * other.size + (weigh(other.loads) - both) * least.size;
      const gain = both * REQUEST - waste;
      if (gain > best.gain && mayCarry(least, other) && mayCarry(other, least))
        Object.assign(best, { gain, other });
    }
    const { other } = best;
    if (!other) {
      groups.push(least.names.toSorted());
      continue;
    }
    for (const load of least.loads.difference(other.loads)) load.spare -= other.size;
    for (const load of other.loads.difference(least.loads)) load.spare -= least.size;
    other.names.push(...least.names);
    other.size += least.size;
    other.loads = other.loads.union(least.loads);
  }
  return groups;
}

const weigh = (loads) => [...loads].reduce((sum, { weight }) => sum + weight, 0);

/** Whether whoever loads only the one can bear the other. */
const mayCarry = (one, other) =>
  [...one.loads.difference(other.loads)].every(({ spare }) => spare >= other.size);

const address = /"([^"]*?)(_expo\/static\/js\/[^"]+\.js)"/g;
const addresses = /\[(?:"[^"]*?_expo\/static\/js\/[^"]+\.js",?)+\]/g;
/** An import() names one file, or a list. */
const importedFiles = new RegExp(`${addresses.source}|${address.source}`, 'g');

/** The bundler's output with fewer scripts. A build with source maps stays as it is: they tell lines of each file. */
function joinScripts(output) {
  const scripts = (output.artifacts ?? []).filter(({ type }) => type === 'js');
  const { entryChunks } = scripts.find(({ metadata }) => metadata.entryChunks)?.metadata ?? {};
  if (!entryChunks || output.artifacts.some(({ type }) => type === 'map')) return output;

  const byName = new Map(scripts.map((script) => [script.filename, script]));
  const shared = new Set(Object.values(entryChunks).flat());
  const sizes = Object.fromEntries([...shared].map((name) => [name, byName.get(name).source.length]));
  const alone = [...byName.keys()].filter((name) => !shared.has(name)).map((name) => [name]);
  const groups = [...alone, ...groupScripts(sizes, entryChunks)];
  const groupOf = new Map(groups.flatMap((group) => group.map((name) => [name, group])));

  const namesIn = (text) =>
    [...text.matchAll(address)].map(([, , name]) => name).filter((name) => groupOf.has(name));
  const groupsOf = (names) => new Set(names.map((name) => groupOf.get(name)));
  const sourceOf = (name) => byName.get(name).source;
  const leadsTo = new Map(
    groups.map((group) => [group, groupsOf(group.flatMap((name) => namesIn(sourceOf(name))))]),
  );
  const imports = [...byName.keys()].flatMap((from) =>
    (sourceOf(from).match(importedFiles) ?? [])
      .map(namesIn)
      .map((names) => ({ from, names, brings: groupsOf(names) })),
  );
  const present = findPresent(scripts, imports);
  const newNames = new Map(groups.map((group) => [group, nameOf(group, leadsTo, present)]));
  const renamed = (names) => [...new Set(names.map((name) => newNames.get(groupOf.get(name))))];
  const newAddress = ([, base, name]) => `"${base}${newNames.get(groupOf.get(name)) ?? name}"`;
  const readdress = (member) => {
    const isMissing = ([, , name]) => !present.get(member).has(groupOf.get(name));
    return sourceOf(member).replace(importedFiles, (text) => {
      const named = [...text.matchAll(address)];
      if (!text.startsWith('[')) return newAddress(named[0]);
      return `[${[...new Set(named.filter(isMissing).map(newAddress))]}]`;
    });
  };

  const joined = groups.map((group) => {
    const members = group.map((name) => byName.get(name));
    const { metadata } = members[0];
    const filename = newNames.get(group);
    return {
      ...members[0],
      filename,
      source: group.map(readdress).join('\n'),
      metadata: {
        ...metadata,
        requires: renamed(metadata.requires ?? []).filter((name) => name !== filename),
        entryPaths: members.flatMap((member) => member.metadata.entryPaths ?? []),
        modulePaths: members.flatMap((member) => member.metadata.modulePaths ?? []),
        ...(metadata.entryChunks && {
          entryChunks: Object.fromEntries(
            Object.entries(entryChunks).map(([entry, names]) => [entry, renamed(names)]),
          ),
        }),
      },
    };
  });
  return { ...output, artifacts: [...joined, ...output.artifacts.filter(({ type }) => type !== 'js')] };
}

/**
 * What is there already whenever a script's code runs: all that came with it, on every way to it. An import() need
 * not name that, and lists of names are much of what a screen loads.
 */
function findPresent(scripts, imports) {
  const imported = new Set(imports.flatMap(({ names }) => names));
  const first = scripts.filter(({ filename, metadata }) => !metadata.isAsync || !imported.has(filename));
  const present = new Map(first.map(({ filename }) => [filename, new Set()]));
  for (let isSettled = false; !isSettled;) {
    isSettled = true;
    for (const { from, names, brings } of imports) {
      const there = present.get(from)?.union(brings);
      if (!there) continue;
      for (const name of names) {
        const known = present.get(name);
        const sure = known?.intersection(there) ?? there;
        if (sure.size === known?.size) continue;
        present.set(name, sure);
        isSettled = false;
      }
    }
  }
  return present;
}

/**
 * Browsers keep a script for good by its name, so that the name changes with all that the script leads to: a new
 * build may have joined that in another way.
 */
function nameOf(group, leadsTo, present) {
  const reached = new Set([group]);
  for (const one of reached) for (const next of leadsTo.get(one)) reached.add(next);
  const describe = (one) => one.map((name) => [name, ...[...present.get(name)].toSorted()].join()).join();
  const hash = createHash('md5')
    .update(group.join())
    .update([...reached].map(describe).toSorted().join('\n'));
  // Short, as is the folder, since lists of these names make up much of what a screen loads.
  const version = hash.digest('base64url').slice(0, 7);
  const name = group.find((member) => !member.includes('__shared')) ?? group[0];
  return name
    .replace(/(__shared-[0-9a-f]+-|(?<=-))[0-9a-f]{32}(?=\.js$)/, version)
    .replace(/static\/js\/\w+\//, '');
}

module.exports = { joinScripts };
