/*
 * Texts of the chat: writing and sending messages, blocking and unblocking, the inbox's tabs, and
 * the ready-made openings under `interactions`. Names in double braces are filled in when a text
 * is shown, whereas the address of the download page is put in once, as the module is evaluated.
 * Translations are held to the placeholders and tags, repeats included: `block.message` has the
 * marks "b {{participantFullName}} {{participantFullName}}", so a translation that says the name
 * once is reported unless its rules allow it. Line breaks inside a text are not compared.
 */
import { downloadPage } from '../downloadPage';

/**
 * The groups in `interactions` differ in shape. `drink`, `coffee` and `business` have a title and
 * a subtitle on their screen and a `chat_message`; `job`, `realEstate`, `giveAndTake` and `deal`
 * have just a header, a placeholder and a button, so code that picks a group by its kind can't
 * count on the rest. `types` stands among them but holds labels, and its `general` has no group of
 * its own.
 */
export const chat = {
  action_sheet: {
    view_profile: 'View profile',
    block_user: 'Block messages',
    unblock_user: 'Unblock messages',
    report: 'Report',
  },
  form_input_placeholder: 'Type a message',
  disabled_chat_toast_message: 'This user has disabled the chat option.',
  blocked_user_toast_message: "This user won't be able to message you anymore.",
  unblock_user_button: 'Unblock',
  empty_state: 'Say hello to {{participantName}}.',
  send_button: 'Send',
  sending_image_text: 'Sending photo',
  failed_message_warning: '<b>Message not delivered.</b> Click here to try again.',
  upload_image_error: 'Failed to send photo.',
  block: {
    message:
      '<b>{{participantFullName}}</b> wants to send you a message.\nDo you want to let {{participantFullName}} send you messages from now on?',
    decline_button: 'Decline',
    allow_button: 'Allow',
    report_button: 'Report',
  },
  image_fallback_message: `We love photos, but we couldn’t show you this one. Update your vardum app to view it.\n${downloadPage}`,
  interactions: {
    drink: {
      interaction_screen: {
        header_title: 'Drink with {{firstName}}',
        title: 'Hey {{firstName}} 👋🏽',
        subtitle: 'Up for a drink?',
        input_placeholder: 'A few words about yourself would be helpful :)',
        cta_button: 'Send',
      },
      chat_message: { subtitle: 'Hey {{firstName}}\nWanna grab a drink?' },
    },
    coffee: {
      interaction_screen: {
        header_title: 'Coffee with {{firstName}}',
        title: 'Hey {{firstName}} 👋🏽',
        subtitle: 'how about coffee together?',
        input_placeholder: 'We can talk about...',
        cta_button: 'Send',
      },
      chat_message: { subtitle: 'Hey {{firstName}}, \nHow about coffee together?' },
    },
    business: {
      interaction_screen: {
        header_title: 'Business with {{firstName}}',
        title: 'Hey {{firstName}} 👋🏽',
        subtitle: "let's talk business",
        input_placeholder: 'We can discuss...',
        cta_button: 'Send',
      },
      chat_message: { subtitle: "Hey {{firstName}},\nLet's talk business" },
    },
    types: {
      drink: 'Drink',
      coffee: 'Coffee',
      business: 'Business',
      general: 'Message',
    },
    job: {
      interaction_screen: {
        header_title: 'Message {{firstName}}',
        input_placeholder: 'Message {{firstName}} about this job',
        cta_button: 'Send',
      },
    },
    realEstate: {
      interaction_screen: {
        header_title: 'Message {{firstName}}',
        input_placeholder: 'Message {{firstName}} about this place',
        cta_button: 'Send',
      },
    },
    giveAndTake: {
      interaction_screen: {
        header_title: 'Message {{firstName}}',
        input_placeholder: 'Message {{firstName}}...',
        cta_button: 'Send',
      },
    },
    deal: {
      interaction_screen: {
        header_title: 'Message {{firstName}}',
        input_placeholder: 'Message {{firstName}}...',
        cta_button: 'Send',
      },
    },
  },
  interaction_sent_snackbar: {
    title: 'Message Sent!',
    subTitle: 'View your inbox',
  },
  message_action_sheet: {
    copy: 'Copy text',
    delete: 'Remove message',
  },
  delete_message_action_sheet: {
    title: 'This message will be removed for you',
    confirm: 'Delete message',
  },
  turn_on_notifications_dialog: {
    title: "Don't miss a reply!",
    subtitle: 'Want to get notified about any new message?',
    buttonText: 'Turn on Notifications',
  },
  message: { sent_by: 'Sent by <b>{{name}}</b>' },
  page_filter: { all: 'All Pages' },
  typing: '{{name}} is typing',
  online_now: 'Online now',
  tabs: { inbox: 'Inbox', requests: 'Requests', blocked: 'Blocked', unread_first: 'Unread first' },
};
