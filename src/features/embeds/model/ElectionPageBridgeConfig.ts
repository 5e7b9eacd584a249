import { selectorList } from './electionSelectors'

export type BridgeHeightMode = 'standard' | 'compact'

/** What the measuring script is to look for in a page, and by which names it calls the app. */
export interface ElectionPageBridgeConfig {
  heightHandlerName: string
  gestureLockHandlerName: string
  gestureReleaseHandlerName: string
  curulesRegionHandlerName: string
  deptoMenuHandlerName: string | null
  /** The window's property with the probe: a second script asks it to measure again. */
  remeasureObjectName: string
  location: 'article' | 'home'
  heightMode: BridgeHeightMode
  electionScrollableSelector: string
  forceScrollableSelector: string
  deptoTargetSelector: string
  deptoToggleSelector: string
  deptoOptionSelector: string
  deptoRegionSelector: string
  disableContainerScrollSelector: string
  scrollTuningLegacySelector: string
  curulesLegacySelector: string
}

export type BridgeJson = ElectionPageBridgeConfig & {
  enableDeptoMenuState: boolean
  enableForceScrollable: boolean
}

const deptoToggleSelector = selectorList([23], [35, 37], [31], [38, 39])

export const articleBridge: ElectionPageBridgeConfig = {
  heightHandlerName: 'articleIframeHeightChange',
  gestureLockHandlerName: 'articleIframeLockGestureCapture',
  gestureReleaseHandlerName: 'articleIframeDisableGestureCapture',
  curulesRegionHandlerName: 'articleIframeCurulesRegion',
  deptoMenuHandlerName: null,
  remeasureObjectName: '__kvArticleIframeHeightProbe',
  location: 'article',
  heightMode: 'standard',
  electionScrollableSelector: selectorList([1, 22]),
  forceScrollableSelector: selectorList([1], [18], [11, 12], [2, 3], [17], [19, 22]),
  deptoTargetSelector: selectorList([23, 34], [18]),
  deptoToggleSelector,
  deptoOptionSelector: selectorList([40, 53]),
  deptoRegionSelector: selectorList([25, 26], [29, 30], [60], [28], [32, 34]),
  disableContainerScrollSelector: selectorList([61, 68]),
  scrollTuningLegacySelector: selectorList([1, 18], [23, 26], [29, 30], [60], [28], [31, 34], [18, 22]),
  curulesLegacySelector: selectorList([1, 18], [32, 33], [29, 30], [60], [28], [34], [18, 22]),
}

export const homeBridge: ElectionPageBridgeConfig = {
  heightHandlerName: 'homeFreeHtmlHeightChange',
  gestureLockHandlerName: 'homeFreeHtmlLockGestureCapture',
  gestureReleaseHandlerName: 'homeFreeHtmlDisableGestureCapture',
  curulesRegionHandlerName: 'homeFreeHtmlCurulesRegion',
  deptoMenuHandlerName: 'homeFreeHtmlDeptoMenuState',
  remeasureObjectName: '__kvHomeFreeHtmlHeightProbe',
  location: 'home',
  heightMode: 'compact',
  electionScrollableSelector: selectorList([1, 18]),
  forceScrollableSelector: '',
  deptoTargetSelector: selectorList([23, 33], [18]),
  deptoToggleSelector,
  deptoOptionSelector: selectorList([40, 48], [54, 59], [49, 53]),
  deptoRegionSelector: selectorList([25, 26], [29, 30], [60], [28], [32, 33]),
  disableContainerScrollSelector: selectorList([61, 63], [65, 68]),
  scrollTuningLegacySelector: selectorList(
    [1, 18],
    [61, 62],
    [13, 15],
    [23, 26],
    [29, 30],
    [60],
    [28],
    [31, 33],
    [18],
  ),
  curulesLegacySelector: selectorList([1, 18], [13, 15], [25, 26], [29, 30], [60], [28], [32, 33], [18]),
}

/** As the script gets it. */
export function bridgeJson(config: ElectionPageBridgeConfig): BridgeJson {
  return {
    ...config,
    enableDeptoMenuState: config.deptoMenuHandlerName !== null,
    enableForceScrollable: config.forceScrollableSelector.trim() !== '',
  }
}

/** Pieces of HTML and posts of networks know nothing of elections: only the names by which they call differ. */
export const htmlBridge: ElectionPageBridgeConfig = {
  ...articleBridge,
  heightHandlerName: 'HeightChange',
  gestureLockHandlerName: 'typeHtmlEnableGestureCapture',
  remeasureObjectName: '__kvHtmlHeightProbe',
}

export const postBridge: ElectionPageBridgeConfig = {
  ...htmlBridge,
  gestureLockHandlerName: 'socialEmbedEnableGestureCapture',
}
