import { Component } from 'react';
import { imClient } from '../../core';
import type { IMClientConfig, IMClientEvents } from '../../core/records';
import type { IMClientRoutes } from '../../routes';

interface Props {
  config: IMClientConfig;
  routes: IMClientRoutes;
  events: IMClientEvents;
}

/** Runs the messaging client for pages that stand outside the app; hold on to it to start. */
export class IMApp extends Component<Props> {
  start = imClient.start;
  stop = imClient.stop;

  constructor(props: Props) {
    super(props);
    imClient.config = props.config;
    imClient.events = props.events;
    imClient.routes = props.routes;
  }

  override render() {
    return null;
  }
}
