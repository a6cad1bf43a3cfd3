/*
 * Carries one model from an empty canvas to a running animation and frees what it used. The
 * constructor sets up renderer, lights and listeners; `show` later places the model, gilds it and
 * hangs it under `root`. The frame loop is started in `syncRun` alone, from the flags `destroyed`,
 * `active` and `inView`, which the setters change before they call it. Pointer events only set a
 * target, and `#draw` eases the pose towards it.
 */
import {
  ACESFilmicToneMapping,
  Group,
  type Object3D,
  PerspectiveCamera,
  Scene,
  SRGBColorSpace,
  WebGLRenderer,
  type WebGLRenderTarget,
} from "three";
import { type Celestial, celestial } from "../celestial/layer.ts";
import { goldEnvironment } from "../gold/environment.ts";
import { applyMaterials, tintGold } from "../gold/materials.ts";
import { disposeTree } from "./dispose.ts";
import { viewerLights } from "./lights.ts";
import { frameClock, type Pointer, pointerTurn, pose } from "./motion.ts";
import { type BookViewerOptions, modeOf, type ViewerMode } from "./options.ts";
import { type Frame, place } from "./placement.ts";

/** One model in one container, with a rendering context of its own. */
export class BookViewer {
  readonly canvas = document.createElement("canvas");
  readonly scene = new Scene();
  /**
   * Takes the sway, tilt and lift of each frame. The placement is written to the model below it,
   * so neither overwrites the other.
   */
  readonly root = new Group();
  readonly camera: PerspectiveCamera;
  readonly mode: ViewerMode;
  /**
   * Stays undefined if creating the context throws, which is why `dispose` asks before using it.
   */
  renderer!: WebGLRenderer;
  envRT: WebGLRenderTarget | null = null;
  bg: Celestial | null = null;
  model: Object3D | null = null;
  io: IntersectionObserver | null = null;
  /** the pending frame request, 0 when there is none */
  raf = 0;
  running = false;
  active: boolean;
  /**
   * True from the start, so a viewer without an observer counts as visible.
   */
  inView = true;
  destroyed = false;

  readonly #frame: Frame;
  readonly #clock = frameClock();
  /**
   * One signal for the listeners on container, window and canvas; a single abort removes them
   * together.
   */
  readonly #listening = new AbortController();
  #pointer: Pointer = { x: 0, y: 0 };
  #target: Pointer = { x: 0, y: 0 };

  constructor(
    readonly container: HTMLElement,
    readonly options: BookViewerOptions,
  ) {
    // A container that is not laid out yet measures 0: it then counts as 360 wide, and a missing
    // height is taken from the width.
    const width = container.clientWidth || 360;
    this.#frame = { width, height: container.clientHeight || width };
    this.mode = modeOf(options);
    this.active = !options.paused;
    this.camera = new PerspectiveCamera(30, width / this.#frame.height, 0.05, 300);
    this.camera.position.set(0, 0.1, 5.2);
    try {
      this.#build();
    } catch (error) {
      // The caller gets no instance from a constructor that throws, so whatever was already built
      // has to be released here.
      this.dispose();
      throw error;
    }
  }

  #build() {
    const { canvas, container, options, scene } = this;
    this.renderer = new WebGLRenderer({ canvas, alpha: true, antialias: true, powerPreference: "high-performance" });
    this.renderer.outputColorSpace = SRGBColorSpace;
    this.renderer.toneMapping = ACESFilmicToneMapping;
    this.renderer.toneMappingExposure = options.exposure ?? (options.angelMode ? 0.95 : 1.06);
    this.renderer.setPixelRatio(Math.min(devicePixelRatio || 1, options.dprCap || 2));
    // `false` keeps the renderer from writing pixel sizes into the style, where they would replace
    // the 100% set below.
    this.renderer.setSize(this.#frame.width, this.#frame.height, false);
    this.renderer.setClearColor(0x000000, 0);
    canvas.setAttribute("aria-hidden", "true");
    Object.assign(canvas.style, { display: "block", width: "100%", height: "100%" });
    container.append(canvas);
    this.#reflect();
    scene.add(...viewerLights(Boolean(options.angelMode)), this.root);
    this.#listen();
    if (options.pauseWhenOffscreen) this.#observe();
  }

  /** Gives the gold a room to reflect; without one it is lit by the lamps alone. */
  #reflect() {
    // Runs again after a lost context, so the earlier target is released before a new one is
    // rendered.
    this.envRT?.dispose();
    this.envRT = null;
    try {
      // `undefined` selects the default blur of `goldEnvironment`, 0.03.
      this.envRT = goldEnvironment(this.renderer, this.options.angelMode ? 0.25 : undefined);
    } catch (error) {
      console.error(error);
    }
    this.scene.environment = this.envRT?.texture ?? null;
    this.scene.environmentIntensity = this.options.angelMode ? 1.15 : 1;
  }

  #listen() {
    const { canvas, container } = this;
    const { signal } = this.#listening;
    container.addEventListener(
      "pointermove",
      (event) => {
        this.#target = pointerTurn(event, container.getBoundingClientRect());
      },
      { passive: true, signal },
    );
    container.addEventListener(
      "pointerleave",
      () => {
        this.#target = { x: 0, y: 0 };
      },
      { signal },
    );
    addEventListener("resize", () => this.resize(), { signal });
    // Browsers show a lost drawing as a white sheet with a torn picture.
    canvas.addEventListener("webglcontextlost", () => this.#veil(true), { signal });
    // The renderer restores the rest by itself; what was drawn on the lost context has to be drawn again.
    canvas.addEventListener(
      "webglcontextrestored",
      () => {
        this.#reflect();
        this.renderOnce();
        this.#veil(false);
      },
      { signal },
    );
  }

