/** The lightest grey that can be read on white. */
export const PLACEHOLDER = '#767676';
