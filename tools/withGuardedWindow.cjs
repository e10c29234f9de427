// What other apps on an Android phone may see and do: none gets a picture of this one, or lies between it and a finger.
const { withMainActivity } = require('expo/config-plugins');

const marker = '// No picture of balances among the recent apps';

// From Android 13 on there is a switch for it; before, the window is marked as secret while it is left.
const code = `
  ${marker}
  override fun onResume() {
    super.onResume()
    // Newer versions refuse such touches by themselves.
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
