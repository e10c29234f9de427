// Makes Xcode and Gradle use the project's own Node, because they start without the terminal's path.
const { writeFileSync } = require('node:fs');
const { withAppBuildGradle, withDangerousMod, withSettingsGradle } = require('expo/config-plugins');

const xcode = `# Sourced by the build phases of the app and of its packages
export NODE_BINARY="\${PODS_ROOT:-$PROJECT_DIR/Pods}/../../node_modules/.bin/node"
`;

const command = '"$rootDir/../node_modules/.bin/node".toString()';

/** Replaces each call of the Node on the path. */
const callOwn = (gradle) => {
  const { contents } = gradle.modResults;
  const changed = contents
    .replaceAll('["node", "-', `[${command}, "-`)
    .replaceAll('commandLine("node",', `commandLine(${command},`)
    .replace('// nodeExecutableAndArgs = ["node"]', `nodeExecutableAndArgs = [${command}]`);
  if (changed === contents && !contents.includes(command)) {
    throw new Error('The build files look different: see tools/withOwnNode.cjs');
  }
  gradle.modResults.contents = changed;
  return gradle;
};

const writeXcodeEnvironment = (config) => {
  // If this file is missing, `pod install` writes it with the Node on the path, and it overrides `.xcode.env`.
  writeFileSync(`${config.modRequest.platformProjectRoot}/.xcode.env.local`, xcode);
  return config;
};

module.exports = (config) =>
  withDangerousMod(withSettingsGradle(withAppBuildGradle(config, callOwn), callOwn), ['ios', writeXcodeEnvironment]);
