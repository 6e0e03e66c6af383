/*
 * Finds the view for a path and gives it what the path carries. pageAt takes the name and the
 * query apart, looks the name up in the table and settles the first title; PathPage then renders
 * the entry's Content. Views receive their values from the query as strings, and some call
 * setTitle once their data has come, so a title may change after opening. Buttons in the pages'
 * own bars open further paths through pageFramework.
 */
import type { ReactNode } from 'react';
import { askToCall } from '@/components/askToCall';
import type { HostProps } from '@/components/HostScreen';
import { ImKitNavbar } from '../../components';
import { navbarIcons } from '../../components/ImKitNavbar';
import {
  Chat as ChatView,
  ChatDetail,
  ChatList,
  ContactSelect,
  CustomerList,
  FriendAdd,
  FriendDetail,
  FriendList,
  FriendNewList,
  FriendValidation,
  GroupList,
  InputItem,
  LabelAddEdit,
  LabelList,
  LabelMembers,
  MyConsultant,
  OrganizationList,
} from '../../components/im';
import { selectTitle } from '../../components/im/contacts/selectOptions';
import type { SelectAction } from '../../core/pagePaths';
import type { IMConversationType } from '../../core/records';
import { pageFramework } from '../../pageFramework';
import { pathOf } from '../../routes';
import { FlexboxPage } from './FlexboxPage';
import { KitPage } from './KitPage';

/**
 * Any name may be absent from a path, hence the defaults where views need a string.
 */
type Query = Partial<Record<string, string>>;

interface ContentProps extends HostProps {
  query: Query;
  /**
   * Begins as the title from pageAt and follows setTitle. A page with its own bar has to draw it
   * itself.
   */
  title: string;
  setTitle: (title: string) => void;
}

interface PathPageOptions {
  /**
   * A function serves where the title depends on what the path carries; pageAt calls it, so views
   * receive a string in either case.
   */
  navigationBarTitleText: string | ((query: Query) => string);
  /** The page draws a bar of its own. */
  navigationStyle?: 'custom';
  /**
   * Rendered as a component. The functions stand in a table at module level and so stay the same
   * between renders; made anew during a render, they would have React mount the view again and
   * lose its state.
   */
  Content: (props: ContentProps) => ReactNode;
}

/**
 * Shared by the three pages about one conversation. A path without peer gives an empty string.
 */
const chatOf = ({ conversationType, peer = '' }: Query) => ({
  conversationType: conversationType as IMConversationType,
  peer,
});

/**
 * A link pressed in a chat is shown as text in a dialog without a cancel button; it isn't opened.
 */
const showAddress = (content: string) => pageFramework.showModal({ content, showCancel: false });

