/*
 * Draws the picked people of a Choice as a strip of faces that stays scrolled to its end. Choice
 * replaces its picked array with each change, and the observer redraws from it; those who were
 * chosen from the start are not shown.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { nrOf } from '@/messaging/core/records';
import { Avatar } from '../Avatar';
import type { Choice } from './Choice';

/** Those chosen so far, in their order, and a place for the next one. */
export const ChosenFaces = observer(({ choice }: { choice: Choice }) => {
  // Scrolled from onContentSizeChange, since the new face has its width only after layout.
  const strip = useRef<ScrollView>(null);
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.faces}
      onContentSizeChange={() => strip.current?.scrollToEnd()}
    >
      {choice.picked.map(({ IMNr, FaceUrlPath }) => (
        <Avatar key={nrOf(IMNr)} faceUrlPath={FaceUrlPath} imgSize={FACE} />
      ))}
      <View style={styles.next} />
    </ScrollView>
  );
});

const FACE = 30;

/**
 * Without flexGrow 0 a ScrollView would stretch; so it is about 8 + 30 + 8 = 46 high.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: '#fff' },
  faces: { paddingHorizontal: 10, paddingVertical: 8, gap: 8 },
  next: {
    width: FACE,
    height: FACE,
    borderWidth: 1,
    borderStyle: 'dotted',
    borderRadius: FACE / 2,
    borderColor: '#999',
  },
});
