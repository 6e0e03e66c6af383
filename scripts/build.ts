import { build, targetFrom } from './lib/build';
import { runCommand } from './lib/processes';
import { givenSettings } from './settings';

runCommand(async () => {
  await build(targetFrom(process.argv), givenSettings());
  return 0;
});
