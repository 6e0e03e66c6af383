export interface LegalSection {
  /** Empty for a section that continues the one before it. */
  title: string;
  content: string;
}

export interface LegalText {
  introduction?: string;
  sections: LegalSection[];
}

export const lastUpdate = '2027年1月1日';

export const section = (title: string, ...paragraphs: string[]): LegalSection => ({
  title,
  content: paragraphs.join('\n'),
});
