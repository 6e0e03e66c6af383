/*
 * Tests employees, passengers and booked journeys of companies through both gateways, the signed
 * one and the service one. One agency serves all the tests, and what they save stays in it, so
 * their order counts: the paging test expects 46 employees and has to run before another test adds
 * one. Helpers at the top ask the signed gateway and fail at once when a reply is not a success.
 */
import { day } from '../dates';
import { air } from '../flights/demoFlights';
import { testAgency } from '../testing';

const agency = testAgency();

type Row = Record<string, unknown>;

/** Asks the signed gateway for what has to succeed. */
async function ask<Result = Row>(method: string, args: object) {
  const { Code, Msg, Result } = await agency.rest(method, args);
  // Compared as a pair, so that a failure shows the message next to the code.
  expect([Code, Msg]).toEqual([0, '']);
  // The first Result is the value from the reply, the second the type parameter; TypeScript keeps
  // the two names apart.
  return Result as Result;
}

const company = { CompanyCode: 'C5001' };
/**
 * Takes all matches on one page of 100, which is more than the 46 employees. The query is spread
 * last, so a test can override any of the defaults.
 */
const find = async (query: object) => {
  const { EmployeeInfos, RowCount } = await ask<{ EmployeeInfos: Row[]; RowCount: number }>(
    'Biz3.EmployeeByCondition',
    { ...company, PageSize: 100, PageCount: 1, ...query },
  );
  // Holds only while everything fits on the page; a RowCount above 100 would fail here.
  expect(EmployeeInfos).toHaveLength(RowCount);
  return EmployeeInfos;
};

it('pages through the employees without losing or repeating anybody', async () => {
  // Pages count from 1 in this method.
  const pages = await Promise.all(
    [1, 2, 3, 4].map((PageCount) =>
      ask<{ EmployeeInfos: Row[] }>('Biz3.EmployeeByCondition', {
        ...company,
        PageSize: 20,
        PageCount,
      }),
    ),
  );
  // 20 + 20 + 6 makes 46, and a page beyond the end is empty instead of an error.
  expect(pages.map(({ EmployeeInfos }) => EmployeeInfos.length)).toEqual([20, 20, 6, 0]);
  const codes = pages.flatMap(({ EmployeeInfos }) => EmployeeInfos.map((one) => one.PersonCode));
  // A Set drops duplicates, so 46 different codes among 46 rows mean that nobody came twice.
  expect(new Set(codes).size).toBe(46);
});

it('filters employees by everything that the chooser offers', async () => {
  const all = await find({});
  // Codes within a field are alternatives, while both fields have to match.
  const wanted = { DepartmentCode: 'D5101,D5102', PolicyID: '41,42' };
  // Worked out from the unfiltered list, so the comparison below checks the order of the rows,
  // too.
  const expected = all.filter(
    (one) =>
      ['D5101', 'D5102'].includes(one.DepartmentCode as string) &&
      [41, 42].includes(one.PolicyID as number),
  );
  // Without this, a filter that finds nobody could pass against an empty expectation.
  expect(expected.length).toBeGreaterThan(1);
  expect(await find(wanted)).toEqual(expected);
  // A Chinese name is found by the beginning of its Latin spelling.
  expect(await find({ Condition: 'chen liq' })).toMatchObject([{ PersonName: '陈立群' }]);
  expect(await find({ PersonCode: '600002,600001' })).toHaveLength(2);
  expect(await find({ PersonCode: '' })).toEqual([]);
});

it('takes in a new employee, who can then sign in', async () => {
  const ClientMan = {
    ...company,
    OperateID: '500001',
    DepartmentCode: 'D5103',
    Name: '新同事',
    Sex: 'Female',
    PolicyID: 41,
    Annts: [
      { Name: 'Email', Value: 'new@example.com' },
      { Name: 'PHONE', Value: null },
    ],
  };
  const form = { RoleID: 21, ApproveID: 71, ClientMan };
  const { PersonCode } = await ask('Base.InsertClientManInfo', form);
  // The list must have exactly one entry: the telephone that was sent as null is not kept.
  expect(await find({ PersonCode })).toMatchObject([
    {
      DepartmentName: '华南销售组',
      PolicyName: '员工差旅标准',
      Annts: [{ Name: 'Email', Value: 'new@example.com' }],
    },
  ]);
  await ask('Base.UpdateClientManInfo', {
    Account: '500001',
    Person: PersonCode,
    RoleID: 22,
    ClientMan: { OperateID: '500001', Name: '新经理', Sex: 'Female' },
  });
  // The update named no PolicyID, so the one from the insertion, 41, has to survive it.
  expect(await find({ PersonCode })).toMatchObject([{ PersonName: '新经理', PolicyID: 41 }]);

  // The login is made by a call of its own, which ties the telephone and password to the
  // PersonCode; before it the employee is only a record.
  const login = { Phone: '13700000001', PassWord: 'secret12', RePassWord: 'secret12' };
  await ask('CRM.ClientManNoInsert', { ...login, PersonCode, IP: '', OperateID: '500001' });
  const { Account } = await agency.service('CRM.Login.AccountLogin', {
    Account: login.Phone,
    Password: login.PassWord,
    AccountType: 2,
  });
  expect(Account).toMatchObject({ PersonName: '新经理', OrganizaType: 'US4' });
});

