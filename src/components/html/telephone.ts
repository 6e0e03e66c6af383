/** Mobile numbers, numbers with an area code, and service numbers, as people write them. */
export const TELEPHONE =
  /(?<![\w.+-])(?:(?:\+86[ -]?)?1[3-9]\d(?:[ -]?\d{4}){2}|0\d{2,3}-\d{7,8}|400-?\d{3}-?\d{4})(?![\w-])/;
