import { mkdir, writeFile } from 'node:fs/promises';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withDangerousMod,
} from 'expo/config-plugins';

// Sessions and keys aren't included, since they are useless on another device.
const DIARY = `
    <include domain="file" path="persistStore/" />`;

/** Photos are too large for cloud backups. They are only transferred directly to a new device. */
const includePhotos = (flags = '') =>
  ['meal', 'weight']
    .map(
      folder => `
    <include domain="file" path="${folder}/"${flags} />`,
    )
    .join('');

const FILES = {
  'xml/backup_rules': `<full-backup-content>${DIARY}
</full-backup-content>`,
  // Older Android versions lack `requireFlags` and would include photos in the cloud backup.
  'xml-v28/backup_rules': `<full-backup-content>${DIARY}${includePhotos(' requireFlags="deviceToDeviceTransfer"')}
</full-backup-content>`,
  'xml/data_extraction_rules': `<data-extraction-rules>
  <cloud-backup>${DIARY}
  </cloud-backup>
  <device-transfer>${DIARY}${includePhotos()}
  </device-transfer>
</data-extraction-rules>`,
};

/** Includes the diary in Android's backups and device transfers. */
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
