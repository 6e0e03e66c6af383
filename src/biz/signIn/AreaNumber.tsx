/*
 * Lists countries with their calling codes and hands the chosen code to the opener's callback by
 * way of page.answer.
 */
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { CountryRow } from '@/components/list/CountryRow';
import { usePage } from '@/navigation';
import { LongList } from '@/platform/LongList';
import { areaRows } from './areaNumbers';

interface Props extends HostProps {
  /** Takes the calling code that was chosen. */
  getAreaNumber: (code: string) => void;
}

/** Answers where a telephone is registered. */
export const AreaNumber = ({ navigator, getAreaNumber }: Props) => {
  const page = usePage()!;
  // Rows are keyed by Code, not by AreaCode, because countries can share a calling code, as the
  // United States and Canada share +1.
  return (
    <HostScreen title="选择区号" navigator={navigator}>
      <LongList
        data={areaRows}
        keyExtractor={({ Code }) => Code}
        renderItem={({ item: { Name, AreaCode } }) => (
          <CountryRow
            name={Name}
            note={`+${AreaCode}`}
            onPress={() => page.answer(() => getAreaNumber(AreaCode))}
          />
        )}
      />
    </HostScreen>
  );
};
