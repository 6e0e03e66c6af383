/*
 * Builds the target chosen on the command line with settings from the environment, then prints its
 * folder.
 */
import { build, folderOf, targetFrom } from './lib/build';
import { runCommand } from './lib/processes';
import { settingsFromEnvironment } from './settings';

runCommand(async () => {
  const target = targetFrom(process.argv);
  await build(target, settingsFromEnvironment());
  console.log(`The finished build stands in ${folderOf[target]}/.`);
  return 0;
});
