/*
 * Starts an app with a single empty page that draws any of the lists by name. The measuring
 * program calls the global draw with a name; the page keeps it in its state and shows the
 * component listed under it. All lists are imported at the start, and the conversations are put
 * into the shared imClient before the page is registered, so ChatList finds its data on the first
 * render.
 */
import { registerRootComponent } from 'expo';
import { runInAction } from 'mobx';
import { useEffect, useState, type ComponentType } from 'react';
import { FlatList, Text, View } from 'react-native';
import { ChatList } from '../../../src/messaging/components/im/ChatList';
import { imClient, IMConversation } from '../../../src/messaging/core';
import { ConnectionState, ConversationsLoadState } from '../../../src/messaging/core/records';
import { settings } from '../../../src/settings';
import { Calendar, PlainCalendar } from './calendar';
import { Certificates, PlainCertificates } from './certificates';
import { Cities, PlainCities } from './cities';
import { LongChat, PlainChat } from './chats';
import { Editor } from './editor';
import { Employees, FewEmployees, PlainEmployees } from './employees';
import { Flights, GrowingFlights, PlainFlights } from './flights';
import { Hotels, PlainHotels } from './hotels';
import { GrowingJourneys } from './journeys';
import { Order, PlainOrder } from './order';
import { OrderForm, SmallOrderForm } from './orderForm';
import { Orders, PlainOrders } from './orders';
import { Films, PlainFilms } from './films';
import { FewPassengers, Passengers, PlainPassengers } from './passengers';
import { rowsOf } from './plain';
import { HEIGHT, PlainRow } from './PlainRow';
import { Rates } from './rates';
import { PlainTrains, Trains } from './trains';

const now = Date.now();
/**
 * Each conversation is a minute older than the one before, so the rows already stand newest first.
 * The plain list and the app's list both take their names, times and texts from here.
 */
const rows = Array.from({ length: 5000 }, (_, index) => ({
  name: `客户${index}`,
  time: new Date(now - index * 60_000).toISOString(),
  text: `第 ${index} 个会话的最后一条消息`,
}));

const PlainList = () => (
  <FlatList
    data={rows}
    renderItem={({ item }) => <PlainRow {...item} />}
    getItemLayout={rowsOf(HEIGHT)}
    initialNumToRender={12}
  />
);

const { imUrl, xserverUrl, imResUrl, faceUrl } = settings;
imClient.config = { imUrl, xserverUrl, imResUrl, faceUrl };
// ChatList reads this shared client instead of taking props. The client is set to connected and
// loaded by hand, along with its conversations, all in one action, so that observers see the three
// changes together.
runInAction(() => {
  imClient.connectionState = ConnectionState.connected;
  imClient.conversationsLoaded = ConversationsLoadState.loaded;
  // The index makes each id distinct, from 10000 to 14999. Unread counts run from 0 to 6, so every
  // seventh conversation, beginning with the first, has none.
  imClient.conversationList = rows.map(({ name, time, text }, index) =>
    Object.assign(new IMConversation('C2C', String(10_000 + index)), {
      displayName: name,
      lastTime: time,
      chatMessage: { MessageType: 'Text', TextContent: { Content: text } },
      unreadMessageCount: index % 7,
    }),
  );
});

/**
 * The keys are what the measuring program passes to draw, so a renamed key must be renamed there
 * too. A misspelt one raises no error: the page stays blank and the wait for the list's text never
 * ends well.
 */
const lists: Record<string, ComponentType> = {
  plainList: PlainList,
  conversations: ChatList,
  plainChat: PlainChat,
  chat: LongChat,
  plainCalendar: PlainCalendar,
  calendar: Calendar,
  plainCities: PlainCities,
  cities: Cities,
  plainOrders: PlainOrders,
  orders: Orders,
  plainOrder: PlainOrder,
  order: Order,
  orderForm: OrderForm,
  smallOrderForm: SmallOrderForm,
  plainFilms: PlainFilms,
  films: Films,
  plainCertificates: PlainCertificates,
  certificates: Certificates,
  plainEmployees: PlainEmployees,
  employees: Employees,
  fewEmployees: FewEmployees,
  plainPassengers: PlainPassengers,
  passengers: Passengers,
  fewPassengers: FewPassengers,
  editor: Editor,
  plainFlights: PlainFlights,
  flights: Flights,
  plainTrains: PlainTrains,
  trains: Trains,
  plainHotels: PlainHotels,
  hotels: Hotels,
  rates: Rates,
  growingFlights: GrowingFlights,
  growingJourneys: GrowingJourneys,
};

/** Waits until it is told which list to draw. */
const Page = () => {
  const [name, setName] = useState('');
  useEffect(() => {
    // The state's setter itself becomes draw. It is set in an effect, so it exists only after the
    // blank page has been rendered once.
    Object.assign(globalThis, { draw: setName });
  }, []);
  // An empty or unknown name finds no component and shows the blank page's text. Calling draw with
  // '' therefore unmounts the current list, and drawing it again mounts it anew; the measuring
  // does this to load a list's code before the clock starts.
  const List = lists[name];
  return <View style={{ flex: 1 }}>{List ? <List /> : <Text>空白页</Text>}</View>;
};

registerRootComponent(Page);
