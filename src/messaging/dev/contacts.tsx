/*
 * Contact examples fed by made-up people. The state buttons get functions that call `show`, which
 * overwrites the user, contacts and groups of the shared imClient, and the friend list is mounted
 * with the state's name as its key. The other examples pass their data as props and keep what the
 * user changes in local state. As imClient is shared, a chosen state stays in it after the example
 * is left.
 */
import { runInAction } from 'mobx';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Example } from '@/components/dev/Examples';
import { StateButtons } from '@/components/dev/StateButtons';
import { Text } from '@/platform/Text';
import { settings } from '@/settings';
import { AtSearchBar, ImKitList, ImKitListItem } from '../components';
import { ContactItem, ContactList, FriendList } from '../components/im/contacts';
import { contactPictures } from '../components/im/contacts/contactPictures';
import { imClient } from '../core';
import { ConversationsLoadState, type IMGroup, type IMNr, type IMUser } from '../core/records';

/**
 * An entry is the written name followed by its sound in Latin letters; one without a written part,
 * such as Abbott, is its own sound. The 25 entries and the 8 given names make 200 pairs before
 * `person` has to add numbers.
 */
const FAMILIES = (
  '安an 白bai 曹cao 邓deng 鄂e 冯feng 高gao 何he 江jiang 柯ke 刘liu 马ma 倪ni 欧ou 潘pan 钱qian ' +
  '任ren 孙sun 唐tang 王wang 徐xu 杨yang 张zhang Abbott Lindqvist'
).split(' ');
const GIVEN = '伟wei 芳fang 秀英xiuying 敏min 静jing 强qiang 洋yang 艳yan'.split(' ');

/**
 * The first group takes leading characters other than ASCII letters, digits and underscore, the
 * second the rest: 秀英xiuying gives 秀英 and xiuying, Abbott gives an empty string and Abbott. An
 * entry that does not end in such a letter or digit matches nothing, and slice then throws on
 * null.
 */
const split = (text: string) => /^(\W*)(\w+)$/.exec(text)!.slice(1) as [string, string];

/**
 * Runs through the families first, then the given names, then a number: index 0 is 安伟, 25 is 安芳
 * and 200 is 安伟1. A family without a written part drops the given name, so 23 and 48 are both
 * Abbott and only IMNr tells them apart.
 */
function person(index: number): IMUser {
  const [family, familySound] = split(FAMILIES[index % FAMILIES.length]!);
  const [given, givenSound] = split(GIVEN[Math.trunc(index / FAMILIES.length) % GIVEN.length]!);
  // The first 200 people get 0 here, which || replaces with an empty string so that their names
  // carry no number.
  const turn = Math.trunc(index / FAMILIES.length / GIVEN.length) || '';
  return {
    IMNr: String(10_000 + index),
    Name: `${family ? family + given : familySound}${turn}`,
    Pinyin: family ? familySound + givenSound : familySound,
  };
}

/**
 * The last record has nothing but its IMNr, so whatever draws these must cope without Name and
 * Pinyin.
 */
const few: IMUser[] = [
  { IMNr: '10001', Name: '王小明', Pinyin: 'wangxiaoming' },
  { IMNr: '10002', Name: 'Alexandria Featherstone-Haugh of Llanfair', Pinyin: 'Alexandria' },
  { IMNr: '10003' },
];

/**
 * Sounds that begin with a digit, a plus sign or a Cyrillic letter, one that is absent, and zoe
 * and Zoe, which differ only in case. `few` is included, so 10002, which `Choice` checks at the
 * start, is found here.
 */
const unusual: IMUser[] = [
  ...few,
  { IMNr: '10004', Name: '3号接机司机', Pinyin: '3hao' },
  { IMNr: '10005', Name: '+86 客服', Pinyin: '+86' },
  { IMNr: '10006', Name: 'Дмитрий', Pinyin: 'Дмитрий' },
  { IMNr: '10007', Name: '没有拼音' },
  { IMNr: '10008', Name: 'zoe', Pinyin: 'zoe' },
  { IMNr: '10009', Name: 'Zoe', Pinyin: 'Zoe' },
];

const groups: IMGroup[] = [
  { IMNr: '20001', Name: '东京自由行', Members: few },
  { IMNr: '20002', Members: [...few, ...unusual] },
];

const { imUrl, xserverUrl, imResUrl, faceUrl } = settings;
// Runs at import, before an example is drawn. ??= leaves a config that is already set as it is.
imClient.config ??= { imUrl, xserverUrl, imResUrl, faceUrl };

/** Puts the client into a state that else takes a server. */
function show(contantUsers: IMUser[], RoleType = 'INCU') {
  // One action, so observers see user, contacts and groups change together and not a mix of two
  // states. Without contacts the groups are emptied too.
  runInAction(() =>
    Object.assign(imClient, {
      conversationsLoaded: ConversationsLoadState.loaded,
      currentUser: { IMNr: '1001', RoleType },
      contantUsers,
      contantGroups: contantUsers.length ? groups : [],
    }),
  );
}

