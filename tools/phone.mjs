// Builds the app for a phone, and runs it there with the local service: node tools/phone.mjs ios
import { spawn } from 'node:child_process';

const [platform, ...options] = process.argv.slice(2);
const run = (command, ...rest) => spawn(command, rest, { stdio: 'inherit' });
const service = run('node', 'service/main.ts');
const build = run('expo', `run:${platform}`, ...options);
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => build.kill(signal));
build.on('exit', (code) => {
  service.kill();
  process.exit(code ?? 1);
});
