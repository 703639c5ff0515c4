import { files, type Packaged } from './files';

export type ImageName = keyof typeof files;
/** A picture for `<Image source>`: phones know packaged files by number, browsers by address. */
export type PackagedImage = number | { uri: string; width: number; height: number };

const drawn = (body: string, width: number, height: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body}</svg>`,
  )}`;

function source(name: string, [width, height = width, file = name]: Packaged): PackagedImage {
  const uri = file.startsWith('<') ? drawn(file, width, height) : `/pictures/${file}.svg`;
  return { uri, width, height };
}

export const images = Object.fromEntries(
  Object.entries(files).map(([name, packaged]) => [name, source(name, packaged)]),
) as Readonly<Record<ImageName, PackagedImage>>;
