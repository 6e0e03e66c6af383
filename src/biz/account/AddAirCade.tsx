/*
 * Edits the airline and number of one frequent-flyer card. The page's props seed local state; the
 * airline changes through a sheet of names from the reference data, the number by typing. Saving
 * builds the change from both values and the card's position, then hands it to the update hook.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { LinkRow, TextRow } from '@/components/form/formRows';
import { useLoading } from '@/components/load/Loading';
import { Waiting } from '@/components/load/Waiting';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { loadAirData, type AirlineRecord } from '@/reference';
import { forEmployees } from '../forEmployees';
import { withCard } from './changes';
import { EditPage } from './EditPage';
import { ListSheet, type SheetRow } from './ListSheet';
import { useFinalUpdate } from './useUpdate';

interface Props {
  CadeName: string;
  CadeNum: string;
  /**
   * Chooses the wording of the title and the success text alone; which card is meant is told by
   * Index.
   */
  IsAdd: boolean;
  /** The position of the card that changes. */
  Index: number;
}

/**
 * The first name that is not null or undefined becomes the text, so a record with only an
 * englishname shows that, and one with no name at all shows its code. The code is also the key by
 * which the sheet tells rows apart.
 */
const rowOf = ({ carriercode, shortname, airwayname, englishname }: AirlineRecord): SheetRow => ({
  key: carriercode,
  text: shortname ?? airwayname ?? englishname ?? carriercode,
});

const loadAirlines = async () => (await loadAirData()).NewDataSet.AirDataList.map(rowOf);

interface AirlineProps {
  name: string;
  onChange: (name: string) => void;
}

/** Shows the airline of a card; a tap asks for another one. */
const AirlineRow = observer(({ name, onChange }: AirlineProps) => {
  const airlines = useLoading(loadAirlines);
  const [isAsking, setAsking] = useState(false);
  // Pressing a row only marks it; the form learns of it when the sheet's ok is pressed.
  const [marked, setMarked] = useState<SheetRow>();
  const close = () => setAsking(false);
  return (
    <>
      <LinkRow
        text={name}
        placeholder={locale.inputCadeName}
        onClick={() => {
          // Each opening starts without a mark, so one left from a cancelled choice can't be taken
          // by ok.
          setMarked(undefined);
          setAsking(true);
        }}
      >
        {`${locale.airCompany}:`}
      </LinkRow>
      <ListSheet
        visible={isAsking}
        title={locale.airCard}
        rows={airlines.result}
        marked={marked}
        onPress={setMarked}
        onClose={close}
        onTake={() => {
          // With nothing marked, ok just closes the sheet and the airline stays as it was.
          if (marked) onChange(marked.text);
          close();
        }}
      >
        <Waiting failure={airlines.failure} onRetry={() => void airlines.reload()} />
      </ListSheet>
    </>
  );
});

/** Adds a frequent-flyer card, or changes one. */
export const AddAirCade = forEmployees<Props>(({ navigator, CadeName, CadeNum, IsAdd, Index }) => {
  // The props give only the first values; edits live here until save, so leaving the page drops
  // them.
  const [airline, setAirline] = useState(CadeName);
  const [number, setNumber] = useState(CadeNum);
  const update = useFinalUpdate();
  // Without an airline no update starts, and a toast shows instead.
  const save = () => {
    const success = locale.success + (IsAdd ? locale.add : locale.modify) + locale.airCard;
    if (airline) update(withCard(airline, number, Index), success);
    else Toast.info(locale.FillInAirCardInfo);
  };
  return (
    <EditPage
      title={IsAdd ? locale.addCade : locale.modifyAirCardInfo}
      navigator={navigator}
      onSave={save}
    >
      <AirlineRow name={airline} onChange={setAirline} />
      <TextRow
        type="document"
        placeholder={locale.inputCadeNum}
        value={number}
        onChange={setNumber}
      >
        {`${locale.cadeNum}:`}
      </TextRow>
    </EditPage>
  );
});
