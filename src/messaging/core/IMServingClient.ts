/** The messaging server's answers to queries, over HTTP. */
export class IMServingClient {
  constructor(
    readonly address: string,
    readonly token: string,
  ) {}
}
