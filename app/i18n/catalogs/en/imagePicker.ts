export const imagePicker = {
  permission_error: {
    header: 'Permission not granted.',
    body: 'Photo Library permissions is needed.\nGo to settings and enable access to continue.',
    camera_body: 'Camera permission is needed.\nGo to settings and enable access to continue.',
    button: 'Ok',
  },
  video_picker: { title: 'Videos', button: 'Select' },
  options: {
    gallery: 'Choose from gallery',
    video_camera: 'Record a video',
    image_camera: 'Take a photo',
    facebook: 'Choose from Facebook',
    unsplash: 'Choose from Unsplash',
    upload_images: 'Upload images',
    upload_videos: 'Upload videos',
  },
  modal: {
    close_button: 'Cancel',
    select_button: 'Select',
    title: 'Photos from ',
    placeholder: 'Search Photos',
    no_results: 'No photos found.',
    no_results_description: 'Try searching for something else.',
  },
  credits: 'Photo by {{userNameLink}} on {{sourceNameLink}}',
  source_name: { unsplash: 'Unsplash' },
};
