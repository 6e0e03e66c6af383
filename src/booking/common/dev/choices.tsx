/*
 * Shows selectable rows in several modes, along with the note on refund costs. One component holds
 * the chosen names in its own state and hands each row its checked mark and press handler, so a
 * press goes through the toggle and redraws the list. Every gallery entry mounts its own copy, so
 * choices in one don't reach another.
 */
import { useState } from 'react';
import type { Example } from '@/components/dev/Examples';
import { TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import { ChoiceRow } from '../show/ChoiceRow';
import { RefundNote } from '../show/RefundNote';

const nothing = () => undefined;

const people: Record<string, string> = {
  陈立群: '身份证：440106199004120018',
  'ALEXANDRA CONSTANTINOPOULOU MONTGOMERY': '护照：E82310475，有效期至 2031-06-30，签发地 圣文森特',
  周以宁: '英文姓或名不能为空，请补充',
};

interface Props {
  canEdit?: boolean;
  isOneOfMany?: boolean;
  isTicket?: boolean;
}

const Choices = ({ canEdit, isOneOfMany, isTicket }: Props) => {
  const names = Object.keys(people);
  const [chosen, setChosen] = useState(names.slice(0, 1));
  // The length after filtering tells whether the name was chosen: with [A] chosen, pressing A
  // gives [] and pressing B gives [A, B]. In single mode the list is replaced, so pressing the
  // chosen row keeps it chosen.
  const toggle = (name: string) => {
    const others = chosen.filter((one) => one !== name);
    if (isOneOfMany) setChosen([name]);
    else setChosen(others.length < chosen.length ? others : [...chosen, name]);
  };
  return names.map((name, place) => (
    <ChoiceRow
      key={name}
      checked={chosen.includes(name)}
      isFirst={place === 0}
      isLast={place === names.length - 1}
      isOneOfMany={isOneOfMany}
      isTicket={isTicket}
      onPress={() => toggle(name)}
      onEdit={canEdit ? nothing : undefined}
    >
      <Text style={TEXT.heading}>{name}</Text>
      <Text style={TEXT.note}>{people[name]}</Text>
    </ChoiceRow>
  ));
};

export const choices: Example[] = [
  { title: '勾选几个，可以编辑', Example: () => <Choices canEdit /> },
  { title: '只选一个', Example: () => <Choices isOneOfMany /> },
  {
    title: '要退的票；费用',
    // The sum and its calculation are passed separately and must be kept in step by hand: 27.65 x
    // 2 = 55.3.
    Example: () => (
      <>
        <Choices isTicket />
        <RefundNote
          sum={55.3}
          calculation="(27.65x2)"
          text="退票成功后将扣除退票费并将剩余票数原路返回"
        />
      </>
    ),
  },
  {
    title: '不知道费用',
    Example: () => <RefundNote text="改签手续费暂时没提供，需改签后由营业员处理！" />,
  },
];
