import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { ListItem } from '../../components/list';
import type { Loading } from '../../components/load/Loading';
import { DatePicker } from '../../components/picker';
import { locale } from '../../i18n/locale';
import { Alert } from '../../platform/Alert';
import type { ClientManInfo } from './ClientManInfo';
import type { Options } from './employeeOptions';
import { LoadedPickerRow, PRESSED, Prompt, Removable, TextRow } from './formRows';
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
        value={Value}
        placeholder={locale.passengers_inputHint + locale.passengers_IDNumber}
        onChange={(text) => store.editProof(place, { Value: text })}
      >
        {locale.passengers_IDNumber}
      </TextRow>
      <DatePicker
        mode="date"
        title={locale.passengers_validDate}
        extra={<Prompt />}
        value={EndDate ? dayjs(EndDate) : null}
        defaultDate={dayjs()}
        minDate={dayjs().startOf('day')}
        optional={isDomesticProof({ Name })}
        onChange={(date) => store.editProof(place, { EndDate: date.format('YYYY-MM-DD') })}
      >
        <ListItem {...PRESSED}>{locale.passengers_validDate}</ListItem>
      </DatePicker>
    </>
  );
});
