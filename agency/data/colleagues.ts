/*
 * Builds the agency's staff from two text tables, one of companies and departments and one of
 * teams. The list of titles in a team's row decides how many people it has. `colleagues` flattens
 * the rows into pairs of team and title, and the running index over all teams feeds `colleague`,
 * which derives codes, dates and scores from it. A title inserted in the middle therefore
 * renumbers everybody after it.
 */
import { day } from '../dates';
import { citizen } from './citizens';
import { agency, nobody, type Person } from './people';

/** The agency's own companies and departments: code, the code above, name. */
const table = `
C1001 - 示范旅行社有限公司
C1002 - 示范旅行社上海分公司
D2001 C1001 商旅服务部
D2002 C1001 度假产品部
D2003 C1001 客户服务部
D2004 C1001 财务部
D2005 C1001 信息技术部
D2101 C1002 上海商旅部
D2102 C1002 上海门市部
D2103 C1002 签证中心（筹备中）`
  .trim()
  .split('\n');

/**
 * Columns are split at single spaces, so a name must not contain one.
 */
export const units = table.map((row) => {
  const [Code = '', ParentCode = '', Name = ''] = row.split(' ');
  // The dash marks a company at the top, whose ParentCode becomes empty.
  return { Code, ParentCode: ParentCode.replace('-', ''), Name };
});
/**
 * The code must be in the table: an unknown one throws here.
 */
const nameOf = (code: string) => units.find(({ Code }) => Code === code)!.Name;

/** Teams with the titles of their people, who are as many. */
const teams = `
D2001 T3001 商旅一组 主管,旅行顾问,旅行顾问,旅行顾问,实习顾问
D2001 T3003 商旅二组 主管,旅行顾问,旅行顾问,旅行顾问
D2002 T3002 海岛组 主管,旅行顾问,旅行顾问,产品经理
D2002 T3004 长线组 主管,旅行顾问,旅行顾问,签证专员
D2003 T3005 夜班客服 主管,客服专员,客服专员,客服专员
D2003 T3006 日班客服 客服专员,客服专员,客服专员
D2004 T3007 结算组 会计,会计,出纳
D2005 T3008 平台组 工程师,工程师,工程师
D2101 T3101 上海一组 主管,旅行顾问,旅行顾问,旅行顾问
D2102 T3102 静安门市 店长,旅行顾问,旅行顾问`
  .trim()
  .split('\n');

/** He has not uploaded a picture yet. */
const WITHOUT_FACE = '200006';

function colleague(team: string, Title: string, index: number): Person {
  const [DepartmentCode = '', TeamCode = '', TeamName = ''] = team.split(' ');
  // Departments stand directly under a company here. One placed below another department would get
  // that department's code as its CompanyCode.
  const CompanyCode = units.find(({ Code }) => Code === DepartmentCode)!.ParentCode;
  // The 37 titles take citizens 300 to 336, whose telephone numbers stay apart from those of
  // `earlierCustomers`, which start at 400.
  const someone = citizen(index + 300);
  // Codes start at 200003. Index 3, the fourth title of the first team, gives 6 and so 200006, the
  // one in WITHOUT_FACE.
  const number = index + 3;
  const UserCode = String(200000 + number);
  return {
    ...nobody,
    ...agency,
    UserCode,
    PersonCode: String(300000 + number),
    PersonName: someone.name,
    UserName: `guwen${number}`,
    Phone: someone.phone,
    Email: someone.email,
    Sex: someone.sex,
    Birthday: someone.birthday,
    FirstNameCN: someone.name.slice(1),
    LastNameCN: someone.name.slice(0, 1),
    FirstNameEN: someone.givenEn,
    LastNameEN: someone.surnameEn,
    PetName: '',
    CompanyCode,
    CompanyName: nameOf(CompanyCode),
    CompanyNr: CompanyCode.slice(1),
    DepartmentCode,
    DepartmentName: nameOf(DepartmentCode),
    DepartmentNr: DepartmentCode.slice(1),
    TeamCode,
    TeamName,
    StaffCode: `S${String(number).padStart(4, '0')}`,
    StaffWorkPhone: `020-8888${String(number).padStart(4, '0')}`,
    Title,
    IMNr: String(1000 + number),
    ShareCode: `GW${String(number).padStart(4, '0')}`,
    UserLogo: UserCode === WITHOUT_FACE ? '' : `/staff/${UserCode}.png`,
    UserRegDate: day(-300 - index * 20),
    UserCommentScore: { AVGScore: (42 + (index % 7)) / 10 },
    UserServiceCount: { CustomerServiceCount: 40 + index * 17, FormulaCount: 3 + index },
  };
}

/** Everybody who works for the agency besides the two advisers that people sign in as. */
export const colleagues = (): Person[] =>
  teams
    .flatMap((team) =>
      team
        .split(' ')[3]!
        .split(',')
        .map((title) => [team, title] as const),
    )
    .map(([team, title], index) => colleague(team, title, index));
