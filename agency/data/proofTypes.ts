/**
 * Lists the types of certificates and picks those that a product can be booked on. The product
 * numbers are the categories that typesForProduct compares with; they stay inside, since
 * proofTypes leaves them out and carries an Invalid mark instead.
 */
const TICKET = 8;
const INTERNATIONAL_TICKET = 9;
const TRAIN = 94;

/** The types of certificates, with the products that can be booked on them. */
const types = [
  { TypeCode: 'ID', Name: '身份证', NameEn: 'Chinese ID Card', products: [TICKET, TRAIN] },
  {
    TypeCode: 'PP',
    Name: '护照',
    NameEn: 'Passport',
    products: [TICKET, INTERNATIONAL_TICKET, TRAIN],
  },
  { TypeCode: '10', Name: '军人证', NameEn: 'Military ID', products: [TICKET] },
  {
    TypeCode: '11',
    Name: '回乡证',
    NameEn: 'Home Return Permit',
    products: [TICKET, INTERNATIONAL_TICKET, TRAIN],
  },
  {
    TypeCode: '12',
    Name: '台胞证',
    NameEn: 'Taiwan Compatriot Permit',
    products: [TICKET, INTERNATIONAL_TICKET, TRAIN],
  },
  {
    TypeCode: '13',
    Name: '港澳通行证',
    NameEn: 'HK & Macau Pass',
    products: [INTERNATIONAL_TICKET],
  },
  { TypeCode: 'NI', Name: '其他', NameEn: 'Other', products: [TICKET] },
];
/**
 * Has no products and isn't in types, so typesForProduct leaves it out for any category.
 */
const former = { TypeCode: 'HK', Name: '户口簿', NameEn: 'Household Register', Invalid: 1 };

export const proofTypes = [
  ...types.map(({ products: _products, ...type }) => ({ ...type, Invalid: 0 })),
  former,
];

/**
 * Category 94 gives ID, PP, 11 and 12; a category that no type names gives an empty list.
 */
export const typesForProduct = (category: number) =>
  proofTypes.filter(({ TypeCode }) =>
    types.some((type) => type.TypeCode === TypeCode && type.products.includes(category)),
  );
