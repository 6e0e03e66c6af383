import type { ImageSourcePropType } from 'react-native';

/** What rows show that stand for no person, in place of a face. */
export const contactPictures = {
  newFriend: require('../assert/contacts_new_friend.png') as ImageSourcePropType,
  group: require('../assert/contacts_group.png') as ImageSourcePropType,
  customer: require('../assert/contacts_customer.png') as ImageSourcePropType,
  organization: require('../assert/contacts_organization.png') as ImageSourcePropType,
  tag: require('../assert/contacts_tag.png') as ImageSourcePropType,
};
