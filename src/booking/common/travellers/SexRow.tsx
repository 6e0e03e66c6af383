/*
 * Shows the sex held in a form and lets it be changed in a sheet. Only whether the sheet is open
 * is state of the row; the choice goes out through `onEdit` and comes back with `form`.
 */
import { useState } from 'react';
import { Radio } from '@/components/choice';
import { LinkRow } from '@/components/form/formRows';
import { Sheet } from '@/components/sheet/Sheet';
import { SheetHeader } from '@/components/sheet/SheetHeader';
import { COLORS, SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import type { CertificateRowProps } from './certificateRows';

/**
 * Compares with 0 and 1 strictly, as 0 is a real answer. Null, undefined or another number has no
 * name: the row then shows its placeholder, and its validator returns false.
 */
const nameOf = (sex?: number | null) =>
  sex === 0 ? locale.woman : sex === 1 ? locale.man : undefined;

/** Shows somebody's sex; a tap asks for another one. */
export function SexRow({ form, onEdit }: CertificateRowProps) {
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  const choice = (Sex: 0 | 1) => (
    <Radio.RadioItem
      checked={form.Sex === Sex}
      radioStyle={{ color: COLORS.primary }}
      onChange={() => {
        // Hands over this field alone, so whoever owns the form has to merge it with the rest.
        onEdit({ Sex });
        close();
      }}
    >
      {nameOf(Sex)}
    </Radio.RadioItem>
  );
  return (
    <>
      <LinkRow
        text={nameOf(form.Sex)}
        placeholder={locale.passengers_selectHint}
        validator={() => !!nameOf(form.Sex)}
        errorInfo={locale.booking_please_select + locale.sex}
        onClick={() => setAsking(true)}
      >
        {locale.sex}
      </LinkRow>
      <Sheet
        visible={isAsking}
        title={locale.sex}
        onClose={close}
        panelStyle={{ paddingBottom: SPACE.m }}
      >
        <SheetHeader title={locale.sex} closeText={locale.cancel} onClose={close} />
        {choice(1)}
        {choice(0)}
      </Sheet>
    </>
  );
}
