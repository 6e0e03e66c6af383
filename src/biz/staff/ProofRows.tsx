import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { DateRow, LoadedPickerRow, Removable, TextRow } from '@/components/form/formRows';
import type { Loading } from '@/components/load/Loading';
import { locale } from '@/i18n/locale';
import { pickerDay } from '@/i18n/times';
import { Alert } from '@/platform/Alert';
import type { Options } from '../options';
import type { ClientManInfo } from './ClientManInfo';
import { isDomesticProof } from './newEmployee';

interface Props {
  store: ClientManInfo;
  /** Which of the certificates. */
  place: number;
  proofTypes: Loading<Options>;
}

/** One certificate of the new employee. */
export const ProofRows = observer(({ store, place, proofTypes }: Props) => {
  const { Proofs } = store.info.ClientMan;
  const { Name, Value, EndDate } = Proofs[place]!;
  const chooseType = (type: string) => {
    const isTaken = Proofs.some((proof, other) => other !== place && proof.Name === type);
    if (isTaken) Alert.alert('', locale.passengers_duplicateCredentials);
    else store.editProof(place, { Name: type });
  };
  return (
    <>
      <Removable label={locale.passengers_IDInformation} onRemove={() => store.removeProof(place)}>
        <LoadedPickerRow
          title={locale.passengers_IDType}
          list={proofTypes}
          value={Name}
          onChange={chooseType}
        />
      </Removable>
      <TextRow
        type="document"
        value={Value}
        placeholder={locale.passengers_inputHint + locale.passengers_IDNumber}
        onChange={(text) => store.editProof(place, { Value: text })}
      >
        {locale.passengers_IDNumber}
      </TextRow>
      <DateRow
        title={locale.passengers_validDate}
        value={pickerDay(EndDate) ?? null}
        minDate={dayjs().startOf('day')}
        optional={isDomesticProof({ Name })}
        onChange={(date) => store.editProof(place, { EndDate: date.format('YYYY-MM-DD') })}
      />
    </>
  );
});
