import { html } from 'hono/html';
import type { Request } from '../gateways/serve';
import { travelProducts } from '../data/travelProducts';

/** The picture of a travel product: a sky, a sea, and its name. An ending such as "!/fw/500" asks for a size. */
export function productPicture(request: Request) {
  const id = Number(/^\/products\/(\d+)(!.*)?$/.exec(request.req.path)?.[1]);
  const product = travelProducts.find(({ ID }) => ID === id);
  if (!product) return request.notFound();
  const hue = (id * 47) % 360;
  const picture = html`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 570 400">
    <rect width="570" height="400" fill="hsl(${hue} 70% 78%)" />
    <circle cx="430" cy="120" r="52" fill="#fff" opacity=".85" />
    <path d="M0 270q140-70 285-20t285-30v180H0z" fill="hsl(${hue} 48% 52%)" />
    <path d="M0 320q160-40 300 0t270-10v90H0z" fill="hsl(${hue} 52% 40%)" />
    <text x="30" y="372" font-size="30" fill="#fff" font-family="'Noto Sans CJK SC', sans-serif">
      ${product.Name}
    </text>
  </svg>`;
  return request.html(picture, 200, { 'Content-Type': 'image/svg+xml; charset=utf-8' });
}
