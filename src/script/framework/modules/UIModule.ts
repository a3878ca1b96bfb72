// The stack of full screens. Hidden screens are kept and shown again.

import { log, type Node, world } from '../../../engine';
import { BUNDLE_OF, TRANSITION_FORM, UIForms } from '../../config/UIForms';
import type { Prefab } from '../bundle';
import { Lite } from '../Lite';
import { shield } from '../ui/shield';
import { ToastForm } from '../ui/ToastForm';
import { type DataOfForm, type FormName, type Forms, UIForm } from '../ui/UIForm';
import { Common } from '../utils/Common';
import { BaseModule } from './BaseModule';
import type { Loaded } from './ResourceModule';

export interface UIFormModel {
  name: FormName;
  /** `node` and `UIForm` are null while the prefab is loading. */
  node: Node | null;
  UIForm: UIForm | null;
  zIndex: number;
}

export type FormShown = (model: UIFormModel, data: unknown) => void;

/** zIndex of toasts, above all forms except the curtain. After more than 1000 opened forms, `showToast` raises it. */
const TOAST_DEPTH = 1000;

export class UIModule extends BaseModule {
  private layerIndex = 0;
  private readonly UIRoot = 'prefab/ui/';
  private UIFormStack: UIFormModel[] = [];
  private cachedUIForms: UIFormModel[] = [];
  /** The form that the player sees, behind the curtain if there is one. */
  private top?: UIFormModel;
  private mToastForm: ToastForm | null = null;
  private readonly prefabs = new Map<string, Prefab>();
  private toasts: [text: string, extra?: number][] = [];

  override start() {
    Lite.ui = this;
  }

  /** The scene node that contains all screens. */
  get canvas(): Node {
    return world.scene.child('Canvas')!;
  }

  /** Registers a form, which is then shown without loading any bundle. */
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

  /** Shows a form. Only the screens in `src/templates/` need a `bundleName`. */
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
      // Stop if the form was hidden while it was loading.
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
    this.shieldTop();
    if (form.isMask && !node.child(form.maskName)) {
      const mask = Lite.entity.showEntity(form.maskName, node, null);
      if (mask) mask.node.zIndex = -1;
    }
    if (form.isPopEffect) Common.popOpenAnim(node);
    shown?.(model, data);
  }

  /**
   * Called after each change of the stack. If another form is on top now, it ignores touches for a moment, because they
   * were meant for the form before. Only the game screen reacts at once.
   */
  private shieldTop() {
    const top = this.UIFormStack.findLast(({ name, node }) => node && name !== TRANSITION_FORM);
    if (top === this.top) return;
    this.top = top;
    if (top?.node && top.name !== UIForms.GameForm) shield(top.node);
  }

  /** Hides all forms of that name, including those that are still loading. */
  hideUIForm(name: FormName, data?: unknown, done?: () => void) {
    for (const model of this.UIFormStack.filter((other) => other.name === name)) this.hide(model, data, done);
  }

  /** Hides this form only, even if others of the same name are on the stack. */
  hideForm(form: UIForm) {
    const model = this.UIFormStack.find((other) => other.UIForm === form);
    if (model) this.hide(model);
  }

  private hide(model: UIFormModel, data?: unknown, done?: () => void) {
    const { node, UIForm: form } = model;
    form?.willHide(data);
    form?.onHide(data);
    this.UIFormStack = this.UIFormStack.filter((other) => other !== model);
    this.shieldTop();
    if (!node || !form) return done?.();
    this.cachedUIForms.push(model);
    const end = () => {
      // Keep the form if it was pushed again during its closing animation.
      if (this.cachedUIForms.includes(model)) {
        node.active = false;
        node.parent = null;
      }
      done?.();
    };
    if (form.isPopEffect) Common.popCloseAnim(node).then(end);
    else form.hideAnim(end);
  }

  /** Hides or destroys the topmost form. */
  pop(destroy = false, done?: () => void) {
    const top = this.UIFormStack.at(-1);
    if (top && destroy) this.destroy(top);
    else if (top) this.hide(top, undefined, done);
  }

  /** Destroys all forms of that name, except hidden ones, which are kept for the next push. */
  destroyUIForm(name: FormName, data?: unknown) {
    for (const model of this.UIFormStack.filter((other) => other.name === name)) this.destroy(model, data);
  }

  private destroy(model: UIFormModel, data?: unknown) {
    const { node, UIForm: form } = model;
    form?.willHide(data);
    if (node) node.parent = null;
    form?.onHide(data);
    this.UIFormStack = this.UIFormStack.filter((other) => other !== model);
    this.shieldTop();
    node?.destroy();
  }

  getFormModel = (name: FormName): UIFormModel | undefined => this.UIFormStack.find((model) => model.name === name);

  getUIForm = <Name extends FormName>(name: Name) => (this.getFormModel(name)?.UIForm ?? null) as Forms[Name] | null;

  /** Whether the form is on the stack. It may still be loading. */
  hasUIForm = (name: FormName): boolean => this.getFormModel(name) !== undefined;

  /** Hides the toast before its time is over, but only if it shows one of these texts. */
  hideToast(...texts: string[]) {
    const toast = this.mToastForm;
    if (toast?.isValid && texts.includes(toast.msgText.text)) toast.dismiss();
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

  // ---- unused in this game, kept for future games

  hideAllUIForm() {
    for (const model of [...this.UIFormStack].reverse()) this.hide(model);
  }
}
