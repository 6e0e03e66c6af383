import { createContext, useContext } from 'react';
import type { PosterEditStore } from './PosterEditStore';
import type { TextName } from './textSlots';

/** What the parts of a poster show, and what a touch of theirs does. */
export interface Editor {
  store: PosterEditStore;
  _choosePhoto: () => void;
  PreviewPoster: () => void;
  edit: (name: TextName) => void;
}

export const EditorContext = createContext<Editor | null>(null);
export const useEditor = () => useContext(EditorContext)!;
