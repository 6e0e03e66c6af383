/*
 * Reads the style sheet and the scripts into memory at load and serves them from there, so an edit
 * shows after a restart.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Hono } from 'hono';

const types = {
  'style.css': 'text/css; charset=utf-8',
  'bridge.js': 'text/javascript; charset=utf-8',
  'page.js': 'text/javascript; charset=utf-8',
};

export const assets = new Hono();

for (const [name, type] of Object.entries(types)) {
  const file = readFileSync(join(__dirname, 'assets', name), 'utf8');
  assets.get(`/assets/${name}`, (request) => request.body(file, 200, { 'Content-Type': type }));
}
