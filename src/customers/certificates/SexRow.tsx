/*
 * A list row that shows the sex and opens a sheet with two radio items to change it. Only whether
 * the sheet is open is kept here; the sex belongs to the caller, so the row shows a new choice
 * once `onChange` has led to a new `sex` prop.
 */
import { useState } from 'react';
import { Radio } from '@/components/choice';
import { List } from '@/components/list';
import { Sheet } from '@/components/sheet/Sheet';
import { SheetHeader } from '@/components/sheet/SheetHeader';
import { COLORS, SPACE } from '@/components/theme';

const TITLE = '性别';

interface Props {
  /** 0 female, 1 male. */
  sex: 0 | 1;
  labelNumber: number;
  onChange: (sex: 0 | 1) => void;
}

/** Shows somebody's sex; a tap asks for another one. */
export function SexRow({ sex, labelNumber, onChange }: Props) {
  const [isAsking, setAsking] = useState(false);
  // Used for leaving the sheet without a choice as well: nothing is reported then, and the sex
  // stays.
  const close = () => setAsking(false);
  const choice = (value: 0 | 1, text: string) => (
    <Radio.RadioItem
      checked={sex === value}
      radioStyle={{ color: COLORS.primary }}
      onChange={() => {
        // The choice takes effect at once; there is no further button to confirm it.
        onChange(value);
        close();
      }}
    >
      {text}
    </Radio.RadioItem>
  );
  return (
    <>
      <List.Item
        labelNumber={labelNumber}
        extra={sex ? '男' : '女'}
        extraTextStyle={{ color: COLORS.textBase }}
        arrow="horizontal"
        onClick={() => setAsking(true)}
      >
        {TITLE}
      </List.Item>
      <Sheet
        visible={isAsking}
        title={TITLE}
        onClose={close}
        panelStyle={{ paddingBottom: SPACE.m }}
      >
        <SheetHeader title={TITLE} closeText="取消" onClose={close} />
        {choice(1, '男')}
        {choice(0, '女')}
      </Sheet>
    </>
  );
}
