import dayjs from 'dayjs';
import { InputItem } from '@/components/input';
import { List } from '@/components/list';
import { DatePicker } from '@/components/picker';
import { pickerDay } from '@/i18n/times';
import { isFemale, type PassportInfo } from './records';
import { SexRow } from './SexRow';

/** Of the longest label, in characters. */
const LABEL = 7;

type Name = 'Name' | 'FamilyName' | 'FirstName' | 'No' | `${'Birth' | 'Issue'}Place${'' | 'En'}`;
type DateName = 'Birth' | 'IssueDate' | 'ExpiryDate';

interface Props {
  info: PassportInfo;
  onEdit: (change: Partial<PassportInfo>) => void;
}

/** What an adviser can correct of a traveller and one certificate. */
export function CertificateFields({ info, onEdit }: Props) {
  const text = (name: Name, label: string, placeholder = label) => (
    <InputItem
      labelNumber={LABEL}
      autoCapitalize="characters"
      placeholder={placeholder}
      value={info[name] ?? ''}
      onChange={(value) => onEdit({ [name]: value })}
    >
      {label}
    </InputItem>
  );
  const date = (name: DateName, label: string, maxDate = dayjs()) => (
    <DatePicker
      mode="date"
      title={label}
      value={pickerDay(info[name])}
      minDate={dayjs('1900-01-01')}
      maxDate={maxDate}
      onChange={(day) => onEdit({ [name]: day.format('YYYY-MM-DD') })}
    >
      <List.Item labelNumber={LABEL} arrow="horizontal">
        {label}
      </List.Item>
    </DatePicker>
  );
  return (
    <List>
      {text('Name', '中文姓名', '旅客中文姓名')}
      {text('FamilyName', '姓(拼音)', '旅客姓(拼音)')}
      {text('FirstName', '名(拼音)', '旅客名(拼音)')}
      <SexRow
        sex={isFemale(info) ? 0 : 1}
        labelNumber={LABEL}
        onChange={(Sex) => onEdit({ Sex })}
      />
      {text('No', '证件号')}
      {date('Birth', '出生日期')}
      {text('BirthPlace', '出生地点')}
      {text('BirthPlaceEn', '出生地点(英文)')}
      {date('IssueDate', '签发日期')}
      {date('ExpiryDate', '有效期至', dayjs('2099-12-31'))}
      {text('IssuePlace', '签发机关')}
      {text('IssuePlaceEn', '签发机关(英文)')}
    </List>
  );
}
