import { thisPhoneOnly } from './merging/parts';
import { namedRecords } from './merging/records';
import { sliceFromRows } from './slice';

/** The signed-in person's record as the backend gives it; unset answers of the profile form are null. */
export interface UserInfo {
  id: string;
  userName: string | null;
  isTherapist: boolean;
  age: string | null;
  gender: string | null;
  location: string | null;
  /** Note and audio sessions that the person may still open. */
  textSlots: number;
  audioSlots: number;
  /** Sessions allowed in all; 0 locks the audio card. */
  totalPC: number;
  /** "trial" marks a study user. */
  userRole: string;
}

interface UserState {
  loginState: {
    /** Empty while nobody is signed in. */
    userInfo: Partial<UserInfo>;
    loginStatus: boolean;
    showLoginFre: boolean;
  };
  /** The conversations with a therapist that the person has looked at, and how new they were then. */
  conversationsSeen: ConversationSeen[];
}

export interface ConversationSeen {
  id: string;
  timeofUpdate: string;
}

export const initialLoginState: UserState['loginState'] = {
  userInfo: {},
  loginStatus: false,
  showLoginFre: true,
};

export const currentUserState: UserState = { loginState: initialLoginState, conversationsSeen: [] };

export const user = sliceFromRows(
  currentUserState,
  [
    { type: 'SET_USER_INFO', creator: 'setUserInfo', field: 'userInfo', path: 'loginState.userInfo' },
    { type: 'SET_LOGIN_STATUS', creator: 'setLoginStatus', field: 'loginStatus', path: 'loginState.loginStatus' },
    { type: 'SET_LOGIN_FRE', creator: 'setLoginFre', field: 'loginFre', path: 'loginState.showLoginFre' },
    {
      type: 'CONVERSATION_SEEN',
      creator: 'setConversationSeen',
      fields: ['seen'],
      change(slice: UserState, seen: ConversationSeen) {
        const before = slice.conversationsSeen.find(({ id }) => id === seen.id);
        if (before?.timeofUpdate === seen.timeofUpdate) return slice;
        return { ...slice, conversationsSeen: [...slice.conversationsSeen.filter((one) => one !== before), seen] };
      },
    },
  ],
  [thisPhoneOnly('loginState.userInfo', 'loginState.loginStatus'), namedRecords('conversationsSeen', 'id')],
);

export const { setUserInfo, setLoginStatus, setLoginFre, setConversationSeen } = user.creators;
