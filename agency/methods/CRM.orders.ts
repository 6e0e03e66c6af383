import type { DeliveryAddress } from '../data/addresses';
import { findArea } from '../data/areas';
import { anything, flag, optional, text, whole, type Args } from '../fields';
import { newId } from '../ids';
import { rest, service, type Methods } from '../method';
import { refuse } from '../refusal';

/** The app sends whole records, but of the area only these two codes count. */
const addressFields = {
  AccountCode: text,
  Consignee: text,
  Phone: text,
  Mail: optional(text),
  Address: text,
  IsDefault: flag,
  CityCode: text,
  CountyCode: optional(text),
};

function readAddress({ CityCode, CountyCode, Mail = '', ...args }: Args<typeof addressFields>) {
  if (!args.Consignee || !args.Phone || !args.Address) refuse('请填写收件人、手机和详细地址');
  // After a change to a city without districts the code of the old one may still be there.
  const Area = findArea(CityCode, CountyCode) ?? findArea(CityCode) ?? refuse('请选择配送地区');
  return { ...args, Mail, Area };
}

/** An account has one default address at most. */
function keepOneDefault(addresses: DeliveryAddress[], saved: DeliveryAddress) {
  for (const one of addresses) {
    if (saved.IsDefault && one.AccountCode === saved.AccountCode) one.IsDefault = one === saved;
  }
}

/** What orders need to know of a customer besides his name. */
export const orderingMethods: Methods = {
  DeliveryAddressGet: rest({ AccountCode: text }, ({ AccountCode }, { data }) => ({
    DeliveryAddressDetails: data.addresses.filter((one) => one.AccountCode === AccountCode),
  })),

  DeliveryAddressAdd: rest(addressFields, (args, { data }) => {
    const address = { DeliveryAddressCode: String(newId()), ...readAddress(args) };
    data.addresses.push(address);
    keepOneDefault(data.addresses, address);
    return { DeliveryAddressCode: address.DeliveryAddressCode };
  }),

  DeliveryAddressUpdate: rest(
    { ...addressFields, DeliveryAddressCode: text },
    ({ DeliveryAddressCode, ...args }, { data }) => {
      const address = data.addresses.find(
        (one) =>
          one.DeliveryAddressCode === DeliveryAddressCode && one.AccountCode === args.AccountCode,
      );
      if (!address) return refuse('这个地址已不存在');
      Object.assign(address, readAddress(args));
      keepOneDefault(data.addresses, address);
      return { DeliveryAddressCode };
    },
  ),

  UserInvoiceByCondition: rest({ UserCode: text }, ({ UserCode }, { data }) => ({
    InvoiceLists: data.invoices.filter((one) => one.UserCode === UserCode),
  })),

  /** Changes the title with this `ID`, or adds one. */
  UserInvoiceCU: rest(
    {
      ID: optional(whole),
      UserCode: text,
      // The editor's picker knows the types as texts.
      InvoiceTypeID: anything,
      InvoiceTitle: text,
      TaxpayerIDNr: optional(text),
    },
    ({ ID, ...args }, { data }) => {
      const title = {
        ...args,
        InvoiceTypeID: Number(args.InvoiceTypeID) === 1 ? 1 : 2,
        TaxpayerIDNr: args.TaxpayerIDNr || null,
      };
      if (!title.InvoiceTitle) refuse('请输入发票抬头');
      if (title.InvoiceTypeID === 2 && !title.TaxpayerIDNr) refuse('请输入公司税号');
      const known = data.invoices.find((one) => one.ID === ID && one.UserCode === args.UserCode);
      if (ID !== undefined && !known) refuse('这个抬头已不存在');
      if (known) Object.assign(known, title);
      else data.invoices.push({ ID: newId(), ...title });
    },
  ),

  CompanyAuthPaymentByCompCode: service({ CompanyCode: text }, (args, { data }) => ({
    CompanyAuthPayment: data.ledgers.some(
      (one) => one.CompanyCode === args.CompanyCode && one.isAuthorised,
    ),
  })),
};
