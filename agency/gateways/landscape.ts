import { html } from 'hono/html';
import type { Request } from './serve';

interface View {
  /** What stands in the picture, and how far down. */
  label?: string;
  labelAt?: number;
  /** The part of the drawing that shows: all of it is 400 high. */
  top?: number;
  height?: number;
}

/** A sky, a sea, and hills in the colours of a number. */
export function landscape(
  request: Request,
  number: number,
  { label = '', labelAt = 372, top = 0, height = 400 }: View = {},
) {
  const hue = (number * 47) % 360;
  const picture = html`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 ${top} 570 ${height}">
    <rect width="570" height="400" fill="hsl(${hue} 70% 78%)" />
    <circle cx="430" cy="120" r="52" fill="#fff" opacity=".85" />
    <path d="M0 270q140-70 285-20t285-30v180H0z" fill="hsl(${hue} 48% 52%)" />
    <path d="M0 320q160-40 300 0t270-10v90H0z" fill="hsl(${hue} 52% 40%)" />
    <text
      x="30"
      y="${labelAt}"
      font-size="30"
      fill="#fff"
      font-family="'Noto Sans CJK SC', sans-serif"
    >
      ${label}
    </text>
  </svg>`;
  return request.html(picture, 200, { 'Content-Type': 'image/svg+xml; charset=utf-8' });
}
