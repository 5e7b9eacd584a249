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

/** What the camera was told, the last order last. */
export const cameraStops: object[] = []

const orders = {
  setLogLevel() {},
  start() {},
  stop() {},
  onLog: () => ({ remove() {} }),
  setStop: async (_view: number, stop: object) => void cameraStops.push(stop),
}

/** The map library's modules. The map itself stays empty. */
export const mapModules = Object.fromEntries(
  [...names, ...others].map((name) => [`MLRN${name}Module`, orders]),
)
