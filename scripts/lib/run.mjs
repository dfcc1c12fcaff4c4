import { spawn } from 'node:child_process';
import { ROOT } from './install.mjs';

export function exitOnFailure({ code, output }) {
  if (code === 0) return;
  console.error(output);
  process.exit(code);
}

/** Runs a program of the system or of `node_modules`. Resolves to its exit code and output. */
export function run(command, args, { env = {}, inheritOutput = false } = {}) {
  return new Promise(resolve => {
    const child = spawn(command, args, {
      cwd: ROOT,
      env: { ...process.env, PATH: `${ROOT}node_modules/.bin:${process.env.PATH}`, ...env },
      stdio: ['ignore', inheritOutput ? 'inherit' : 'pipe', inheritOutput ? 'inherit' : 'pipe'],
      shell: process.platform === 'win32',
    });
    let output = '';
    child.stdout?.on('data', part => (output += part));
    child.stderr?.on('data', part => (output += part));
    child.on('error', error => resolve({ code: 1, output: `${output}${error.message}\n` }));
    child.on('close', code => resolve({ code: code ?? 1, output }));
  });
}
