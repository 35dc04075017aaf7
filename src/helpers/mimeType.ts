const mediaTypes: [extensions: string[], mediaType: string][] = [
  [['txt', 'text', 'conf', 'def', 'list', 'log', 'in', 'ini'], 'text/plain'],
  [['pdf'], 'application/pdf'],
  [['jpeg', 'jpg', 'jpe'], 'image/jpeg'],
  [['png'], 'image/png'],
  [['zip'], 'application/zip'],
];

/** The media type of a file by its name; any type when the name does not tell. */
export function mimeType(fileName: string) {
  const extension = fileName.includes('.') ? fileName.slice(fileName.lastIndexOf('.') + 1).toLowerCase() : '';
  return mediaTypes.find(([extensions]) => extensions.includes(extension))?.[1] ?? '*/*';
}
