import { normalizeKey } from './names'

/** Code of the department, its name, and the id that the feeds of results give it. */
const table = [
  ['05', 'Antioquia', '1'],
  ['08', 'Atlántico', '3'],
  ['11', 'Bogotá', '16'],
  ['13', 'Bolívar', '5'],
  ['15', 'Boyacá', '7'],
  ['17', 'Caldas', '9'],
  ['18', 'Caquetá', '44'],
  ['19', 'Cauca', '11'],
  ['20', 'Cesar', '12'],
  ['23', 'Córdoba', '13'],
  ['25', 'Cundinamarca', '190'],
  ['27', 'Chocó', '17'],
  ['41', 'Huila', '19'],
  ['44', 'La Guajira', '48'],
  ['47', 'Magdalena', '21'],
  ['50', 'Meta', '52'],
  ['52', 'Nariño', '23'],
  ['54', 'Norte de Santander', '25'],
  ['63', 'Quindío', '26'],
  ['66', 'Risaralda', '24'],
  ['68', 'Santander', '27'],
  ['70', 'Sucre', '28'],
  ['73', 'Tolima', '29'],
  ['76', 'Valle del Cauca', '31'],
  ['81', 'Arauca', '40'],
  ['85', 'Casanare', '46'],
  ['86', 'Putumayo', '64'],
  ['88', 'San Andrés', '56'],
  ['91', 'Amazonas', '60'],
  ['94', 'Guainía', '50'],
  ['95', 'Guaviare', '54'],
  ['97', 'Vaupés', '68'],
  ['99', 'Vichada', '72'],
] as const

const otherNames = { 'bogota dc': '11', 'bogota d c': '11', valle: '76' }

const codesById = new Map<string, string>(table.map(([code, , id]) => [id, code]))
const codesByName = new Map<string, string>([
  ...table.map(([code, name]) => [normalizeKey(name), code] as const),
  ...Object.entries(otherNames),
])

export const departmentNames: ReadonlyMap<string, string> = new Map(table.map(([code, name]) => [code, name]))

/** The code of a department in a feed: by its id as it is written, else by its name. */
export function departmentCodeOf(id: string, name: string): string | undefined {
  return codesById.get(id) ?? codesByName.get(normalizeKey(name))
}
