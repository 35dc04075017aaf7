/** Writes what the system's call screen needs into the project for iPhones. */
const { copyFileSync, readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { IOSConfig, withAppDelegate, withDangerousMod, withXcodeProject } = require('expo/config-plugins');

const SOURCE = 'AppDelegate+Calls.swift';
/** The system draws its outline beside the name of the application. */
const PICTURE = 'callkitAppIcon.png';
const HEADERS = ['RNCallKeep.h', 'RNVoipPushNotificationManager.h'];
/**
 * Matches the whole start of the return line, with its indentation, so that a call can be put
 * before it.
 */
const LAUNCHED = /^ *return super\.application\(application, didFinishLaunchingWithOptions/m;

/** @typedef {import('expo/config').ExpoConfig} Config */

const withStart = (/** @type {Config} */ config) =>
  withAppDelegate(config, (written) => {
    const { contents } = written.modResults;
    // Stops the build when the template has changed; otherwise the replacement would do nothing
    // and calls would never be started.
    if (!LAUNCHED.test(contents)) throw new Error('The application for iPhones begins in an unknown way');
    // The project may already hold the call from an earlier run, and a second run must not add
    // another.
    if (!contents.includes('startCalls()'))
      written.modResults.contents = contents.replace(LAUNCHED, (line) => `    startCalls()\n${line}`);
    return written;
  });

/**
 * Edits the bridging header on disk, so the file must exist by then. Only imports not yet named in
 * it are appended: with the first header present, just the second is added.
 */
const withHeaders = (/** @type {Config} */ config) =>
  withDangerousMod(config, [
    'ios',
    (written) => {
      const { projectName = '', platformProjectRoot } = written.modRequest;
      const path = join(platformProjectRoot, projectName, `${projectName}-Bridging-Header.h`);
      const header = readFileSync(path, 'utf8');
      const missing = HEADERS.filter((name) => !header.includes(name));
      writeFileSync(path, header + missing.map((name) => `#import "${name}"\n`).join(''));
      return written;
    },
  ]);

const withPicture = (/** @type {Config} */ config) =>
  withXcodeProject(config, (written) => {
    const { projectName = '', platformProjectRoot, projectRoot } = written.modRequest;
    const filepath = `${projectName}/${PICTURE}`;
    // The picture is copied on every run and so follows its source, while the project lists it
    // only once.
    copyFileSync(join(projectRoot, 'src/images/app/notification.png'), join(platformProjectRoot, filepath));
    if (!written.modResults.hasFile(filepath))
      IOSConfig.XcodeUtils.addResourceFileToGroup({
        filepath,
        groupName: projectName,
        project: written.modResults,
        isBuildFile: true,
      });
    return written;
  });

/**
 * The Swift file is read as soon as the plugin is applied. Overwriting means that edits belong in
 * `modules/services/app`, as those made in the generated project are lost.
 */
const withSource = (/** @type {Config} */ config) =>
  IOSConfig.XcodeProjectFile.withBuildSourceFile(config, {
    filePath: SOURCE,
    contents: readFileSync(join(__dirname, '../modules/services/app', SOURCE), 'utf8'),
    overwrite: true,
  });

/** @param {Config} config */
const withCallScreen = (config) => withPicture(withSource(withHeaders(withStart(config))));

module.exports = { withCallScreen };
