let lastId = 0;

/** Worklets know by it what belongs to the native side, and don't look into it. */
export const NATIVE = { REANIMATED_MAGIC_KEY: true };

const make = (id, view, root, props, handle) => ({
  ...NATIVE,
  id,
  view,
  props,
  handle,
  children: [],
});
const withProps = (node, props) => ({ ...node, props: { ...node.props, ...props } });

/** What a phone draws: a tree of views that React hands over, and the touches that it gets back. */
export function makeViews() {
  let roots = [];
  let sendEvent;

  const manager = {
    createNode: (tag, ...rest) => make(++lastId, ...rest),
    cloneNode: node => ({ ...node }),
    cloneNodeWithNewChildren: (node, children = []) => ({ ...node, children }),
    cloneNodeWithNewProps: withProps,
    cloneNodeWithNewChildrenAndProps: (node, ...rest) => ({
      ...withProps(node, rest.pop()),
      children: rest[0] ?? [],
    }),
    createChildSet: () => [],
    appendChild(parent, child) {
      parent.children = [...parent.children, child];
      return parent;
    },
    appendChildToSet: (children, child) => void children.push(child),
    completeRoot: (tag, children) => void (roots = children),
    registerEventHandler: handler => void (sendEvent = handler),
    dispatchCommand() {},
    measure: (node, answer) => answer(0, 0, 390, 844, 0, 0),
    measureInWindow: (node, answer) => answer(0, 0, 390, 844),
    getBoundingClientRect: () => [0, 0, 390, 844],
    unstable_getCurrentEventPriority: () => 32,
  };

  const below = node => [node, ...node.children.flatMap(below)];
  const all = () => roots.flatMap(below);
  const isScreen = ({ view }) => view === 'RNSScreen';
  /** Without what is hidden, and without the screens that another one covers. */
  function inFront(node) {
    const screens = node.view === 'RNSScreenStack' ? node.children.filter(isScreen) : [];
    const covered = screens.slice(0, -1);
    const seen = node.children.filter(
      child => child.props?.display !== 'none' && !covered.includes(child),
    );
    return [node, ...seen.flatMap(inFront)];
  }
  const visible = () => roots.flatMap(inFront);
  const isHidden = ({ props }) =>
    props?.importantForAccessibility === 'no-hide-descendants' ||
    props?.accessibilityElementsHidden;
  const heard = node => (isHidden(node) ? [] : [node, ...node.children.flatMap(heard)]);
  const isModalWindow = ({ props }) => props?.accessibilityContainerViewIsModal;
  const textOf = node =>
    below(node)
      .map(({ props }) => props?.text ?? '')
      .join('');
  const labelOf = ({ props }) => props?.accessibilityLabel ?? props?.text;
  const fire = (node, type, event) => sendEvent(node.handle, type, event);
  let typed = 0;

  // What views tell by themselves once they are there.
  const told = new Set();
  const telling = setInterval(() => {
    for (const node of all().filter(({ id }) => !told.has(id))) {
      told.add(node.id);
      if (node.view === 'RNCSafeAreaProvider') {
        const frame = { x: 0, y: 0, width: 390, height: 844 };
        const insets = { top: 24, right: 0, bottom: 24, left: 0 };
        fire(node, 'topInsetsChange', { insets, frame });
      }
      if (/ExpoCamera/.test(node.view)) fire(node, 'topCameraReady', {});
    }
  }, 50);

  return {
    manager,
    texts: () => all().map(labelOf).filter(Boolean),
    /** What can be read of the screen in front, and of sheets over it. */
    visibleTexts: () => visible().map(labelOf).filter(Boolean),
    /** What a screen reader finds, which a modal window keeps to itself. */
    accessibleTexts: () =>
      [all().find(isModalWindow) ?? roots].flat().flatMap(heard).map(labelOf).filter(Boolean),
    /** The route of the screen in front, as far as one covers the tabs. */
    getScreen: () => visible().findLast(node => node.props?.screenId)?.props.screenId,
    type(name, text) {
      const field = visible().findLast(
        node => /TextInput/.test(node.view) && labelOf(node) === name,
      );
      if (!field) throw new Error(`No field is called “${name}”`);
      fire(field, 'topChange', { text, eventCount: ++typed });
    },
    /** Touches the topmost view of that name; what else its label tells follows a comma. */
    press(name) {
      const isCalledSo = (label = '') => label === name || label.startsWith(`${name}, `);
      const target = visible().findLast(
        node =>
          isCalledSo(node.props?.accessibilityLabel) ||
          (node.props?.onClick && textOf(node) === name),
      );
      if (!target) throw new Error(`Nothing is called “${name}”`);
      fire(target, 'topClick', {});
    },
    stop: () => clearInterval(telling),
  };
}
