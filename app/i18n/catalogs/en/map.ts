export const map = { external_map_button: 'Open in Maps' };
