/** The pictures wait for the first text or panel that shows one. */
export const loadPictures = () => import('./face/pictures.json');
