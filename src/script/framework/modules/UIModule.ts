// The stack of full screens. Hidden ones are kept and used again.

import { log, type Node, world } from '../../../engine';
import { BUNDLE_OF } from '../../config/UIForms';
import type { Prefab } from '../bundle';
import { Lite } from '../Lite';
import { ToastForm } from '../ui/ToastForm';
import { type DataOfForm, type FormName, type Forms, UIForm } from '../ui/UIForm';
import { Common } from '../utils/Common';
import { BaseModule } from './BaseModule';
import type { Loaded } from './ResourceModule';

export interface UIFormModel {
  name: FormName;
  /** Null while the form's prefab is loading, and so is `UIForm`. */
  node: Node | null;
  UIForm: UIForm | null;
  zIndex: number;
}

export type FormShown = (model: UIFormModel, data: unknown) => void;

/** Above every form; a long run that has pushed more of them lifts it further. */
const TOAST_DEPTH = 1000;

export class UIModule extends BaseModule {
  private layerIndex = 0;
  private readonly UIRoot = 'prefab/ui/';
  private UIFormStack: UIFormModel[] = [];
  private cachedUIForms: UIFormModel[] = [];
  private mToastForm: ToastForm | null = null;
  private readonly prefabs = new Map<string, Prefab>();
  private toasts: [text: string, extra?: number][] = [];

  override start() {
    Lite.ui = this;
  }

  /** The node of the scene that all screens lie on. */
  get canvas(): Node {
    return world.scene.child('Canvas')!;
  }

  /** Registers a form. From then on it is shown without loading, whatever bundle is named. */
  addPrefab(name: string, prefab: Prefab, replace = true) {
    const known = this.prefabs.get(name);
    if (known && !replace) return log.error('已经存在同名 prefab', name);
    if (known) log.warn('替换同名预制体form old：', known, 'new ：', prefab);
    this.prefabs.set(name, prefab);
  }

  private bring(name: string, bundleName: string, done: Loaded<Prefab>) {
    const known = this.prefabs.get(name);
    if (known) done(null, known);
    else if (bundleName) Lite.resource.loadBundleRes(bundleName, name, 'prefab', done);
    else Lite.resource.loadAsset(this.UIRoot + name, 'prefab', done);
  }

  /** Shows the form of that name. A form of another game names the bundle that it comes from. */
  pushUIForm<Name extends FormName>(
    name: Name,
    data?: DataOfForm<Name>,
    shown?: FormShown | null,
    bundleName = BUNDLE_OF[name] ?? '',
  ) {
    const given = data === undefined ? {} : data;
    const cached = this.cachedUIForms.find((model) => model.name === name);
    const model = cached ?? { name, node: null, UIForm: null, zIndex: 0 };
    this.cachedUIForms = this.cachedUIForms.filter((other) => other !== cached);
    model.zIndex = this.layerIndex++;
    this.UIFormStack.push(model);
    if (cached) return this.show(model, given, shown);

    this.bring(name, bundleName, (error, prefab) => {
      // It was hidden while it was loading: it is not shown.
      if (!this.UIFormStack.includes(model)) return;
      const node = prefab?.();
      const form = node?.getComponent(UIForm);
      if (!node || !form) {
        log.error(`form "${name}" cannot be shown`, error);
        this.UIFormStack = this.UIFormStack.filter((other) => other !== model);
        return;
      }
      form.formName = name;
      model.node = node;
      model.UIForm = form;
      this.show(model, given, shown);
    });
  }

  private show(model: UIFormModel, data: unknown, shown?: FormShown | null) {
    const { node, UIForm: form } = model as { node: Node; UIForm: UIForm };
    node.parent = this.canvas;
    form.willShow(data);
    node.active = true;
    const wanted = (data as { zIndex?: unknown } | null)?.zIndex;
    node.zIndex = typeof wanted === 'number' ? wanted : model.zIndex;
    form.onShow(data);
    if (form.isMask && !node.child(form.maskName)) {
      const mask = Lite.entity.showEntity(form.maskName, node, null);
      if (mask) mask.node.zIndex = -1;
    }
    if (form.isPopEffect) Common.popOpenAnim(node);
    shown?.(model, data);
  }

  /** Hides every form of that name; those still loading are forgotten. */
  hideUIForm(name: FormName, data?: unknown, done?: () => void) {
    for (const model of this.UIFormStack.filter((other) => other.name === name)) this.hide(model, data, done);
  }

  /** Hides this one form, whatever others of its name are on the stack. */
  hideForm(form: UIForm) {
    const model = this.UIFormStack.find((other) => other.UIForm === form);
    if (model) this.hide(model);
  }

  private hide(model: UIFormModel, data?: unknown, done?: () => void) {
    const { node, UIForm: form } = model;
    form?.willHide(data);
    form?.onHide(data);
    this.UIFormStack = this.UIFormStack.filter((other) => other !== model);
    if (!node || !form) return done?.();
    this.cachedUIForms.push(model);
    const end = () => {
      // It was pushed again before its closing animation had ended: it stays.
      if (this.cachedUIForms.includes(model)) {
        node.active = false;
        node.parent = null;
      }
      done?.();
    };
    if (form.isPopEffect) Common.popCloseAnim(node).then(end);
    else form.hideAnim(end);
  }

  /** Takes away the topmost form. */
  pop(destroy = false, done?: () => void) {
    const top = this.UIFormStack.at(-1);
    if (top && destroy) this.destroy(top);
    else if (top) this.hide(top, undefined, done);
  }

  /** Ends every form of that name; the next one is a new one. */
  destroyUIForm(name: FormName, data?: unknown) {
    for (const model of this.UIFormStack.filter((other) => other.name === name)) this.destroy(model, data);
  }

  private destroy(model: UIFormModel, data?: unknown) {
    const { node, UIForm: form } = model;
    form?.willHide(data);
    if (node) node.parent = null;
    form?.onHide(data);
    this.UIFormStack = this.UIFormStack.filter((other) => other !== model);
    node?.destroy();
  }

  getFormModel = (name: FormName): UIFormModel | undefined => this.UIFormStack.find((model) => model.name === name);

  getUIForm = <Name extends FormName>(name: Name) => (this.getFormModel(name)?.UIForm ?? null) as Forms[Name] | null;

  /** True already while the form is loading. */
  hasUIForm = (name: FormName): boolean => this.getFormModel(name) !== undefined;

  /** Takes the toast away before its time. */
  hideToast() {
    if (this.mToastForm?.isValid) this.mToastForm.dismiss();
  }

  showToast(text: string, extra?: number) {
    if (this.mToastForm?.isValid) {
      this.mToastForm.node.zIndex = Math.max(TOAST_DEPTH, this.layerIndex);
      return this.mToastForm.show(text, extra);
    }
    this.toasts.push([text, extra]);
    if (this.toasts.length > 1) return;
    this.bring('toastForm', '', (error, prefab) => {
      const waiting = this.toasts.splice(0);
      const node = prefab?.();
      const form = node?.getComponent(ToastForm);
      if (!node || !form) return log.error('the toast cannot be shown', error);
      this.mToastForm = form;
      node.parent = this.canvas;
      node.zIndex = TOAST_DEPTH;
      for (const toast of waiting) form.show(...toast);
    });
  }

  // ---- for games to come. Nothing here uses it.

  hideAllUIForm() {
    for (const model of [...this.UIFormStack].reverse()) this.hide(model);
  }
}
