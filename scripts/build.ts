import { build, folderOf, type Target } from './lib/build';
import { givenSettings } from './settings';

const target = (process.argv[2] ?? 'web') as Target;
if (!(target in folderOf)) {
  console.error(`There is no build for "${target}"; choose web or android.`);
  process.exit(1);
}
build(target, givenSettings()).catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
