import { record, type Args, type Check } from '../fields';
import type { HubConnection } from '../hub/types';
import { refuse } from '../refusal';
import type { Sandbox } from '../sandbox';
import { isPresent } from './connections';

/** A method of the hub: checks its fields, and that the connection still has its place. */
export const method =
  <S extends Record<string, Check<unknown>>>(
    fields: S,
    run: (args: Args<S>, user: string, sandbox: Sandbox, by: HubConnection) => unknown,
  ) =>
  (connection: HubConnection, argument: unknown) => {
    if (!isPresent(connection)) refuse('您的账号已在另一处登录');
    const args = record(fields)(argument ?? {}, '') as Args<S>;
    return run(args, connection.user, connection.sandbox, connection);
  };
