// Keeps Android from mirroring the app on phones set to Arabic or Hebrew, even if a package asks for it. Without the
// override, a package that does would stop the build.
const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

module.exports = (config) =>
  withAndroidManifest(config, (manifest) => {
    const { $ } = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    $['tools:replace'] = 'android:supportsRtl';
    return manifest;
  });
