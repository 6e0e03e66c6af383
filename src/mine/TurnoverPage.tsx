/*
 * Draws a titled host screen whose whole content is the state "unbuilt".
 */
import { HostScreen, type HostProps } from '../components/HostScreen';
import { StateView } from '../components/StateView';

export const TurnoverPage = ({ navigator }: HostProps) => (
  <HostScreen title="团队毛利和提成" navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
