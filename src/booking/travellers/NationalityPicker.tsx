import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { HostScreen } from '../../components/HostScreen';
import { SearchField } from '../../components/input/SearchField';
import { EntryList } from '../../components/list/EntryList';
import { useLoading } from '../../components/load/Loading';
import { Waiting } from '../../components/load/Waiting';
import { StateView } from '../../components/StateView';
import { SPACE } from '../../components/theme';
import { locale } from '../../i18n/locale';
import { usePage } from '../../navigation';
import {
  NationalityInfo,
  nationalityName,
  type NationalityItem,
} from '../../net/services/NationalityInfo';
import { CountryRow } from './CountryRow';
import { findNationalities } from './nationalities';

const load = async () => (await NationalityInfo.getList())?.NationalityList ?? null;

interface Props {
  callback?: (nationality: NationalityItem) => void;
}

/** Answers whose citizen somebody is. */
export const NationalityPicker = observer(({ callback }: Props) => {
  const page = usePage()!;
  const { result, failure, reload } = useLoading(load);
  const [keyWords, setKeyWords] = useState('');
  const items = findNationalities(result ?? [], keyWords);

  const choose = (item: NationalityItem) => {
    if (!page.onTop) return;
    callback?.(item);
    page.pop();
  };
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
            <CountryRow name={nationalityName(item)} onPress={() => choose(item)} />
          )}
        />
      )}
    </HostScreen>
  );
});

const styles = StyleSheet.create({ search: { margin: SPACE.s } });
