let lastId = 0;

/** Worklets treat objects with this key as native references. */
export const NATIVE = { REANIMATED_MAGIC_KEY: true };

const makeNode = (id, view, root, props, handle) => ({
  ...NATIVE,
  id,
  view,
  props,
  handle,
  children: [],
});
const withProps = (node, props) => ({ ...node, props: { ...node.props, ...props } });

/** Simulates the native views: the tree that React commits, and its events. */
export function makeViews() {
  let roots = [];
  let sendEvent;

  const manager = {
    createNode: (tag, ...rest) => makeNode(++lastId, ...rest),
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
    measure: (node, callback) => callback(0, 0, 390, 844, 0, 0),
    measureInWindow: (node, callback) => callback(0, 0, 390, 844),
    getBoundingClientRect: () => [0, 0, 390, 844],
    unstable_getCurrentEventPriority: () => 32,
  };

  const flatten = node => [node, ...node.children.flatMap(flatten)];
  const findAll = () => roots.flatMap(flatten);
  const isScreen = ({ view }) => view === 'RNSScreen';
  function findVisible(node) {
    const screens = node.view === 'RNSScreenStack' ? node.children.filter(isScreen) : [];
    const coveredScreens = screens.slice(0, -1);
    const visibleChildren = node.children.filter(
      child => child.props?.display !== 'none' && !coveredScreens.includes(child),
    );
    return [node, ...visibleChildren.flatMap(findVisible)];
  }
  const findAllVisible = () => roots.flatMap(findVisible);
  const isHidden = ({ props }) =>
    props?.importantForAccessibility === 'no-hide-descendants' ||
    props?.accessibilityElementsHidden;
  const findAccessible = node =>
    isHidden(node) ? [] : [node, ...node.children.flatMap(findAccessible)];
  const isModalWindow = ({ props }) => props?.accessibilityContainerViewIsModal;
  const getText = node =>
    flatten(node)
      .map(({ props }) => props?.text ?? '')
      .join('');
  const getLabel = ({ props }) => props?.accessibilityLabel ?? props?.text;
  const dispatchEvent = (node, type, event) => sendEvent(node.handle, type, event);
  let eventCount = 0;

  // Events that native views send after they are mounted.
  const mounted = new Set();
  const mountTimer = setInterval(() => {
    for (const node of findAll().filter(({ id }) => !mounted.has(id))) {
      mounted.add(node.id);
      if (node.view === 'RNCSafeAreaProvider') {
        const frame = { x: 0, y: 0, width: 390, height: 844 };
        const insets = { top: 24, right: 0, bottom: 24, left: 0 };
        dispatchEvent(node, 'topInsetsChange', { insets, frame });
      }
      if (/ExpoCamera/.test(node.view)) dispatchEvent(node, 'topCameraReady', {});
    }
  }, 50);

  return {
    manager,
    texts: () => findAll().map(getLabel).filter(Boolean),
    /** Texts on the top screen, and in bottom sheets over it. */
    visibleTexts: () => findAllVisible().map(getLabel).filter(Boolean),
    /** Texts for screen readers. A modal window hides everything else. */
    accessibleTexts: () =>
      [findAll().find(isModalWindow) ?? roots]
        .flat()
        .flatMap(findAccessible)
        .map(getLabel)
        .filter(Boolean),
    /** Key of the top screen's route: its name, a hyphen and a random ID. */
    getScreen: () => findAllVisible().findLast(node => node.props?.screenId)?.props.screenId,
    type(name, text) {
      const field = findAllVisible().findLast(
        node => /TextInput/.test(node.view) && getLabel(node) === name,
      );
      if (!field) throw new Error(`No field is called “${name}”`);
      dispatchEvent(field, 'topChange', { text, eventCount: ++eventCount });
    },
    /** Presses the topmost view whose label is `name`, or starts with it and a comma. */
    press(name) {
      const hasLabel = (label = '') => label === name || label.startsWith(`${name}, `);
      const target = findAllVisible().findLast(
        node =>
          hasLabel(node.props?.accessibilityLabel) ||
          (node.props?.onClick && getText(node) === name),
      );
      if (!target) throw new Error(`Nothing is called “${name}”`);
      dispatchEvent(target, 'topClick', {});
    },
    stop: () => clearInterval(mountTimer),
  };
}
