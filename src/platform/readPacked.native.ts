/** The words of a file that is packed with the app. Android keeps it where only a copy can be read. */
export const readPacked = async (file: number): Promise<string> => {
  const [{ Asset }, { File }] = await Promise.all([import('expo-asset'), import('expo-file-system')]);
  const { localUri } = await Asset.fromModule(file).downloadAsync();
  return new File(localUri!).text();
};
