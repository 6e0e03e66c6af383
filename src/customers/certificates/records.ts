/** A traveller with one of his certificates, as the form edits them. */
export interface PassportInfo {
  PersonCode?: string;
  Name?: string;
}
