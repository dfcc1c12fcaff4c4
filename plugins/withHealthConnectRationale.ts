import { CodeGenerator, type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

const { mergeContents } = CodeGenerator;

const toKotlin = (text: string) => JSON.stringify(text).replaceAll('$', '\\$');

const createActivityCode = (url: string) => `\
  private fun openPrivacyPolicy(intent: Intent?): Boolean {
    val actions = listOf(
      "androidx.health.ACTION_SHOW_PERMISSIONS_RATIONALE",
      "android.intent.action.VIEW_PERMISSION_USAGE"
    )
    if (intent?.action !in actions) return false
    runCatching { startActivity(Intent(Intent.ACTION_VIEW, Uri.parse(${toKotlin(url)}))) }
    return true
  }

  override fun onNewIntent(intent: Intent) {
    if (!openPrivacyPolicy(intent)) super.onNewIntent(intent)
  }
`;

/** Makes Health Connect's link to the privacy policy open it instead of the app. */
const withHealthConnectRationale: ConfigPlugin<{ url: string }> = (config, { url }) =>
  withMainActivity(config, activity => {
    const additions = [
      {
        tag: 'health-import',
        anchor: /^import android\.os\.Build$/m,
        offset: 0,
        newSrc: 'import android.content.Intent\nimport android.net.Uri',
      },
      {
        tag: 'health-privacy-policy',
        anchor: /^class MainActivity/m,
        offset: 1,
        newSrc: createActivityCode(url),
      },
      {
        tag: 'health-start',
        anchor: /super\.onCreate\(/,
        offset: 1,
        newSrc: '    if (openPrivacyPolicy(intent)) finish()',
      },
    ];
    for (const addition of additions) {
      const src = activity.modResults.contents;
      activity.modResults.contents = mergeContents({ src, comment: '//', ...addition }).contents;
    }
    return activity;
  });

export default withHealthConnectRationale;
