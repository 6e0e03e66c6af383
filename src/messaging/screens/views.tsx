/*
 * Offers messaging views by name, each in a wrapper that shows a placeholder with that name if the
 * view is not there. The wrappers are made once, when the module loads, so React meets the same
 * component type at every render and keeps the state below it.
 */
import { createElement, type ComponentType } from 'react';
import { View } from 'react-native';
import { Text } from '../../platform/Text';
import * as imViews from '../components/im';

/** A view by its name, until all are built. */
const view = (name: string): ComponentType<any> =>
  function View_(props: object) {
    // Looked up by a text key, so a missing view gives undefined here; the cast admits names that
    // the module's type doesn't know.
    const Built = (imViews as unknown as Record<string, ComponentType | undefined>)[name];
    if (Built) return createElement(Built, props);
    return (
      <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
        <Text>此功能正在建设中</Text>
        <Text>{name}</Text>
      </View>
    );
  };

export const ChatDetail = view('ChatDetail');
export const FriendList = view('FriendList');
export const FriendNewList = view('FriendNewList');
export const FriendAdd = view('FriendAdd');
export const GroupList = view('GroupList');
export const ContactSelect = view('ContactSelect');
export const FriendDetail = view('FriendDetail');
export const CustomerList = view('CustomerList');
export const OrganizationList = view('OrganizationList');
export const LabelList = view('LabelList');
export const LabelAddEdit = view('LabelAddEdit');
export const LabelMembers = view('LabelMembers');
