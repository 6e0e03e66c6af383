/*
 * Pairs the name of a service operation with a function that calls it and with the dotted paths
 * its answer is expected to hold. Nothing is requested while the module loads; a request goes out
 * when an entry's function is run. The entries are grouped by subject in small tables, which are
 * spread into one exported object, so a key must be unique across the groups or the later one
 * replaces the earlier. Operations that need a value from the server first, such as a token or a
 * message's ID, fetch it inside their own function, so entries can run in any order.
 */
import { services } from '@/net/services';
import type { ServiceExamples } from './ServiceExample';

/**
 * `DestInfo` and `CityDestInfo` are absent because `destinations` looks them up by name.
 */
const { AppVersion, IM, Knowledge, Log, NationalityInfo } = services;

// People and places of the local agency's demo data.
const adviser = { UserCode: '200001', IMNr: '1001' };
/**
 * Receives the notices that `approvals` asks for.
 */
const manager = '500002';
/**
 * The keys are the argument names of the location calls, so the object is passed whole to one and
 * spread into the other.
 */
const guangzhou = { Latitude: 23.13, Longitude: 113.32 };

/**
 * A path names a list and then a field of its entries, without an index. The test reads the first
 * entry, so an empty `NationalityList` would fail on all three paths.
 */
const nationalities: ServiceExamples = {
  'NationalityInfo.getList': [
    () => NationalityInfo.getList(),
    'NationalityList.Code',
    'NationalityList.CName',
    'NationalityList.EName',
  ],
};

/**
 * Builds the same nine entries for either facade. The name goes into each key, giving
 * `DestInfo.getList` and `CityDestInfo.getList`, so the second set does not overwrite the first
 * when both are spread into the export. An operation added here is expected of both facades.
 */
const destinations = (name: 'DestInfo' | 'CityDestInfo'): ServiceExamples => {
  // Methods are called on `info` rather than taken out of it, which keeps `this` pointing at the
  // facade.
  const info = services[name];
  return {
    [`${name}.getList`]: [() => info.getList({}), 'DistrictList.Code', 'DistrictList.Name'],
    [`${name}.getHotCityByCountryCode`]: [
      () => info.getHotCityByCountryCode({ IsInternal: false, PageSize: 6, PageCount: 1 }),
      'HotCityList.Code',
      'HotCityList.Name',
      'HotCityList.EName',
      'HotCityList.ImageFileName',
    ],
    [`${name}.getGeoDistrictLocation`]: [
      () => info.getGeoDistrictLocation(guangzhou),
      'Location.CityIATACode',
      'Location.CityCode',
      'Location.LocationID',
      'Location.Address',
      'Location.CityName',
      'Location.CountryName',
    ],
    [`${name}.getDistrictByGoodType`]: [
      () => info.getDistrictByGoodType({ ProductCategoryCode: 'H', MinHeatCount: 1000 }),
      'CityList.CityCode',
      'CityList.CityNameEn',
      'CityList.IsInternal',
      'CityList.CountientName',
    ],
    [`${name}.getHotDistrictByTopCount`]: [
      () => info.getHotDistrictByTopCount({ TopCount: 10 }),
      'Result.Districts.Name',
    ],
    [`${name}.getSurroundingLocation`]: [
      () => info.getSurroundingLocation({ ...guangzhou, TopN: 6, DistanceMile: 5 }),
      'SurroundingLocations.LocationName',
    ],
    [`${name}.getLocationGetByDistrictID`]: [
      () => info.getLocationGetByDistrictID({ DistrictCode: ['CNCAN'], IsHotspot: false }),
      'Result.LocationDetails.LocationTypeParentCName',
      'Result.LocationDetails.Name',
      'Result.LocationDetails.Code',
      'Result.LocationDetails.Latitude',
    ],
    [`${name}.searchFullTextDestn`]: [
      () =>
        info.searchFullTextDestn({
          Keywords: '广州',
          SearchType: 'Hotel',
          PageIndex: 0,
          PageSize: 5,
        }),
      'HotelList.HotelName',
      'HotelList.HotelID',
      'HotelList.Star',
      'HotelList.DistrictName',
    ],
    [`${name}.getDeliveryAreaList`]: [
      () => info.getDeliveryAreaList(),
      'value',
      'label',
      'children.children',
    ],
  };
};

/**
 * Two kinds of identifier are in use: the token and number lookups take the adviser's `UserCode`,
 * while `Owner` and `UserNrs` take the `IMNr`.
 */