const states = {
  零: () => show([]),
  三: () => show(few, ''),
  特别: () => show(unusual),
  // The people are made when this function is called, so importing the module does not cost 5000
  // records.
  五千: () => show(Array.from({ length: 5000 }, (_, index) => person(index))),
};

const Contacts = () => {
  // Until a state is chosen this is undefined and no list is mounted. Another choice changes the
  // key, so FriendList starts over without local state from the one before. Its two route
  // callbacks write their arguments above the list in place of navigating.
  const [shown, setShown] = useState<keyof typeof states>();
  const [opened, setOpened] = useState('');
  return (
    <>
      <StateButtons states={states} onChoose={setShown} />
      <Text>{opened}</Text>
      {shown && (
        <View style={styles.screen}>
          <FriendList
            key={shown}
            routesChat={(...to) => setOpened(to.join(' '))}
            routesFriendDetail={setOpened}
          />
        </View>
      )}
    </>
  );
};

const Choice = () => {
  const [checked, setChecked] = useState<IMNr[]>(['10002']);
  return (
    <View style={styles.part}>
      <ContactList
        multiSelect
        data={unusual}
        checkedContactUserNrs={checked}
        onContactUsersCheckedChanged={setChecked}
      />
    </View>
  );
};

const Search = ({ text = '', ...props }: { text?: string; showActionButton?: boolean }) => {
  // `text` only seeds the state; a later change of the prop would not reach the bar. The other
  // props are spread first, so they cannot replace the value or the handlers.
  const [value, setValue] = useState(text);
  return (
    <AtSearchBar
      {...props}
      value={value}
      actionName="取消"
      onChange={setValue}
      onActionClick={() => setValue('')}
    />
  );
};

const Settings = () => {
  // Two switches share this flag, so turning either one turns both. The disabled row is fixed to
  // on and has no handler.
  const [isOn, setIsOn] = useState(true);
  const change = ({ detail }: { detail: { value: boolean } }) => setIsOn(detail.value);
  return (
    <ImKitList>
      <ImKitListItem title="群名称" titleFlex={0.3} extraText="东京自由行" arrow="right" />
      <ImKitListItem title="群介绍" titleFlex={0.3} extraText=" " arrow="right" />
      <ImKitListItem
        title="一个长得一行放不下的标题，后面的字看不到"
        note="说明"
        extraText="一个也长得放不下的值"
        onClick={() => undefined}
      />
      <ImKitListItem title="置顶聊天" isSwitch switchIsCheck={isOn} onSwitchChange={change} />
      <ImKitListItem
        title="消息免打扰"
        isSwitch
        switchColor="#f44848"
        switchIsCheck={isOn}
        onSwitchChange={change}
      />
      <ImKitListItem title="停用" isSwitch switchIsCheck disabled />
      <ImKitListItem title="图标与图片" iconInfo={{ value: '0xe66a' }} extraThumb="/favicon.ico" />
    </ImKitList>
  );
};

const Apart = ({ children }: { children: ReactNode }) => (
  <View style={styles.apart}>{children}</View>
);

export const contacts: Example[] = [
  { title: '通讯录：没有、三位、特别的名字、五千位联系人', Example: Contacts },
  { title: 'ContactList：多选', Example: Choice },
  {
    title: 'ContactItem',
    // An extraText of 0 is falsy and 128 is not, so this pair shows whether the item tests for a
    // missing value or merely for truth.
    Example: () => (
      <>
        <ContactItem title="只有标题" />
        <ContactItem title="部门" thumb={contactPictures.organization} extraText={128} arrow />
        <ContactItem
          title="没有人的部门"
          thumb={contactPictures.organization}
          extraText={0}
          arrow
        />
        <ContactItem
          conversationType="C2C"
          title="一位名字很长很长很长很长很长的客户"
          note="请求添加您为好友，想咨询暑假带孩子去欧洲的行程和签证"
          buttonText="同意"
        />
        <ContactItem
          conversationType="C2C"
          title="一位名字很长很长很长很长很长的客户"
          extraText="一个名字也很长很长很长的团队"
        />
        <ContactItem
          checkbox
          checked
          conversationType="Group"
          groupFaceUrlPaths={['', '', '']}
          title="已选"
        />
        <ContactItem checkbox conversationType="C2C" title="未选" />
      </>
    ),
  },
  { title: 'ImKitList', Example: Settings },
  {
    title: 'AtSearchBar：空、有字、按钮常在、停用',
    // The first three bars keep their text in `Search`; the last is a bare AtSearchBar with
    // neither value nor handlers.
    Example: () => (
      <Apart>
        <Search />
        <Search text="zhang" />
        <Search showActionButton />
        <AtSearchBar disabled />
      </Apart>
    ),
  },
];

const styles = StyleSheet.create({
  screen: { height: 700 },
  part: { height: 400 },
  apart: { gap: 10 },
});
