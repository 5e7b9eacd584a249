const names = [
  'Camera',
  'GeoJSONSource',
  'Images',
  'Location',
  'Log',
  'MapView',
  'Network',
  'Offline',
  'StaticMap',
]
const others = ['TransformRequest', 'VectorSource']

export const maps = {
  /** What the camera was told, the last order last. */
  stops: [] as object[],
  isDrawn: false,
}

const orders = {
  setLogLevel() {},
  start() {},
  stop() {},
  onLog: () => ({ remove() {} }),
  /** Earlier, Android's `handleImperativeStop` of MLRNCamera.kt does nothing. */
  async setStop(_view: number, stop: object) {
    if (maps.isDrawn) maps.stops.push(stop)
  },
}

/** The map library's modules. The map itself stays empty. */
export const mapModules = Object.fromEntries(
  [...names, ...others].map((name) => [`MLRN${name}Module`, orders]),
)
