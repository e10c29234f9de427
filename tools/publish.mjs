// Creates an over-the-air update from the phones' bundles: node tools/publish.mjs dist/phones dist/updates
// Upload the result to the web server behind `updates.url`. For each request it must serve the folder of the phone's
// runtime version and platform: manifest.json as the body, and the entries of headers.json as headers.
import { execFileSync } from 'node:child_process';
import { createHash, createPrivateKey, randomUUID, sign } from 'node:crypto';
import { copyFileSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';

const [bundles, target] = process.argv.slice(2);
const { UPDATE_SIGNING_KEY } = process.env;
const output = execFileSync('expo', ['config', '--type', 'public', '--json'], { encoding: 'utf8' });
const app = JSON.parse(output.slice(output.indexOf('{')));
const { updates } = app.extra.settings;
if (!updates || !UPDATE_SIGNING_KEY) {
  console.error('An update needs `updates` in APP_SETTINGS, and UPDATE_SIGNING_KEY: see docs/settings.md');
  process.exit(1);
}

const { keyid, alg } = updates.codeSigningMetadata;
const key = createPrivateKey(readFileSync(UPDATE_SIGNING_KEY));
const hash = (bytes, algorithm, encoding) => createHash(algorithm).update(bytes).digest(encoding);
const { fileMetadata } = JSON.parse(readFileSync(`${bundles}/metadata.json`, 'utf8'));

for (const [platform, { bundle, assets }] of Object.entries(fileMetadata)) {
  const place = `${app.version}/${platform}`;
  const folder = `${target}/${place}`;
  mkdirSync(folder, { recursive: true });

  const publish = (path, contentType, fileExtension) => {
    const bytes = readFileSync(`${bundles}/${path}`);
    const name = hash(bytes, 'md5', 'hex');
    copyFileSync(`${bundles}/${path}`, `${folder}/${name}`);
    const url = new URL(`${place}/${name}`, `${updates.url.replace(/\/$/, '')}/`);
    return { hash: hash(bytes, 'sha256', 'base64url'), key: name, contentType, fileExtension, url };
  };

  const manifest = JSON.stringify({
    id: randomUUID(),
    createdAt: new Date().toISOString(),
    runtimeVersion: app.version,
    launchAsset: publish(bundle, 'application/javascript', '.bundle'),
    assets: assets.map(({ path, ext }) => publish(path, 'application/octet-stream', `.${ext}`)),
    metadata: {},
    // Place from which the app reads its settings.
    extra: { expoClient: app },
  });
  const signature = sign('sha256', Buffer.from(manifest), key).toString('base64');
  writeFileSync(`${folder}/manifest.json`, manifest);
  writeFileSync(
    `${folder}/headers.json`,
    JSON.stringify({
      'content-type': 'application/expo+json',
      'expo-protocol-version': '1',
      'expo-sfv-version': '0',
      'cache-control': 'private, max-age=0',
      'expo-signature': `sig="${signature}", keyid="${keyid}", alg="${alg}"`,
    }),
  );
  console.log(`${folder} holds the update for ${platform}`);
}
