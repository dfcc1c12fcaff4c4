import { mkdir, writeFile } from 'node:fs/promises';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withDangerousMod,
} from 'expo/config-plugins';

// Android backs up nothing at all once there are more than 25 MB, so the store's former file, which
// doubles it, stays behind. Sessions and keys go nowhere: they are worth nothing on another phone.
const DIARY = `
    <include domain="file" path="persistStore/" />
    <exclude domain="file" path="persistStore/persist-trivelon.former" />`;

/** Photos are too large for the cloud; a new phone gets them from the old one. */
const photos = (flags = '') =>
  ['meal', 'weight']
    .map(
      folder => `
    <include domain="file" path="${folder}/"${flags} />`,
    )
    .join('');

const FILES = {
  'xml/backup_rules': `<full-backup-content>${DIARY}
</full-backup-content>`,
  // Older Androids would send the photos into the cloud too.
  'xml-v28/backup_rules': `<full-backup-content>${DIARY}${photos(' requireFlags="deviceToDeviceTransfer"')}
</full-backup-content>`,
  'xml/data_extraction_rules': `<data-extraction-rules>
  <cloud-backup>${DIARY}
  </cloud-backup>
  <device-transfer>${DIARY}${photos()}
  </device-transfer>
</data-extraction-rules>`,
};

/** Lets a new Android phone begin with the diary of the old one. */
const withBackupRules: ConfigPlugin = config => {
  const withRules = withAndroidManifest(config, manifest => {
    Object.assign(AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults).$, {
      'android:fullBackupContent': '@xml/backup_rules',
      'android:dataExtractionRules': '@xml/data_extraction_rules',
    });
    return manifest;
  });

  return withDangerousMod(withRules, [
    'android',
    async project => {
      const resources = `${project.modRequest.platformProjectRoot}/app/src/main/res`;
      for (const [name, rules] of Object.entries(FILES)) {
        const file = `${resources}/${name}.xml`;
        await mkdir(file.slice(0, file.lastIndexOf('/')), { recursive: true });
        await writeFile(file, `<?xml version="1.0" encoding="utf-8"?>\n${rules}\n`);
      }
      return project;
    },
  ]);
};

export default withBackupRules;
