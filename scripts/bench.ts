/*
 * Measures the app's speed in Chromium and prints one line for each measure. A table maps each
 * printed name to a function that takes the shared browser, the preview's address and its agency's
 * port, and resolves to the finished text of the result. Small wrappers adapt the imported
 * functions to that one shape, choosing between the whole app and a small page of lists. The
 * command picks names by a word, starts the preview and the browser, runs the measures one after
 * another and then closes everything.
 */
import { chromium, type Browser } from '@playwright/test';
import { measureApplication, measureDecided, measureHome } from './bench/business';
import { measureContacts } from './bench/contacts';
import { measureComposing } from './bench/filmPosters';
import {
  measureAnswers,
  measureFlightList,
  measureGrowing,
  measureJourneys,
  measureLegs,
} from './bench/flights';
import { measureList } from './bench/lists';
import { measureFrames, measureScrolling } from './bench/longChat';
import { measureMessages } from './bench/messages';
import { measureMusic } from './bench/music';
import { measureRemark } from './bench/orderForm';
import { measureLargeOrder, measureOrder } from './bench/orders';
import { servePage } from './bench/page';
import { measureClosing, measureEditor, measureTick } from './bench/people';
import { measureSaving } from './bench/posters';
import { measureRates } from './bench/rates';
import { measureStart, measureWorkbench } from './bench/start';
import { measureDays, measureSort } from './bench/trains';
import { measureUpload } from './bench/upload';
import { chromiumOptions, requireChromium } from './lib/chromium';
import { freePorts } from './lib/ports';
import { startPreview } from './lib/preview';
import { runCommand } from './lib/processes';
import { settingsFromEnvironment } from './settings';

/**
 * Goes to the measures that take a number of runs; others, such as that of the film in its frame,
 * keep their own.
 */
const RUNS = 15;
/** The measuring machine is several times faster than a phone. */
const SLOWER = 4;

/** What is measured: the app beside its agency, or small pages, built when somebody first asks for one. */
interface Pages {
  browser: Browser;
  url: string;
  agencyPort: number;
  /**
   * Resolves to the address of the page. Asking again for the same name builds nothing new.
   */
  small: (name: 'empty' | 'lists') => Promise<string>;
}

/**
 * The text is printed as it is behind the name, so it has to carry its own units.
 */
type Measure = (pages: Pages) => Promise<string>;

/** In the app, beside its agency. */
const inApp =
  (
    measure: (browser: Browser, url: string, agencyPort: number, slower: number) => Promise<string>,
  ): Measure =>
  ({ browser, url, agencyPort }) =>
    measure(browser, url, agencyPort, SLOWER);

/** On the page of long lists. */
const inLists =
  (measure: (browser: Browser, url: string, slower: number) => Promise<string>): Measure =>
  async ({ browser, small }) =>
    measure(browser, await small('lists'), SLOWER);

/**
 * The list's name tells measureList what to look at on the shared page. SLOWER is passed here
 * directly, so the third argument that inLists offers is left aside.
 */
const firstOf = (list: string) =>
  inLists((browser, url) => measureList(browser, url, list, RUNS, SLOWER));
const tickIn = (list: 'employees' | 'passengers') =>
  inLists((browser, url) => measureTick(browser, url, list, RUNS, SLOWER));

/**
 * The keys are both what is printed and what the command's word is compared with, and their order
 * is the order of the runs. Names are padded to 34 characters; a longer one would push its result
 * out of the column.
 */