it.each([
  ['somebody of another company', { OperateID: '500004' }, '只能管理本公司的员工'],
  ['a department of another company', { DepartmentCode: 'D6101' }, '请选择所属组织'],
  ['no name', { Name: ' ' }, '请输入姓名'],
])('refuses a new employee from or with %s', async (_, wrong, Msg) => {
  // Valid as it stands; each case spoils one field, so the message can only come from that field.
  const right = { ...company, OperateID: '500001', DepartmentCode: 'D5101', Name: '某人' };
  const reply = await agency.rest('Base.InsertClientManInfo', {
    ClientMan: { ...right, ...wrong },
  });
  expect(reply).toMatchObject({ Code: 1, Msg });
});

it('shows passengers alike behind both gateways, as soon as they are saved', async () => {
  const AccountCode = '200002';
  const before = await agency.service('CRM.MobilePassengerGet', {
    AccountCode,
    PageNo: 1,
    PageSize: 2,
  });
  // RowCount tells all three passengers although the page holds two.
  expect(before).toMatchObject({ RowCount: 3, Passengers: [{}, {}] });
  const sent = {
    Name: '王小明',
    Birthday: '1990-01-01',
    Credentials: [{ ProofType: 'PP', Number: 'E1' }],
  };
  const { PassengerCode } = await agency.service('CRM.MobilePassengerAdd', {
    ...sent,
    AccountCode,
  });
  const change = { ...sent, PassengerCode, Name: '王大明' };
  expect(await agency.service('CRM.MobilePassengerUpdate', change)).toEqual({});
  // The same change is refused when it names an account that does not own the passenger.
  const stranger = await agency.rest('CRM.MobilePassengerUpdate', {
    ...change,
    AccountCode: '200001',
  });
  expect(stranger).toMatchObject({ Code: 1 });
  const { Passengers } = await ask<{ Passengers: Row[] }>('CRM.MobilePassengerGet', {
    AccountCode,
  });
  expect(Passengers).toHaveLength(4);
  // The new passenger stands first, and his document has got a number of its own as ProofID.
  expect(Passengers[0]).toMatchObject({
    PersonCode: PassengerCode,
    FullName: '王大明',
    BirthDay: '1990-01-01',
    Credentials: [{ Number: 'E1', ProofID: expect.any(Number) }],
  });
});

it('knows who travelled on a booked flight, and warns of booking it twice', async () => {
  const booker = '500004';
  const traveller = { PassengerName: '高女士', PassengerCode: '610099', CertNr: 'E77' };
  const SaleOrder = {
    BookerID: booker,
    CustomerApproveStatusID: 13,
    Passengers: [{ ...traveller, PassengerTypeCode: 'ADT' }],
    ProductSalesOrders: [{ ...air([[0, 9]], [0]), PaymentMethodID: 1 }],
  };
  const { SOShortNr } = await agency.service('Ormida.Order.SalesOrderAddAutoFlow', { SaleOrder });

  // The range surrounds the day of booking. The flight itself leaves nine days later and lies
  // outside it.
  const latest = {
    BookerID: booker,
    StartDate: day(-1),
    EndDate: day(1),
    PageSize: 3,
    PageCount: 1,
  };
  const { PSOPassengerList } = await agency.service('Ormida.PSOPassengerByBookerID', latest);
  expect(PSOPassengerList).toEqual([{ PersonCode: '610099' }]);

  const ordersOn = async (days: number) => {
    const Segments = [
      {
        DepartureDate: `${day(days)} 20:00:00`,
        ArrivalDate: `${day(days)} 23:00:00`,
        DepartureCity: 'CAN',
        ArrivalCity: 'BJS',
      },
    ];
    // The traveller is recognised without a PassengerCode, by name and document number.
    const Passengers = [{ Name: '高女士', CertNr: 'E77', Segments }];
    return (await agency.service('Ormida.CheckPassengerJournal', { Passengers })).PassengerOrders;
  };
  expect(await ordersOn(9)).toMatchObject([{ SOShortNr }]);
  // One day later on the same route there is nothing to warn of.
  expect(await ordersOn(10)).toEqual([]);
});
