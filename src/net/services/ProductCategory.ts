/** What certificates, passengers and orders are asked for by product take these. */
export const ProductCategory = {
  Domestic_Ticket: 8,
  International_Ticket: 9,
  Train: 94,
  SourceTypeID: '328',
} as const;
