import { randomUUID } from 'node:crypto';
import { setImmediate as nextTurn } from 'node:timers/promises';
import vm from 'node:vm';

import type { TestBackend } from '../../server/TestBackend';
import { AS_ON_A_PHONE } from '../phoneEngine';
import { Clock } from './Clock';
import type { Handle } from './build/entry';
import { Emitter, lenient } from './fakes';
import { Keyboard } from './Keyboard';
import { expoModules, turboModules } from './nativeModules';
import { ScreenReader } from './ScreenReader';
import { Screen, givenProps, textOf, type View } from './Screen';

export type PhonePlatform = 'android' | 'ios';

/** What outlasts a restart. */
export interface Kept {
  items: Map<string, string>;
  secrets: Map<string, string>;
  /** The identity token that Google's account chooser answers with. */
  googleAccount?: string;
  /** The notification whose tap starts the app. */
  tapped?: string;
}

/** Longer than any guard against a double tap. */
const MOMENT = 700;
/** No network and no person is to blame for these, so they are faults even where the app catches them. */
const SLIPS = ['ReferenceError', 'TypeError'];
const FAKE_IT = 'If the library is new, give it a line in tests/phones/nativeModules.ts.';

export const nameOf = (view: View): string => view.props['accessibilityLabel'] || textOf(view);

/** A phone's build of the app in an engine of its own, with nothing of Node or a browser in it. */
export class NativePhone {
  readonly faults: string[] = [];
  readonly clock = new Clock();
  readonly screen = new Screen((message) => this.fault(message));
  readonly keyboard = new Keyboard(this);
  readonly screenReader = new ScreenReader(this);
  readonly sounding = new Set<object>();
  readonly listening = new Set<object>();
  /** An iPhone then lets no other sound through. */
  isInCall = false;
  readonly deleted: string[] = [];
  /** Who keeps the screen from going dark. */
  readonly keptAwake = new Set<string>();
  readonly notBackedUp: string[] = [];
  /** The addresses that the app handed to other apps. */
  readonly opened: string[] = [];
  showsSplash = true;
  /** A silent one takes every question and answers none. */
  network: 'sound' | 'silent' | 'none' = 'sound';
  /** One is left from a sign-in that came to nothing. */
  knowsGoogleAccount = true;
  /** Answers the app's question for an update. */
  answerFromStore?: (answer: object) => void;
  private readonly calls = new Set<Promise<unknown>>();
  private readonly callable = new Map<string, () => any>();
  private app?: vm.Script;
  private window = 1;
  private readonly context = vm.createContext(vm.constants?.DONT_CONTEXTIFY);
  private readonly global = vm.runInContext('globalThis', this.context);

  constructor(
    readonly platform: PhonePlatform,
    readonly kept: Kept,
    readonly backend: TestBackend,
  ) {}

  fault(error: unknown): void {
    const { stack, message = String(error) } = Object(error) as Partial<Error>;
    const isUnfaked = /Cannot find native module|TurboModuleRegistry.getEnforcing/.test(message);
    this.faults.push(isUnfaked ? `${message} ${FAKE_IT}` : (stack ?? message));
  }

