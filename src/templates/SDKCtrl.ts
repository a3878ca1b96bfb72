// The settings of an advertising service: its switches, the IDs of its advertisements, and the two texts that players
// have to accept.

import { log } from '../engine';
import { host, store } from '../host';
import { settings } from '../host/settings';
import { Common } from './framework/Common';
import { texts } from './settings';

const STORED = 'Drover_SDK';

const isEntry = (value: unknown): value is { text: unknown } => Common.isObject(value) && 'text' in value;

export class SDKCtrl {
  private static inst?: SDKCtrl;

  static get Inst() {
    return (SDKCtrl.inst ??= new SDKCtrl());
  }

  static readonly OPPO_VERSION = '1.1';
  static playTime = 0;

  qv_version = '';
  qv_native_btn_text = '';
  qv_company = '';
  qv_game_name = '';
  qv_onemin_show_ad_switch = 1;
  qv_native_limit = 0;
  qv_native_click_switch = 0;
  qv_native_slide_switch = 0;
  qv_native_close_num = 0;
  qv_native_gap_time = 0;
  qv_banner_native_switch = 0;
  qv_banner_native_time = 0;
  qv_jump_switch = 0;
  qv_native_touch_switch = 0;
  qv_jump_time = 0;
  qv_start_turntable = 0;
  qv_box_switch = 0;
  qv_box_show_delay = 0;
  qv_start_gap_num = 0;
  qv_desktop_show_delay = 0;
  qv_native_change_switch = 0;
  qv_select_button_switch = 0;
  qv_native_show_delay = 0;

  /** The privacy policy and the service agreement. */
  textArray = ['', ''];

  /** The service's ID for each advertising space. Most are empty, because this game does not use the service. */
  idConfig = {
    banner1: '',
    banner2: '',
    原生1: '',
    原生2: '',
    激励视频: settings.videoUnit,
    九宫格: '',
  };

  /** Whether `qv_version` equals `OPPO_VERSION`, whatever the host is. */
  get IsOppoVersion() {
    return this.qv_version === SDKCtrl.OPPO_VERSION;
  }

  /** Downloads the privacy policy and the service agreement. A text that is not available is empty. */
  GetXYText() {
    texts.forEach((address, index) => {
      host.loadRemote(address).then(
        (document) => this.SetTextStr(index, document),
        () => this.SetTextStr(index, []),
      );
    });
  }

  /** Stores the text of a document. A document is a list of entries whose `text` is a string or a list of strings. */
  SetTextStr(index: number, document: unknown) {
    const entries = Array.isArray(document) ? document.filter(isEntry) : [];
    this.textArray[index] = entries
      .flatMap(({ text }) => text)
      .filter((line) => typeof line === 'string')
      .join('')
      .replaceAll('company', () => this.qv_company || '本公司')
      .replaceAll('app_name', () => this.qv_game_name || '本游戏');
  }

  /** Stores all values of this object under `qv_version`. */
  setVersion() {
    store.setObject(STORED + this.qv_version, this);
  }

  /** Returns the values that `setVersion` stored for a version, or an empty record. */
  getVersion(version: string): Partial<SDKCtrl> {
    const stored = store.getObject<Partial<SDKCtrl>>(STORED + version, '{}');
    log.info('读取Drover结果', stored);
    return stored;
  }
}
