import { build, folderOf, targetFrom } from './lib/build';
import { runCommand } from './lib/processes';
import { givenSettings } from './settings';

runCommand(async () => {
  const target = targetFrom(process.argv);
  await build(target, givenSettings());
  console.log(`The finished build stands in ${folderOf[target]}/.`);
  return 0;
});
