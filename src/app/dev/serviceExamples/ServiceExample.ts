/**
 * An operation of a facade with example arguments, and the fields of its answer that screens read:
 * `Result.CostDetails.CostID` is that of the first entry of a list.
 */
export type ServiceExample = [call: () => unknown, ...fields: string[]];

/** By the facade and the operation: `CostInfo.getList`. */
export type ServiceExamples = Record<string, ServiceExample>;
