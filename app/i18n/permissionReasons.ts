type Reasons = {
  location: string;
  camera: string;
  microphone: string;
  photos: string;
  tracking: string;
};

/** What an iPhone tells its member below its own questions, in the languages by their names there. Built into the app. */
export const permissionReasons = {
  en: {
    location: 'See what is near you, and how far away it is.',
    camera: 'Take photos and videos to share with your community.',
    microphone: 'Record the sound of your videos.',
    photos: 'Choose photos and videos to share with your community.',
    tracking: 'Sign in with your Facebook account, and use your photo from there.',
  },
  he: {
    location: 'כדי לראות מה קרוב אליך ובאיזה מרחק.',
    camera: 'כדי לצלם תמונות וסרטונים ולשתף אותם עם הקהילה שלך.',
    microphone: 'כדי להקליט את הקול בסרטונים שלך.',
    photos: 'כדי לבחור תמונות וסרטונים ולשתף אותם עם הקהילה שלך.',
    tracking: 'כדי להתחבר עם חשבון הפייסבוק שלך ולהשתמש בתמונה שלך משם.',
  },
  fr: {
    location: 'Pour voir ce qui est près de toi, et à quelle distance.',
    camera: 'Pour prendre des photos et des vidéos à partager avec ta communauté.',
    microphone: 'Pour enregistrer le son de tes vidéos.',
    photos: 'Pour choisir des photos et des vidéos à partager avec ta communauté.',
    tracking: 'Pour te connecter avec ton compte Facebook et utiliser ta photo.',
  },
  es: {
    location: 'Para ver qué hay cerca de ti y a qué distancia.',
    camera: 'Para tomar fotos y videos y compartirlos con tu comunidad.',
    microphone: 'Para grabar el sonido de tus videos.',
    photos: 'Para elegir fotos y videos y compartirlos con tu comunidad.',
    tracking: 'Para entrar con tu cuenta de Facebook y usar tu foto de ahí.',
  },
  fil: {
    location: 'Para makita mo kung ano ang malapit sa iyo at kung gaano ito kalayo.',
    camera: 'Para kumuha ng mga litrato at video na ibabahagi sa iyong komunidad.',
    microphone: 'Para i-record ang tunog ng iyong mga video.',
    photos: 'Para pumili ng mga litrato at video na ibabahagi sa iyong komunidad.',
    tracking: 'Para mag-sign in gamit ang iyong Facebook account at gamitin ang litrato mo roon.',
  },
  ar: {
    location: 'لترى ما هو قريب منك وكم يبعد عنك.',
    camera: 'لالتقاط صور ومقاطع فيديو ومشاركتها مع مجتمعك.',
    microphone: 'لتسجيل الصوت في مقاطع الفيديو الخاصة بك.',
    photos: 'لاختيار صور ومقاطع فيديو ومشاركتها مع مجتمعك.',
    tracking: 'لتسجيل الدخول بحسابك على فيسبوك واستخدام صورتك منه.',
  },
  ko: {
    location: '내 주변에 무엇이 있는지, 얼마나 떨어져 있는지 볼 수 있습니다.',
    camera: '커뮤니티와 공유할 사진과 동영상을 찍을 수 있습니다.',
    microphone: '동영상의 소리를 녹음할 수 있습니다.',
    photos: '커뮤니티와 공유할 사진과 동영상을 고를 수 있습니다.',
    tracking: 'Facebook 계정으로 로그인하고 그곳의 사진을 사용할 수 있습니다.',
  },
  ml: {
    location: 'നിങ്ങളുടെ അടുത്ത് എന്തെല്ലാമുണ്ടെന്നും എത്ര ദൂരെയാണെന്നും കാണാൻ.',
    camera: 'നിങ്ങളുടെ കൂട്ടായ്മയുമായി പങ്കിടാനുള്ള ഫോട്ടോകളും വീഡിയോകളും എടുക്കാൻ.',
    microphone: 'നിങ്ങളുടെ വീഡിയോകളുടെ ശബ്ദം റെക്കോർഡ് ചെയ്യാൻ.',
    photos: 'നിങ്ങളുടെ കൂട്ടായ്മയുമായി പങ്കിടാനുള്ള ഫോട്ടോകളും വീഡിയോകളും തിരഞ്ഞെടുക്കാൻ.',
    tracking: 'നിങ്ങളുടെ Facebook അക്കൗണ്ട് ഉപയോഗിച്ച് സൈൻ ഇൻ ചെയ്യാനും അവിടത്തെ ഫോട്ടോ ഉപയോഗിക്കാനും.',
  },
  pl: {
    location: 'Aby zobaczyć, co jest blisko Ciebie i jak daleko.',
    camera: 'Aby robić zdjęcia i filmy i dzielić się nimi ze swoją społecznością.',
    microphone: 'Aby nagrywać dźwięk Twoich filmów.',
    photos: 'Aby wybierać zdjęcia i filmy i dzielić się nimi ze swoją społecznością.',
    tracking: 'Aby logować się kontem na Facebooku i używać swojego zdjęcia stamtąd.',
  },
  'pt-BR': {
    location: 'Para ver o que está perto de você e a que distância.',
    camera: 'Para tirar fotos e gravar vídeos e compartilhar com a sua comunidade.',
    microphone: 'Para gravar o som dos seus vídeos.',
    photos: 'Para escolher fotos e vídeos e compartilhar com a sua comunidade.',
    tracking: 'Para entrar com a sua conta do Facebook e usar a sua foto de lá.',
  },
  de: {
    location: 'Damit du siehst, was in deiner Nähe ist und wie weit es dorthin ist.',
    camera: 'Damit du Fotos und Videos für deine Community aufnehmen kannst.',
    microphone: 'Damit deine Videos Ton haben.',
    photos: 'Damit du Fotos und Videos für deine Community auswählen kannst.',
    tracking: 'Damit du dich mit deinem Facebook-Konto anmelden und dein Foto von dort verwenden kannst.',
  },
  hi: {
    location: 'ताकि आप देख सकें कि आपके पास क्या है और कितनी दूर है।',
    camera: 'ताकि आप अपने समुदाय के साथ साझा करने के लिए फ़ोटो और वीडियो ले सकें।',
    microphone: 'ताकि आपके वीडियो की आवाज़ रिकॉर्ड हो सके।',
    photos: 'ताकि आप अपने समुदाय के साथ साझा करने के लिए फ़ोटो और वीडियो चुन सकें।',
    tracking: 'ताकि आप अपने Facebook खाते से साइन इन कर सकें और वहाँ की अपनी फ़ोटो इस्तेमाल कर सकें।',
  },
  ja: {
    location: '近くに何があるか、どのくらい離れているかを表示します。',
    camera: 'コミュニティで共有する写真や動画を撮影します。',
    microphone: '動画の音声を録音します。',
    photos: 'コミュニティで共有する写真や動画を選びます。',
    tracking: 'Facebookアカウントでサインインし、そこにある写真を使います。',
  },
  th: {
    location: 'เพื่อดูว่ามีอะไรอยู่ใกล้คุณและอยู่ไกลแค่ไหน',
    camera: 'เพื่อถ่ายรูปและวิดีโอแบ่งปันกับชุมชนของคุณ',
    microphone: 'เพื่อบันทึกเสียงในวิดีโอของคุณ',
    photos: 'เพื่อเลือกรูปและวิดีโอแบ่งปันกับชุมชนของคุณ',
    tracking: 'เพื่อลงชื่อเข้าใช้ด้วยบัญชี Facebook และใช้รูปของคุณจากที่นั่น',
  },
  ur: {
    location: 'تاکہ آپ دیکھ سکیں کہ آپ کے قریب کیا ہے اور کتنی دور ہے۔',
    camera: 'تاکہ آپ اپنی کمیونٹی کے ساتھ شیئر کرنے کے لیے تصاویر اور ویڈیوز لے سکیں۔',
    microphone: 'تاکہ آپ کی ویڈیوز کی آواز ریکارڈ ہو سکے۔',
    photos: 'تاکہ آپ اپنی کمیونٹی کے ساتھ شیئر کرنے کے لیے تصاویر اور ویڈیوز چن سکیں۔',
    tracking: 'تاکہ آپ اپنے فیس بک اکاؤنٹ سے سائن ان کر سکیں اور وہاں کی اپنی تصویر استعمال کر سکیں۔',
  },
  'zh-Hans': {
    location: '查看你附近有什么，以及离你多远。',
    camera: '拍摄照片和视频，与你的社区分享。',
    microphone: '录制视频中的声音。',
    photos: '选择照片和视频，与你的社区分享。',
    tracking: '用你的 Facebook 账号登录，并使用你在那里的照片。',
  },
  ru: {
    location: 'Чтобы видеть, что находится рядом и как далеко.',
    camera: 'Чтобы снимать фото и видео для своего сообщества.',
    microphone: 'Чтобы записывать звук в видео.',
    photos: 'Чтобы выбирать фото и видео для своего сообщества.',
    tracking: 'Чтобы входить через Facebook и использовать своё фото оттуда.',
  },
} satisfies Record<string, Reasons>;