const measures: Record<string, Measure> = {
  'Start up to the sign-in form': async ({ browser, url, small }) =>
    measureStart(browser, url, await small('empty'), RUNS, SLOWER),
  'Start up to the Workbench’s tiles': inApp((browser, url) =>
    measureWorkbench(browser, url, RUNS, SLOWER),
  ),
  'First of 5,000 conversations': firstOf('conversations'),
  'Last of 10,000 chats': firstOf('chat'),
  'First of 500 orders': firstOf('orders'),
  'Scrolling through 500 orders': inLists((browser, url) =>
    measureFrames(browser, url, 'orders', '订单号:T0', SLOWER),
  ),
  'An order of nine on six flights': inLists(measureLargeOrder),
  'A hundred looks at an order': inApp(measureOrder),
  'A key in an order’s remark': inLists(measureRemark),
  'First letters of the cities': firstOf('cities'),
  'First of 1,000 films': firstOf('films'),
  'First of 1,000 certificates': firstOf('certificates'),
  'First of 2,000 employees': firstOf('employees'),
  'A tick beside 2,000 employees': tickIn('employees'),
  '2,000 employees, once closed': inLists(measureClosing),
  'First of 1,000 travellers': firstOf('passengers'),
  'A tick beside 1,000 travellers': tickIn('passengers'),
  'A hundred looks at a traveller': inLists(measureEditor),
  'First of 300 flights': firstOf('flights'),
  'The tenth answer with flights': inLists(measureAnswers),
  'Scrolling while flights come': inLists(measureGrowing),
  'A hundred looks at 300 flights': inApp(measureFlightList),
  'First of 300 trains': firstOf('trains'),
  '300 trains in another order': inLists((browser, url) => measureSort(browser, url, RUNS, SLOWER)),
  'The trains of fifty days': inApp(measureDays),
  'First of 500 hotels': firstOf('hotels'),
  'A tap while 200 hotel rates come': inLists(measureRates),
  '2,000 flights abroad': inLists(measureJourneys),
  'Fifty choices of flights abroad': inApp(measureLegs),
  'First months of a calendar': firstOf('calendar'),
  'Scrolling through 10,000 chats': inLists(measureScrolling),
  'Many chats at once': inApp(measureMessages),
  '5,000 contacts': inApp(measureContacts),
  'A song beside 1,000 tracks': inApp(measureMusic),
  'Ten saved posters': inApp(measureSaving),
  'A film of 200 MB': inApp(measureUpload),
  'A film in its frame': inApp(measureComposing),
  'Page 100 of decided orders': inApp(measureDecided),
  'A hundred looks at a home': inApp(measureHome),
  'A hundred looks at an approval': inApp(measureApplication),
};

/** All of them, or those with this word in their names. */
function named(word = '') {
  const names = Object.keys(measures);
  // Upper and lower case count the same: "FILM" finds "First of 1,000 films", "A film of 200 MB"
  // and "A film in its frame". Without a word, the empty text is part of every name and all are
  // found.
  const found = names.filter((name) => name.toLowerCase().includes(word.toLowerCase()));
  if (found.length) return found;
  throw new Error(`Nothing with "${word}" is measured. There are:\n  ${names.join('\n  ')}`);
}

/** Prints how fast the app is, mostly as a ratio to something plain that is measured beside it. */
runCommand(async () => {
  // Comes first, so that a mistyped word ends the command before a browser or a server is started.
  const names = named(process.argv[2]);
  await requireChromium();
  const { webPort, agencyPort } = await freePorts();
  const { url, stop } = await startPreview(webPort, agencyPort);
  // Takes the port just found, so that the small pages are built for the agency of this run.
  const settings = settingsFromEnvironment(process.env, agencyPort);
  const served: Partial<Record<string, ReturnType<typeof servePage>>> = {};
  // Keeps the promise, not the finished page: whoever asks while the page is still being built
  // waits for that same build.
  const small: Pages['small'] = async (name) =>
    (await (served[name] ??= servePage(name, settings))).url;
  const browser = await chromium.launch(chromiumOptions());

  console.log(`The processor is slowed ${SLOWER} times, as on a phone.`);
  // One at a time, since measures running side by side would take processor time from each other.
  for (const [place, name] of names.entries()) {
    // Written without a line break before the measure begins, so that one sees what is running;
    // the result then ends the line. With three names the first place is shown as "  1/3".
    process.stdout.write(`${`${place + 1}/${names.length}`.padStart(5)}  ${name.padEnd(34)}`);
    console.log(await measures[name]!({ browser, url, agencyPort, small }));
  }

  await browser.close();
  // Holds only the pages that some measure asked for; with none, nothing is closed here.
  for (const page of Object.values(served)) (await page)?.close();
  await stop();
  return 0;
});