/** Every view of messaging on a page of its own, by the last part of its path. */
const pages: Record<string, PathPageOptions> = {
  'chat-list': {
    navigationBarTitleText: 'Zimmo',
    navigationStyle: 'custom',
    // The bar's words are written here, so the entry's own title is not drawn: PathPage uses no
    // HostScreen for a custom bar.
    Content: () => (
      <>
        <ImKitNavbar
          title="聊天"
          rightFirstIcon="0xe66a"
          rightFirstLabel="联系人"
          onClickRgIconSt={() => pageFramework.open(pathOf('friendList'))}
        />
        <ChatList />
      </>
    ),
  },
  'chat-detail': {
    navigationBarTitleText: '聊天信息',
    Content: ({ query }) => <ChatDetail {...chatOf(query)} />,
  },
  'friend-list': {
    navigationBarTitleText: '联系人',
    navigationStyle: 'custom',
    Content: ({ title }) => (
      <>
        <ImKitNavbar title={title} />
        <FriendList />
      </>
    ),
  },
  'friend-newlist': { navigationBarTitleText: '新的朋友', Content: () => <FriendNewList /> },
  'label-members': { navigationBarTitleText: '选择标签联系人', Content: () => <LabelMembers /> },
  'friend-add': { navigationBarTitleText: '添加好友', Content: () => <FriendAdd /> },
  'label-addedit': {
    navigationBarTitleText: '添加标签',
    // The title says that a label is being added until the view reports a label; then it is that
    // label's name.
    Content: ({ query, setTitle }) => (
      <LabelAddEdit tagID={query.tagID} onGetUserTag={({ Name }) => setTitle(Name)} />
    ),
  },
  'label-list': { navigationBarTitleText: '标签联系人', Content: () => <LabelList /> },
  'friend-detail': {
    navigationBarTitleText: '联系人',
    // A contact with an empty name is titled by his number.
    Content: ({ query, setTitle, navigator }) => (
      <FriendDetail
        userNr={query.userNr ?? ''}
        navigator={navigator}
        onGetContactUser={({ Name, IMNr }) => setTitle(Name || IMNr)}
        onPhoneCall={askToCall}
      />
    ),
  },
  'organization-list': {
    navigationBarTitleText: '组织架构',
    // The view may report no unit; the title then stays as it was.
    Content: ({ query, setTitle }) => (
      <OrganizationList
        parentCode={query.parentCode}
        onGetOrganization={(unit) => unit && setTitle(unit.Name)}
      />
    ),
  },
  'customer-list': { navigationBarTitleText: '我的客人', Content: () => <CustomerList /> },
  'group-list': { navigationBarTitleText: '我的群组', Content: () => <GroupList /> },
  'input-item': { navigationBarTitleText: '单项输入信息', Content: () => <InputItem /> },
  chat: {
    navigationBarTitleText: '聊天',
    navigationStyle: 'custom',
    // Type and peer go to the view and into the path behind the bar's button, so the details
    // belong to the conversation shown. The title becomes its displayName when the view reports
    // it.
    Content: ({ query, title, setTitle }) => {
      const { conversationType, peer } = chatOf(query);
      return (
        <>
          <ImKitNavbar
            title={title}
            rightFirstIcon={navbarIcons.IconMore}
            rightFirstLabel="聊天信息"
            onClickRgIconSt={() => pageFramework.open(pathOf('chatDetail', conversationType, peer))}
          />
          <ChatView
            conversationType={conversationType}
            peer={peer}
            onGetConversation={({ displayName }) => setTitle(displayName)}
            onOpenUrl={showAddress}
          />
        </>
      );
    },
  },
  'contact-select': {
    // One view serves several selections, so the title is worked out from the query.
    navigationBarTitleText: (query) => selectTitle(query.action, query.conversationType),
    Content: ({ query }) => (
      <ContactSelect action={query.action as SelectAction} {...chatOf(query)} />
    ),
  },
  'friend-validation': { navigationBarTitleText: '好友验证', Content: () => <FriendValidation /> },
  test: { navigationBarTitleText: '聊天', Content: () => <KitPage /> },
  flexbox: { navigationBarTitleText: 'DemoFlexbox', Content: () => <FlexboxPage /> },
  'my-consultant': { navigationBarTitleText: '我的旅行顾问', Content: () => <MyConsultant /> },
};

/** What a path leads to, and what it carries. */
export function pageAt(path: string) {
  // '/pages/demo/chat?peer=10102' gives the place '/pages/demo/chat' and the search 'peer=10102'.
  // Without a question mark search is undefined, which makes an empty query.
  const [place = '', search] = path.split('?');
  // Escapes are decoded here. Of a name given twice, the last value stays.
  const query: Query = Object.fromEntries(new URLSearchParams(search));
  // Just the last part counts, here 'chat', whatever stands before it. split yields at least one
  // part, so pop has something to return.
  const page = pages[place.split('/').pop()!];
  // PathPage calls this in a state initialiser, so an unknown name fails its first render.
  if (!page) throw new Error(`There is no page ${place}`);
  const { navigationBarTitleText: title, ...options } = page;
  return { ...options, query, title: typeof title === 'string' ? title : title(query) };
}
