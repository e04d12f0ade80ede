/** A picture from outside. It goes to the system's image decoder, so nothing in it becomes part of the app's page. */
export interface RemoteImageProps {
  address: string;
  /** Width and height; the place is kept while the picture is on its way, and if it never comes. */
  size: number;
}
