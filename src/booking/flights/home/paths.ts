/** Pages of the mobile website. It reads a product from the end of the address: JSON text, as it is. */
export const productPath = (fields: Record<string, string | undefined>) =>
  `travelProduct/detail/${JSON.stringify(fields)}`;

/** It knows plans by their ids without dashes. */
export const planPath = (id: string) => `travelPlan/planDetail/${id.replaceAll('-', '')}`;
