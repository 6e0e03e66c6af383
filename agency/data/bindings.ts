/** An account of another platform (`TerraceType` 2: WeChat) that signs a user in here. */
export interface Binding {
  UID: string;
  UnionId: string;
  TerraceType: number;
  TerraceName: string;
  NickName: string;
  UserCode: string;
}

export const bindings = (): Binding[] => [];
