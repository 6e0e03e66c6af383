/*
 * Shows the loaded nationalities, narrowed by what is typed, and hands the tapped one to the
 * caller. The rows are worked out on each render from two pieces of state, the loaded result and
 * the key words, so typing needs no new request here. A tap goes through `page.answer`, which is
 * given the callback to run.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { HostScreen } from '@/components/HostScreen';
import { SearchField } from '@/components/input/SearchField';
import { CountryRow } from '@/components/list/CountryRow';
import { EntryList } from '@/components/list/EntryList';
import { useLoading } from '@/components/load/Loading';
import { Waiting } from '@/components/load/Waiting';
import { StateView } from '@/components/StateView';
import { SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import {
  loadNationalities,
  nationalityName,
  type NationalityItem,
} from '@/net/services/NationalityInfo';
import { findNationalities } from './nationalities';

interface Props {
  /**
   * May be left out: a tap is then still answered, with nobody told.
   */
  callback?: (nationality: NationalityItem) => void;
}

/** Answers whose citizen somebody is. */
export const NationalityPicker = observer(({ callback }: Props) => {
  const page = usePage()!;
  const { result, failure, reload } = useLoading(loadNationalities);
  const [keyWords, setKeyWords] = useState('');
  // Before the result is there, the search runs over an empty list. The render below therefore
  // asks for `result` too before it says "not found", or a slow load would look like a search
  // without hits.
  const items = findNationalities(result ?? [], keyWords);

  return (
    <HostScreen title={locale.hotels_chooseNationality} navigator={page.navigator}>
      <SearchField
        placeholder={locale.hotels_inputKeywords}
        onType={setKeyWords}
        style={styles.search}
      />
      {!result && <Waiting failure={failure} onRetry={() => void reload()} />}
      {result && !items.length && <StateView state="notFound" />}
      {!!items.length && (
        <EntryList
          entries={items}
          search={keyWords}
          keyOf={({ Code }) => Code}
          renderRow={(item) => (
            <CountryRow
              name={nationalityName(item)}
              onPress={() => page.answer(() => callback?.(item))}
            />
          )}
        />
      )}
    </HostScreen>
  );
});

const styles = StyleSheet.create({ search: { margin: SPACE.s } });
