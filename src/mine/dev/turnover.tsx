/*
 * Builds examples of ColleagueCard from one sample colleague: the variants spread it and change
 * only what they are to show, and each key becomes a title.
 */
import type { Example } from '@/components/dev/Examples';
import { ColleagueCard } from '../turnover/ColleagueCard';
import type { Colleague } from '../turnover/loadTeam';

const colleague: Colleague = {
  Lev: 1,
  UserCode: '200007',
  StaffName: '黄文博',
  TotalAmount: 38400,
  NetGrossProfitAmountTotal: 3072.5,
  facePath: '/staff/200007.png',
  isSelf: false,
};

const colleagues: Record<string, Colleague> = {
  下属: colleague,
  '同级，不显示数字': { ...colleague, Lev: 0 },
  本人: { ...colleague, Lev: 0, isSelf: true },
  '没有头像，名字和数字很长': {
    ...colleague,
    facePath: undefined,
    StaffName: 'Alexandria Featherstone',
    TotalAmount: 12345678.9,
    NetGrossProfitAmountTotal: -1234567.89,
  },
};

export const turnoverCards: Example[] = Object.entries(colleagues).map(([title, one]) => ({
  title,
  // The empty handler keeps the card enabled; without any, ColleagueCard disables its Press.
  Example: () => <ColleagueCard colleague={one} onPress={() => undefined} />,
}));
