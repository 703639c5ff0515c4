/*
 * Builds a browser image source for each entry in the table of packaged pictures, with its address
 * and size.
 */
import { files, type Packaged } from './files';

export type ImageName = keyof typeof files;
/** A picture for `<Image source>`: phones know packaged files by number, browsers by address. */
export type PackagedImage = number | { uri: string; width: number; height: number };

const drawn = (body: string, width: number, height: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body}</svg>`,
  )}`;

/**
 * Without a source the picture is a served file, and markup becomes a data address. Any other
 * source names another entry, whose address is then used, while the size stays the first entry's
 * own.
 */
function address(name: string, [width, height = width, source]: Packaged): string {
  if (!source) return `/pictures/${name}.svg`;
  return source.startsWith('<') ? drawn(source, width, height) : address(source, files[source as ImageName]);
}

export const images = Object.fromEntries(
  Object.entries<Packaged>(files).map(([name, packaged]) => {
    const [width, height = width] = packaged;
    return [name, { uri: address(name, packaged), width, height }];
  }),
) as Readonly<Record<ImageName, PackagedImage>>;
