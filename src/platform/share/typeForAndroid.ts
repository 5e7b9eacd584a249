import { Platform } from 'react-native'

/** iPhones know a file by its ending. Told of its type as well, they put that one's behind it: "foto.jpg.jpeg". */
export const typeForAndroid = (mimeType: string) => (Platform.OS === 'android' ? { mimeType } : {})
