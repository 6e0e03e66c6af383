import { build, folderOf, type Target } from './lib/build';
import { runCommand } from './lib/processes';
import { givenSettings } from './settings';

runCommand(async () => {
  const target = (process.argv[2] ?? 'web') as Target;
  if (!(target in folderOf))
    throw new Error(`There is no build for "${target}"; choose web or android.`);
  await build(target, givenSettings());
  return 0;
});
