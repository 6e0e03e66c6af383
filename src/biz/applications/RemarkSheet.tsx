import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { SubmitBar } from '@/booking/common/show/BottomBar';
import { TextAreaItem } from '@/components/input';
import { Sheet } from '@/components/sheet/Sheet';
import { SheetHeader } from '@/components/sheet/SheetHeader';
import { locale } from '@/i18n/locale';

interface Props {
  /** What is about to be decided; nothing closes the sheet. */
  isPass?: boolean;
  onClose: () => void;
  onDecide: (isPass: boolean, remark: string) => void;
}

/**
 * Lets an approver say why, before he decides. What the box shows is what is sent; it stays there for
 * another try. Give it the key of what is decided.
 */
export const RemarkSheet = observer(({ isPass, onClose, onDecide }: Props) => {
  const [remark, setRemark] = useState('');
  return (
    <Sheet
      visible={isPass !== undefined}
      maskClosable={false}
      title={locale.remark}
      onClose={onClose}
    >
      <SheetHeader title={locale.remark} closeText={locale.cancel} onClose={onClose} />
      <TextAreaItem
        last
        rows={6}
        value={remark}
        placeholder={locale.inputReason}
        aria-label={locale.remark}
        onChange={setRemark}
      />
      <SubmitBar
        text={(isPass ? locale.agreeApproval : locale.refuseApproval).trim()}
        onPress={() => {
          Keyboard.dismiss();
          onClose();
          onDecide(isPass!, remark);
        }}
      />
    </Sheet>
  );
});
