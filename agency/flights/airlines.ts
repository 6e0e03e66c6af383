/** The airlines of the demo flights, as tickets and as people call them. */
const names: Record<string, [name: string, shortName: string]> = {
  CA: ['中国国际航空', '国航'],
  CZ: ['中国南方航空', '南航'],
  HU: ['海南航空', '海航'],
  MU: ['中国东方航空', '东航'],
  ZH: ['深圳航空', '深航'],
};

export const airlineName = (code: string) => names[code]?.[0] ?? code;
export const airlineShortName = (code: string) => names[code]?.[1] ?? code;
