import { travelProducts } from '../data/travelProducts';
import { landscape } from '../gateways/landscape';
import type { Request } from '../gateways/serve';

/** The picture of a travel product, with its name. An ending such as "!/fw/500" asks for a size. */
export function productPicture(request: Request) {
  const id = Number(/^\/products\/(\d+)(!.*)?$/.exec(request.req.path)?.[1]);
  const product = travelProducts.find(({ ID }) => ID === id);
  return product ? landscape(request, id, { label: product.Name }) : request.notFound();
}
