/*
 * Opens a box with the hotel's introduction, which follows the store's record while open: text
 * replaces the waiting view once loaded.
 */
import { observer } from 'mobx-react-lite';
import { SafeHtml } from '@/components/html';
import { Waiting } from '@/components/load/Waiting';
import { ModalBox } from '@/components/ModalBox';
import { TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import type { HotelDetailStore } from './HotelDetailStore';

type Props = Pick<HotelDetailStore, 'record'>;

/**
 * An empty Intro gives the standard text. As reload is taken off its record, it must work without
 * its object.
 */
const Introduction = observer(({ record: { status, result, failure, reload } }: Props) =>
  status === 'ready' ? (
    <SafeHtml html={result?.Intro || locale.hotels_noIntroduction} style={TEXT.heading} />
  ) : (
    <Waiting failure={failure} onRetry={() => void reload()} />
  ),
);

/** What a hotel says of itself. */
export const showIntroduction = ({ record }: Props) =>
  new ModalBox().alert(<Introduction record={record} />, locale.hotels_hotelIntroduction);
