/** In English only, like the whole of the therapists' side. */

export const footnotes = {
  oneMore:
    'User is entitled to share one more note in this session. Please wait for 2 days. If you dont get a response, we will close this session.',
  lastReply: 'This was the last reply of this session. It will be closed once the user has opened it.',
  closed: "This note sharing session has been marked as closed. You can view the same in 'Completed sessions'.",
};

/**
 * ExpertReply sets this in small type beneath whichever footnote applies, so it appears once the
 * therapist has no reply to give, and not while one is being written.
 */
export const footerDisclaimerMessageText =
  'Please note that the views expressed by the experts on this panel are to be treated purely as views expressed by them in their individual capacity as a professional in the field.';

/**
 * Each string becomes one bullet of the sheet that ExpertReply offers beside the reply controls,
 * for notes and voice messages alike. The order here is the order on the sheet. The phone numbers
 * are part of the sentences, so a changed number has to be corrected in the text itself.
 */
export const guidelines = [
  'Write as you would speak to a neighbour. Users come from many regions and cultures, so leave out technical and diagnostic terms.',
  'If a user asks for therapy or treatment, you may give contact details. Say that any such contact is outside the app, and is not connected with Pelorin or its makers. Do not discuss a treatment plan here.',
  'If you suggest another app or resource, say whether you can vouch for it, and that this is your own view and not Pelorin’s. That is not needed for Pelorin’s own offers, such as Self Discovery, the self-help toolkit and Breaking Barriers.',
  'If a question lies outside the app’s scope, such as help in a crisis, say so. Point to the app’s helplines and crisis plan, or to mental health services near the user. Someone in danger should call 112. To talk, they can call Tele-MANAS on 14416.',
  'Whether a treatment suits a user, and above all a medicine, takes a detailed consultation. Say that this lies outside the app’s scope.',
];
