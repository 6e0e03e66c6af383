/*
 * Lets the user choose colleagues and hands their user codes to the opener through the onChosen
 * callback in the props.
 */
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { usePage } from '@/navigation';
import { ColleagueSelect } from '../components/im';

interface Props extends HostProps {
  /** The user codes of those who are chosen already. */
  chosen: readonly string[];
  onChosen: (userCodes: string[]) => void;
}

export function ColleagueSelectScreen({ navigator, chosen, onChosen }: Props) {
  const page = usePage();
  return (
    <HostScreen title="选择同事" navigator={navigator}>
      <ColleagueSelect
        chosen={chosen}
        onChosen={(userCodes) => {
          onChosen(userCodes);
          // Leaves after the opener has the codes; without a page from usePage nothing is closed.
          page?.pop();
        }}
      />
    </HostScreen>
  );
}
