import { observable, runInAction } from 'mobx';
import type { StaffInfo } from './records';

const record = observable.box<StaffInfo>({}, { deep: false });

/** The signed-in adviser's employee record; empty while it is not known. Observers follow it. */
export const getStaffInfo = () => record.get();

export const setStaffInfo = (info: StaffInfo) => runInAction(() => record.set(info));
