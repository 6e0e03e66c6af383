/**
 * Makes the pictures from which advisers choose a poster: draws the frames of video posters, and takes
 * the templates of picture posters from the app itself, where the developer's page shows each of them
 * finished. A name, `frames` or `templates`, makes only those.
 */
import { writeFileSync } from 'node:fs';
import { type Browser, type Locator, chromium } from '@playwright/test';
import { filmFrames } from '../agency/posters/pictures/frames';
import { chromiumOptions } from './lib/chromium';
import { withPalette } from './lib/png';
import { freePorts } from './lib/ports';
import { startPreview } from './lib/preview';
import { runCommand } from './lib/processes';

const FOLDER = 'src/posters/images';
/** All of them have the form of a phone's screen. */
const LARGE = 480;
const THUMBNAIL = 160;

/** Template by template: its large picture and its thumbnail. Some have one for both. */
const NAMES = `
poster1 poster1s
poster2 poster2s
poster3 poster3s
posterByDouYin1
posternew5 posternew5s
posternew6 posternew6s
poster7 poster7s
poster8 poster8s
poster9 poster9s
poster10 poster10s
poster11 poster11s
poster12 poster12s
poster13
poster14
poster15
poster16
poster17
poster18`
  .trim()
  .split('\n')
  .map((line) => line.split(' '));

function save(name: string, picture: Buffer) {
  const file = withPalette(picture);
  writeFileSync(`${FOLDER}/${name}.png`, file);
  console.log(`${name}.png: ${file.length} bytes`);
}

/** Draws HTML on a clear ground. */
async function draw(browser: Browser, html: string, width: number, scale = 1) {
  const viewport = { width, height: Math.round((width * 16) / 9) };
  const page = await browser.newPage({ viewport, deviceScaleFactor: scale });
  await page.setContent(`<style>body{margin:0}svg,img{display:block}</style>${html}`);
  const picture = await page.screenshot({ omitBackground: true });
  await page.close();
  return picture;
}

async function makeFrames(browser: Browser) {
  for (const [index, svg] of filmFrames().entries())
    save(`NewYearBg${index + 1}`, await draw(browser, svg, 540, 1.5));
}

/** The place of an element, without the half pixels at its edges. */
async function wholePixels(element: Locator) {
  const box = (await element.boundingBox())!;
  const y = Math.ceil(box.y);
  return { x: box.x, y, width: box.width, height: Math.floor(box.y + box.height) - y };
}

async function takeTemplates(browser: Browser) {
  const { webPort, agencyPort } = await freePorts();
  const preview = await startPreview(webPort, agencyPort, 'test');
  try {
    const viewport = { width: 375, height: 812 };
    const page = await browser.newPage({ viewport, deviceScaleFactor: 2 });
    await page.goto(`${preview.url}dev/posters`);
    await page.getByText('海报模板').click();
    for (const [index, names] of NAMES.entries()) {
      const poster = page.getByTestId(`poster-template-${index}`);
      await poster.scrollIntoViewIfNeeded();
      await page.waitForLoadState('networkidle');
      const source = (await page.screenshot({ clip: await wholePixels(poster) })).toString(
        'base64',
      );
      const image = `<img src="data:image/png;base64,${source}" style="width:100vw;height:100vh;object-fit:contain">`;
      for (const name of names)
        save(name, await draw(browser, image, name.endsWith('s') ? THUMBNAIL : LARGE));
    }
  } finally {
    await preview.stop();
  }
}

runCommand(async () => {
  const wanted = process.argv[2];
  const browser = await chromium.launch(chromiumOptions());
  try {
    if (wanted !== 'templates') await makeFrames(browser);
    if (wanted !== 'frames') await takeTemplates(browser);
  } finally {
    await browser.close();
  }
  return 0;
});
