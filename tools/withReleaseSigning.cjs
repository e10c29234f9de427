// Signs releases with a key from outside the repository. Without the key, only developers can install the build.
const { withAppBuildGradle } = require('expo/config-plugins');

const signing = `
        release {
            storeFile file(System.getenv('APP_SIGNING_KEY') ?: 'debug.keystore')
            storePassword System.getenv('APP_SIGNING_PASSWORD') ?: 'android'
            keyAlias System.getenv('APP_SIGNING_ALIAS') ?: 'androiddebugkey'
            keyPassword System.getenv('APP_SIGNING_PASSWORD') ?: 'android'
        }
`;

module.exports = (config) =>
  withAppBuildGradle(config, (gradle) => {
    const { contents } = gradle.modResults;
    if (contents.includes('APP_SIGNING_KEY')) return gradle;
    const [before, after] = contents.split(/(?<=signingConfigs \{)/);
    const release = /(release \{[^}]*?signingConfig signingConfigs\.)debug/;
    if (!after || !release.test(after))
      throw new Error('The build file looks different: see tools/withReleaseSigning.cjs');
    gradle.modResults.contents = before + signing + after.replace(release, '$1release');
    return gradle;
  });
