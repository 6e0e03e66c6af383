/*
 * Holds the state of one picture poster while it is edited, previewed, saved and uploaded. The
 * background, texts and colours are observable, and the picture address, film and height are
 * derived from them. Saving runs in a fixed order: staff data and code first, then the capture,
 * then the message, from which an upload can follow. Each change marks the poster as unsaved, and
 * only a successful capture clears that mark.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { Toast } from '@/components/Toast';
import { screen, type Page } from '@/navigation';
import type { StaffInfo } from '@/net/records';
import { loadStaffInfo } from '@/net/staffInfo';
import { UtilFunc } from '@/net/UtilFunc';
import { Alert } from '@/platform/Alert';
import type { Capture } from '@/platform/capture';
import { log } from '@/platform/log';
import type { Picture } from '@/platform/pictures';
import { PosterCanvas } from '../canvas/PosterCanvas';
import { PosterCode } from '../code/PosterCode';
import { FileType, type MaterialItem } from '../records';
import { PosterUpload, uploadFrom } from '../uploadPoster';
import { backgroundHeight, templates } from './templates';
import { isNumber, vertical } from './texts';
import { firstTexts, textSlots, type TextName, type TextSlot } from './textSlots';

/**
 * A template without an entry takes the constructor's fallback: number 2 gets '#CE43FA' for the
 * title and '#fff' for the subtitle.
 */
const titleColors: Record<number, string> = { 0: '#fff', 1: '#fff', 3: '#EC2914' };
const subtitleColors: Record<number, string> = { 0: '#BFF232', 3: '#BFF232' };

/** A poster that an adviser puts together. */
export class PosterEditStore {
  readonly canvas = new PosterCanvas();
  readonly code = new PosterCode();
  private readonly poster = new PosterUpload();
  staff: StaffInfo = UtilFunc.getStaffInfo();
  texts = { ...firstTexts };
  selectTitleColor: string;
  selectSubtitleColor: string;
  /** The background, from the phone or the agency's library. */
  selectObject: Picture | MaterialItem | null = null;
  showPreview = false;
  posterLoading = false;
  /** The poster has become another one since it was saved. */
  isUnsaved = false;
  isUploading = false;

  constructor(
    readonly selectIndex: number,
    private readonly page?: Page | null,
  ) {
    this.selectTitleColor = titleColors[selectIndex] ?? '#CE43FA';
    this.selectSubtitleColor = subtitleColors[selectIndex] ?? '#fff';
    // Bound methods can be handed on bare, as useBackground does with setBackground. The two ref
    // fields track only reassignment, so a chosen film comes back as the same object, and changes
    // inside it go unnoticed.
    makeAutoObservable<this, 'page' | 'poster'>(
      this,
      {
        canvas: false,
        code: false,
        selectIndex: false,
        page: false,
        poster: false,
        staff: observableRef,
        selectObject: observableRef,
      },
      { autoBind: true },
    );
  }

  get template() {
    return templates[this.selectIndex]!;
  }

  /** The address of what shows as background: of a film its cover. */
  get selectPicture(): string | undefined {
    const choice = this.selectObject;
    if (!choice) return undefined;
    // Only a picture from the phone has 'uri'; this tells the two kinds of choice apart here and
    // in backgroundHeight.
    if ('uri' in choice) return choice.uri;
    return this.film ? this.film.Video?.ImageUrl : UtilFunc.getPosterImagePath(choice.FilePath);
  }

  get film(): MaterialItem | undefined {
    const choice = this.selectObject;
    const isFilm = choice && 'FileTypeID' in choice && choice.FileTypeID === FileType.video;
    return isFilm ? choice : undefined;
  }

  get backgroundHeight() {
    const choice = this.selectObject;
    // A library item passes no size, so the template's own height applies.
    return backgroundHeight(this.template, choice && 'uri' in choice ? choice : undefined);
  }

  setBackground(choice: Picture | MaterialItem) {
    this.selectObject = choice;
    this.isUnsaved = true;
  }

  /** Takes what was entered on the edit page. */
  write(name: TextName, text: string, color = 'Normal') {
    const slot: TextSlot = textSlots[name];
    // The check comes before any change, so a refused price leaves both the text and isUnsaved as
    // they were. Empty text passes.
    if (slot.isPrice && !isNumber(text)) {
      Alert.alert('必须填入数字');
      return;
    }
    this.isUnsaved = true;
    // This one text is stored already stacked: '三亚' becomes '三\n亚\n'. The others are kept as
    // entered.
    this.texts[name] = name === 'tp2CityText' ? vertical(text) : text;
    if (slot.color && color !== 'Normal') this[slot.color] = color;
  }

  async load() {
    await Promise.all([this.loadStaff(), this.code._fetchData()]);
  }

  private async loadStaff() {
    // A known UserCode spares the request, since both load and SavePoster come through here.
    if (this.staff.UserCode) return;
    const staff = await loadStaffInfo();
    runInAction(() => (this.staff = staff));
  }

  /** Answers whether there is something to show or save. */
  hasBackground() {
    if (!this.selectPicture) Alert.alert('请选择图片');
    return !!this.selectPicture;
  }

  enterPreview() {
    this.showPreview = true;
  }

  leavePreview() {
    this.showPreview = false;
  }

  async SavePoster() {
    // hasBackground stands last because it shows an alert: a second tap during a save or upload
    // ends silently.
    if (this.posterLoading || this.isUploading || !this.hasBackground()) return;
    this.posterLoading = true;
    this.showPreview = false;
    await Promise.all([this.loadStaff(), this.code.fill()]);
    await this.screenPhoto();
  }

  private async screenPhoto() {
    // A failed capture becomes undefined, so the lines below still run and release posterLoading.
    const picture = await this.canvas.save().catch((error) => {
      log.debug('The poster is not saved', error);
      return undefined;
    });
    runInAction(() => {
      this.posterLoading = false;
      if (picture) this.isUnsaved = false;
    });
    // On a closed page the state is settled but no message appears.
    if (this.page?.closed) return;
    if (picture) this.tellSaved(picture);
    else Alert.alert('保存失败');
  }

  private tellSaved(picture: Capture) {
    // A film's poster is not offered for upload.
    if (this.film) {
      Toast.info('海报图片成功保存，请到相册查看！');
      return;
    }
    Alert.alert(
      '',
      '海报已保存到本地相册，是否将海报上传到生成记录',
      [
        { text: '取消', style: 'cancel' },
        { text: '确定', onPress: () => void this.uploadPhoto(picture) },
      ],
      { cancelable: false },
    );
  }

  private async uploadPhoto(picture: Capture) {
    this.isUploading = true;
    // The base64 text is asked for only once uploadFrom runs this function.
    const upload = async () => this.poster.run(await picture.base64(), this.staff);
    const isUploaded = await uploadFrom(this.page, upload, '海报已保存到本地相册');
    if (isUploaded) this.page?.push({ component: screen('PosterSavedPage') });
    runInAction(() => (this.isUploading = false));
  }
}
