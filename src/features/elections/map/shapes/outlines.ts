import document from '../../../../../assets/map/colombia_departamentos.json'

/** GeoJSON, made by `scripts/map/drawDepartments.ts`. Loaded late: it is heavy. */
export const outlines: unknown = document
