import { observer } from 'mobx-react-lite';
import { LinkRow } from '@/components/form/formRows';
import { useLoading } from '@/components/load/Loading';
import { locale } from '@/i18n/locale';
import { useOpen, usePage } from '@/navigation';
import { loadNationalities, nationalityName } from '@/net/services/NationalityInfo';

interface Props {
  code?: string | null;
  last?: boolean;
  onChange: (code: string) => void;
}

/** Whose citizen he is; a passport says so. */
export const NationalityRow = observer(({ code, last, onChange }: Props) => {
  const open = useOpen(usePage()!.navigator);
  const { result, reload } = useLoading(loadNationalities);
  const nationality = result?.find(({ Code }) => Code === code);
  const choose = (chosen: string) => {
    onChange(chosen);
    // Whoever could choose has had the list come by now.
    if (!result) void reload();
  };
  return (
    <LinkRow
      last={last}
      // Its code has to do where the list does not have it, or has not come.
      text={nationality ? nationalityName(nationality) : code}
      placeholder={locale.booking_please_select}
      validator={() => !!code}
      errorInfo={locale.booking_please_select + locale.booking_nationality}
      onClick={() => open('NationalityPicker', { callback: ({ Code }) => choose(Code) })}
    >
      {locale.booking_nationality}
    </LinkRow>
  );
});