  #veil(hidden: boolean) {
    this.canvas.style.visibility = hidden ? "hidden" : "";
  }

  #observe() {
    try {
      // Several reports can come in one call; the last is the latest state.
      this.io = new IntersectionObserver((reports) => this.setVisible(reports.at(-1)!.isIntersecting), {
        threshold: 0.01,
      });
      this.io.observe(this.container);
    } catch {
      this.io = null; // then it draws wherever it is
    }
  }

  /** Places and gilds a loaded model, and begins to turn it. */
  show(model: Object3D): void {
    const { options } = this;
    try {
      place(model, this.camera, this.#frame, options);
    } catch (error) {
      console.error(error); // a model without bounds can't be placed
      // The model is not under `root` yet, so `dispose` would not reach it later.
      disposeTree(model);
      return;
    }
    if (options.angelMode || options.plated) applyMaterials(model, options);
    else tintGold(model, options.goldColor ?? options.angelColor);
    this.root.add(model);
    // Has to be set before `renderOnce`, which draws nothing without a model.
    this.model = model;
    this.canvas.dataset.modelReady = "1";
    this.canvas.dataset.mode = this.mode;
    // The sky is built from the camera, so it waits until `place` has set that up.
    if (options.background) this.#buildSky();
    this.renderOnce();
    this.syncRun();
  }

  #buildSky() {
    // `resize` comes here again, so the old sky leaves the scene and is freed before the next is
    // built.
    if (this.bg) {
      this.scene.remove(this.bg.group);
      disposeTree(this.bg.group);
      this.bg = null;
    }
    try {
      this.bg = celestial(this.camera, this.options);
      this.scene.add(this.bg.group);
    } catch (error) {
      console.error(error); // the model is shown all the same
    }
  }

  setActive(on: boolean): void {
    this.active = on;
    this.syncRun();
    // Shows the model at once instead of with the first frame of the loop.
    if (on) this.renderOnce();
  }

  setVisible(visible: boolean): void {
    this.inView = visible;
    this.syncRun();
  }

  /** Draws for as long as the viewer is active and in view. */
  syncRun(): void {
    const wanted = !this.destroyed && this.active && this.inView;
    // Calls that change nothing end here; otherwise a second chain of frames could start beside
    // the first.
    if (wanted === this.running) return;
    this.running = wanted;
    // Time counts from 0 again after a pause, so the pause itself does not enter the motion.
    this.#clock.restart();
    if (wanted) this.raf = requestAnimationFrame(this.#draw);
    else this.#cancelFrame();
  }

  #cancelFrame() {
    cancelAnimationFrame(this.raf);
    this.raf = 0;
  }

  /**
   * An arrow function in a field, so that it keeps `this` when the browser calls it.
   */
  #draw = (now: number) => {
    if (!this.running || this.destroyed) return;
    const { t, dt } = this.#clock.tick(now);
    // Each frame covers 6% of what is left: towards 0.4 the pointer goes from 0 to 0.024, then to
    // about 0.047.
    this.#pointer.x += (this.#target.x - this.#pointer.x) * 0.06;
    this.#pointer.y += (this.#target.y - this.#pointer.y) * 0.06;
    const { angelMode, rotateSpeed = 0.1 } = this.options;
    const { turn, tilt, lift } = pose(Boolean(angelMode), t, rotateSpeed, this.#pointer);
    this.root.rotation.set(tilt, turn, 0);
    this.root.position.y = lift;
    this.bg?.update(t, dt);
    this.#render();
    // Asked for after the drawing; as `#render` swallows its errors, a failed frame does not end
    // the loop.
    this.raf = requestAnimationFrame(this.#draw);
  };

  renderOnce(): void {
    if (this.model && !this.destroyed) this.#render();
  }

  #render() {
    try {
      this.renderer.render(this.scene, this.camera);
    } catch {
      // this frame is left out, the next one is drawn
    }
  }

  resize(): void {
    const width = this.container.clientWidth || this.#frame.width;
    const height = this.container.clientHeight || width;
    // Setting the size empties the canvas, so a paused viewer needs the `renderOnce` below to show
    // its model again.
    this.renderer.setSize(width, height, false);
    this.camera.aspect = width / height;
    this.camera.updateProjectionMatrix();
    if (this.bg) this.#buildSky();
    this.renderOnce();
  }

  /** Gives everything back, the rendering context at once: browsers allow only a few. */
  dispose(): void {
    // Set first, because a model may still be loading: whoever awaits it reads this flag before
    // handing it over.
    this.destroyed = true;
    this.running = false;
    this.active = false;
    this.#cancelFrame();
    this.io?.disconnect();
    // Comes before the context is given up below, so that loss no longer reaches the handlers of
    // this viewer.
    this.#listening.abort();
    this.canvas.remove();
    // The sky hangs in the scene itself, not under `root`, and needs its own call.
    if (this.bg) disposeTree(this.bg.group);
    disposeTree(this.root);
    this.envRT?.dispose();
    this.renderer?.dispose();
    // Asking for the same kind of context again returns the one the canvas already has; the `?.`
    // covers a browser that gives none or lacks the extension.
    this.canvas.getContext("webgl2")?.getExtension("WEBGL_lose_context")?.loseContext();
  }
}
