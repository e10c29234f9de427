// Keeps screenshots of the app out of Android's list of recent apps, and rejects touches through overlays of other
// apps.
const { withMainActivity } = require('expo/config-plugins');

const marker = '// Keeps balances out of the list of recent apps';

// Android 13 and later have a setting for it. Earlier versions need a secure window while the app is in the background.
const code = `
  ${marker}
  override fun onResume() {
    super.onResume()
    // Newer versions reject such touches by default.
    if (android.os.Build.VERSION.SDK_INT < 31) window.decorView.filterTouchesWhenObscured = true
    if (android.os.Build.VERSION.SDK_INT >= 33) setRecentsScreenshotEnabled(false)
    else window.clearFlags(android.view.WindowManager.LayoutParams.FLAG_SECURE)
  }

  override fun onPause() {
    if (android.os.Build.VERSION.SDK_INT < 33) {
      window.addFlags(android.view.WindowManager.LayoutParams.FLAG_SECURE)
    }
    super.onPause()
  }
`;

module.exports = (config) =>
  withMainActivity(config, (activity) => {
    const { contents } = activity.modResults;
    if (contents.includes(marker)) return activity;
    const opening = /class MainActivity : ReactActivity\(\) \{\n/;
    if (!opening.test(contents)) throw new Error('The main activity looks different: see tools/withGuardedWindow.cjs');
    activity.modResults.contents = contents.replace(opening, (line) => line + code);
    return activity;
  });
