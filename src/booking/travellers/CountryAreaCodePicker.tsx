/*
 * Lets the user choose a country or region with its telephone code. `useLoading` fetches the
 * entries; until they are there, `Waiting` takes the place of the list and offers to try again. A
 * press hands the entry to `confirm` through `page.answer`.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { HostScreen } from '@/components/HostScreen';
import { CountryRow } from '@/components/list/CountryRow';
import { EntryList } from '@/components/list/EntryList';
import { useLoading } from '@/components/load/Loading';
import { Waiting } from '@/components/load/Waiting';
import { BaseComponent } from '@/i18n/BaseComponent';
import { usePage } from '@/navigation';
import { analytics } from '@/net/Analytics';
import { loadAreaCodes, type AreaCodeItem } from './areaCodes';

const locale = BaseComponent.getLocale();

interface Props {
  /**
   * Gets the entry as loaded: the trimmed name and the code without "+" are only for show.
   */
  confirm?: (item: AreaCodeItem) => void;
}

/** Answers where a telephone is registered. */
export const CountryAreaCodePicker = observer(({ confirm }: Props) => {
  const page = usePage()!;
  const { result: entries, failure, reload } = useLoading(loadAreaCodes);
  // The empty dependency list reports the visit when the screen mounts, not on each render.
  useEffect(() => {
    analytics({ AccessURL: '选择国家或地区', PageTypeCode: 'I', PageFunctionCode: 'CX' });
  }, []);

  return (
    <HostScreen title={locale.booking_areaCode} navigator={page.navigator}>
      {entries ? (
        <EntryList
          hasIndex
          entries={entries}
          keyOf={({ Name, AreaCode }) => `${Name} ${AreaCode}`}
          renderRow={(item) => (
            <CountryRow
              name={item.Name.trim()}
              note={item.AreaCode.replaceAll('+', '')}
              onPress={() => page.answer(() => confirm?.(item))}
            />
          )}
        />
      ) : (
        <Waiting failure={failure && locale.loadingFail} onRetry={() => void reload()} />
      )}
    </HostScreen>
  );
});