  async start(app: vm.Script): Promise<void> {
    this.app = app;
    const modules = Object.entries(expoModules(this)).map(([name, known]) => [
      name,
      lenient(Object.assign(new Emitter(), known)),
    ]);
    const turbo = Object.entries(turboModules(this)).map(([name, known]) => [name, lenient(known)]);
    Object.assign(this.global, this.clock.globals(this.global.Date), {
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, make: () => unknown) => this.callable.set(name, make),
      RN$handleException: (error: unknown) => (this.fault(error), true),
      HermesInternal: { hasPromise: () => true },
      nativeLoggingHook() {},
      nativeFabricUIManager: {
        ...this.screen.uiManager,
        dispatchCommand: this.keyboard.dispatchCommand,
        sendAccessibilityEvent: this.screenReader.goTo,
      },
      nativeModuleProxy: Object.fromEntries(turbo),
      __nativeComponentRegistry__hasComponent: () => true,
      // The engine's own.
      TextEncoder,
      atob,
      btoa,
      expo: {
        EventEmitter: Emitter,
        NativeModule: Emitter,
        SharedObject: Emitter,
        SharedRef: Emitter,
        modules: Object.fromEntries(modules),
        uuidv4: randomUUID,
        getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
        reloadAppAsync: async () => {},
      },
    });
    vm.runInContext(AS_ON_A_PHONE, this.context);
    await this.act(() => {
      app.runInContext(this.context);
      this.global.console.debug = (what: string, error?: { name?: string; frames?: string }) => {
        if (SLIPS.includes(error?.name ?? '')) this.fault(`${what}: ${error?.name}\n${error?.frames}`);
      };
      this.openWindow();
    });
  }

  openWindow(): void {
    this.window += 10;
    this.global.RN$AppRegistry.runApplication('main', { rootTag: this.window, initialProps: {}, fabric: true });
  }

  closeWindow(window = this.window): void {
    this.global.RN$stopSurface(window);
  }

  /** As when its letters are made larger: Android opens the new window before it closes the old one. */
  replaceWindow(): void {
    const old = this.window;
    this.openWindow();
    this.closeWindow(old);
  }

  /** An error as the app knows it. Node's own are none to the app, and lose their message there. */
  error(message: string): Error {
    return new this.global.Error(message);
  }

  takeHandle(): Promise<Handle> {
    return this.global.takeHandle();
  }

  /** Whatever host is named, the tests' backend answers: nothing leaves this machine. */
  fetch(url: string, request: RequestInit): Promise<{ reply: Response; body: Buffer }> {
    if (this.network === 'none') return Promise.reject(this.error('Network request failed'));
    if (this.network === 'silent') return new Promise(() => {});
    const { pathname, search } = new URL(url);
    const call = fetch(this.backend.address + pathname + search, { ...request, redirect: 'manual' })
      .then(async (reply) => ({ reply, body: Buffer.from(await reply.arrayBuffer()) }))
      .catch((error: Error) => Promise.reject(this.error(error.message)))
      .finally(() => this.calls.delete(call));
    this.calls.add(call);
    return call;
  }

  /** Does something to the phone, and lets all happen that follows from it within the time. */
  async act(deed: () => void, milliseconds = MOMENT): Promise<void> {
    const end = this.clock.now + milliseconds;
    for (let work: typeof deed | undefined = deed; work; work = this.clock.next(end)) {
      try {
        work();
        do {
          await Promise.allSettled(this.calls);
          await nextTurn();
        } while (this.calls.size > 0 || this.screen.layOut());
      } catch (error) {
        this.fault(error);
      }
    }
    this.keyboard.check();
  }

  wait(seconds: number): Promise<void> {
    return this.act(() => {}, seconds * 1000);
  }

  /** All that answers to a finger now. */
  controls(): View[] {
    return this.screen.inSight().filter((view) => {
      const given = givenProps(view);
      return (
        given['onResponderRelease'] && !/Scroll|TextInput/.test(view.kind) && !given['accessibilityState']?.disabled
      );
    });
  }

  tap(view: View): Promise<void> {
    return this.act(() => this.screen.tap(view, this.clock.now));
  }

  press(name: string): Promise<void> {
    const control = this.controls().find((view) => nameOf(view) === name);
    if (!control) throw new Error(`"${name}" cannot be pressed. The screen shows: ${this.screen.words().join(' | ')}`);
    return this.tap(control);
  }

  /** An open modal has Android's key to itself. */
  pressBackKey(): Promise<void> {
    const [top] = this.screen.inSight();
    const isModal = top?.kind.endsWith('ModalHostView');
    return this.act(() => (isModal ? this.screen.send(top!, 'topRequestClose') : this.emit('hardwareBackPress')));
  }

  /** Another app comes to the front, or this one does again. */
  turnTo(state: 'background' | 'active'): void {
    this.clock.isStoppedForApp = this.platform === 'android' && state === 'background';
    this.emit('appStateDidChange', { app_state: state });
  }

  /** The phone ends the app wherever it is, and somebody opens it again. */
  async restart(): Promise<NativePhone> {
    const next = new NativePhone(this.platform, structuredClone(this.kept), this.backend);
    next.network = this.network;
    await next.start(this.app!);
    this.faults.push(...next.faults);
    return next;
  }

  /** An event of one of Expo's modules. */
  emitFrom(module: string, event: string, ...given: unknown[]): void {
    this.global.expo.modules[module].emit(event, ...given);
  }

  /** An event of React Native's own modules. */
  emit(event: string, ...given: unknown[]): void {
    this.callable.get('RCTDeviceEventEmitter')!().emit(event, ...given);
  }
}
