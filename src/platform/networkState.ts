import { getNetworkStateAsync } from 'expo-network';

export class ConnectivityCheck {
  /** Undefined when the phone itself does not know. */
  static async isNetworkAvailable(): Promise<boolean | undefined> {
    const { isConnected } = await getNetworkStateAsync();
    return isConnected;
  }
}
