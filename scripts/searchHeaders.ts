/** Draws the pictures over the search forms of flights, hotels and trains. */
import { searchHeaders } from '../agency/hotels/pictures/headers';
import { drawPhoto, withBrowser } from './lib/drawing';
import { runCommand } from './lib/processes';

const FOLDER = 'src/booking/common/show/headers';
const KILOBYTES = 64;

runCommand(async () => {
  await withBrowser(async (browser) => {
    const page = await browser.newPage({ deviceScaleFactor: 3 });
    for (const { name, svg } of searchHeaders)
      await drawPhoto(page, svg, `${FOLDER}/${name}.jpg`, KILOBYTES);
  });
  return 0;
});
