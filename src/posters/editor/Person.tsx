/*
 * Turns the store's staff, chosen code and template into the props of `PersonBlock`, and lets a
 * press on the code open the sheet of sources. The caption depends on `kind` and on how the code
 * can be read; `codeType` is `ordinary` even before a code is chosen, hence the separate check for
 * `none`.
 */
import { observer } from 'mobx-react-lite';
import type { StyleProp, ViewStyle } from 'react-native';
import { UtilFunc } from '@/net/UtilFunc';
import { CodeType } from '../code/PosterCode';
import { PersonBlock } from '../person/PersonBlock';
import { useEditor } from './EditorContext';
import { personLooks } from './personLooks';

/** Under the code: how it can be read. */
const captions: Record<'standard' | 'band' | 'header', Record<CodeType | 'none', string>> = {
  standard: {
    none: '',
    [CodeType.ordinary]: '扫码看原文',
    [CodeType.Douyin]: '打开抖音识别\n关注更多动态',
  },
  band: {
    none: '扫码看特价行程',
    [CodeType.ordinary]: '扫码看特价行程',
    [CodeType.Douyin]: '扫码看特价行程',
  },
  header: {
    none: '',
    [CodeType.ordinary]: '',
    [CodeType.Douyin]: '打开抖音识别,关注更多动态',
  },
};

interface PersonProps {
  kind?: keyof typeof captions;
  style?: StyleProp<ViewStyle>;
}

/** Whose poster it is, with his code. */
export const Person = observer(({ kind = 'standard', style }: PersonProps) => {
  const { staff, code, template } = useEditor().store;
  // `hasLargeCode` overrules `kind` for the look only. A standard person with a large Douyin code
  // gets the look `largeCode` but keeps the standard caption of two lines.
  const { slogans, hasLargeCode } = template;
  const { UserLogo, StaffName: name, WorkPhone: phone } = staff;
  return (
    <PersonBlock
      look={personLooks[hasLargeCode ? 'largeCode' : kind]}
      person={{ face: UtilFunc.getFaceUrlPath(UserLogo), name, phone }}
      code={code.selectQRCode}
      codeCaption={captions[kind][code.selectQRCode ? code.codeType : 'none']}
      onCode={code.openSheet}
      slogans={slogans && [slogans.personalLabel1, slogans.personalLabel2]}
      style={style}
    />
  );
});
