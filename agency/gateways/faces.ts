import { html } from 'hono/html';
import { pictureType } from '../data/uploads';
import type { Request } from './serve';

const colours = ['#159e7d', '#42a6da', '#fa5e5b', '#f0883a', '#7b6fd0', '#3f7f93'];

/** Two letters to know a person by: the given name in Chinese, initials otherwise. */
export const initials = (name: string) =>
  /[\u4e00-\u9fff]/.test(name)
    ? name.slice(-2)
    : name
        .split(/\s+/)
        .map((word) => word.charAt(0).toUpperCase())
        .slice(0, 2)
        .join('');

const silhouette = html`<circle cx="60" cy="46" r="21" /><path d="M20 112a40 40 0 0 1 80 0z" />`;

/** The face host: every known path gives a picture with initials, in the size named after the "!". */
export function face(request: Request) {
  const [, path = '', size] = /^\/faces\/+([^!]+)(?:!(60|80|120))?$/.exec(request.req.path) ?? [];
  if (!path) return request.notFound();
  const { people, uploads } = request.get('sandbox').data;
  const picture = uploads.get(`/${path}`);
  if (picture) {
    return request.body(new Uint8Array(picture), 200, { 'Content-Type': pictureType(picture)! });
  }
  const person = people.find(({ UserLogo }) => UserLogo.replace(/^\//, '') === path);
  if (!person && path !== 'face.png') return request.notFound();
  const colour = person ? colours[Number(person.UserCode) % colours.length] : '#c3cad1';
  const letters = html`<text
    x="60"
    y="62"
    font-size="42"
    text-anchor="middle"
    dominant-baseline="middle"
    font-family="'PingFang SC', 'Noto Sans SC', 'Noto Sans CJK SC', sans-serif"
  >
    ${initials(person?.PersonName ?? '')}
  </text>`;
  const drawing = html`<svg
    xmlns="http://www.w3.org/2000/svg"
    viewBox="0 0 120 120"
    width="${size ?? 240}"
    height="${size ?? 240}"
  >
    <rect width="120" height="120" fill="${colour}" />
    <g fill="#fff">${person ? letters : silhouette}</g>
  </svg>`;
  return request.html(drawing, 200, {
    'Content-Type': 'image/svg+xml; charset=utf-8',
    'Cache-Control': 'max-age=300',
  });
}