const messaging: ServiceExamples = {
  'IM.getToken': [
    () =>
      IM.getToken({ Platform: 'MobileDevice', Source: 'AdviserApp', UserCode: adviser.UserCode }),
    'IsSuccess',
    'Token',
    'User.IMNr',
  ],
  'IM.getTokenInfo': [
    async () => {
      // A token of its own is fetched here, so the example does not depend on `IM.getToken` having
      // been run before.
      const answer = await IM.getToken({
        Platform: 'MobileDevice',
        Source: 'AdviserApp',
        UserCode: adviser.UserCode,
      });
      // Without an answer to the first call, `Token` is sent as undefined instead of the example
      // throwing here.
      return IM.getTokenInfo({ Token: answer?.Token });
    },
    'UserCode',
  ],
  'IM.getUserOrGroups': [
    () => IM.getUserOrGroups({ UserNrs: [adviser.IMNr] }),
    'Users.IMNr',
    'Users.Name',
    'Users.FaceUrlPath',
  ],
  'IM.getUserIMNrByUserCodes': [
    () => IM.getUserIMNrByUserCodes({ UserCodes: [adviser.UserCode] }),
    'UserIMList.IMNr',
  ],
  'IM.getContacts': [() => IM.getContacts({ Owner: adviser.IMNr }), 'Users.User.Name'],
  'IM.getRecentlyContacts': [
    () => IM.getRecentlyContacts({ Owner: adviser.IMNr, PageSize: 10, PageNo: 0 }),
    'Users.Name',
  ],
  'IM.getUnreadMessages': [
    () => IM.getUnreadMessages({ Owner: adviser.IMNr, Platform: 'MobileDevice' }),
    'UnreadMessages',
  ],
  'IM.getConversations': [() => IM.getConversations({ Owner: adviser.IMNr }), 'Conversations'],
  'IM.getHistoryMessages': [
    () => IM.getHistoryMessages({ Owner: adviser.IMNr, Peer: '10001' }),
    'Messages',
  ],
  'IM.recommandGroups': [() => IM.recommandGroups({ Owner: adviser.IMNr }), 'Groups'],
  'IM.getAllEmojis': [() => IM.getAllEmojis({}), 'Packs'],
};

/**
 * Shared by the count and the list, so that both ask about the same messages.
 */
const approvals = { RecipientUserCode: manager, BusinessTypeID: 109, MsgTypeID: 13 };
/**
 * Also the first step of `setMsgListRead`, which needs a message that exists. Pages start at 1 in
 * this call, whereas `IM.getRecentlyContacts` is asked for page 0.
 */
const getNotices = () => Knowledge.getMsgList({ ...approvals, PageIndex: 1, PageSize: 15 });

/**
 * An entry without paths, such as `Knowledge.setMsgListRead`, is tested just for a truthy answer
 * with an empty `Msg`.
 */
const notices: ServiceExamples = {
  'Knowledge.getMsgCount': [
    () => Knowledge.getMsgCount(approvals),
    'Result.MsgTotalCount',
    'Result.MsgCountInfos.LastestContent',
  ],
  'Knowledge.getMsgList': [
    getNotices,
    'Result.RowCount',
    'Result.MessageList.Id',
    'Result.MessageList.Title',
    'Result.MessageList.Content',
    'Result.MessageList.ContentRawData',
    'Result.MessageList.SendDate',
    'Result.MessageList.ReadDate',
  ],
  'Knowledge.setMsgListRead': [
    async () => {
      // A missing answer or a missing list becomes an empty one, so the next step can slice it.
      const list = (await getNotices())?.Result.MessageList ?? [];
      // At most one message is marked: a list of 15 gives one ID, an empty list gives `IDs: []`.
      return Knowledge.setMsgListRead({ IDs: list.slice(0, 1).map(({ Id }) => Id) });
    },
  ],
  'Knowledge.getTravelFormulaByCondition': [
    () =>
      Knowledge.getTravelFormulaByCondition({
        UserCode: adviser.UserCode,
        PageSize: 4,
        IsPublish: true,
      }),
    'Result.RowCount',
    'Result.TravelFormulaInfos.Title',
    'Result.TravelFormulaInfos.Tags',
    'Result.TravelFormulaInfos.StartDate',
    'Result.TravelFormulaInfos.TravelFormulaDestns.DistrictName',
    'Result.TravelFormulaInfos.AreaLists.DisplayName',
  ],
  'AppVersion.getAPPVersionByCondition': [
    () => AppVersion.getAPPVersionByCondition({}),
    'APPVersions.internalVersionNr',
  ],
  'Log.VelunorComLogs': [() => Log.VelunorComLogs('example', 'Agency.Echo', { ID: 1 }, 2)],
};

/** Places, nationalities, messaging, notices and the agency's log. */
export const referenceExamples = {
  ...nationalities,
  ...destinations('DestInfo'),
  ...destinations('CityDestInfo'),
  ...messaging,
  ...notices,
};
