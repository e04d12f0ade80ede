/** The words of a file that is packed with the app. */
export const readPacked = async (file: number): Promise<string> => {
  const { Asset } = await import('expo-asset');
  const reply = await fetch(Asset.fromModule(file).uri);
  if (!reply.ok) throw new Error('No such file');
  return reply.text();
};
