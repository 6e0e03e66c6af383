/*
 * Gives a click handler that has a picture chosen and passes it to changeFace within useSubmit,
 * together with the public IP address looked up beforehand.
 */
import { useEffect, useState } from 'react';
import { choosePicture } from '@/components/choosePicture';
import { useSubmit } from '@/components/load/useSubmit';
import { pictureSources } from '@/components/pictureSources';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { lookupPublicIp } from '@/net/publicIp';
import { changeFace } from './update';

/** Has the employee choose a new face and gives it to him. */
export function useNewFace() {
  const submit = useSubmit(locale.portrait, {
    loading: locale.uploadImg,
    failure: locale.loadingFail,
  });
  const [address, setAddress] = useState('');
  // Asked once per mount, ahead of the click; an upload that starts before the answer carries the
  // initial state.
  useEffect(() => void lookupPublicIp().then(setAddress), []);
  return async () => {
    const read = await choosePicture({
      square: true,
      quality: 0.75,
      texts: pictureSources(),
      onError: (reason) => Toast.info(reason),
    });
    // Without a choice nothing is submitted. The picture itself is read inside changeFace, so a
    // failure to read it falls within the submission too.
    if (read) await submit(() => changeFace(read, address));
  };
}
