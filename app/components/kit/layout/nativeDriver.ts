/** Whether the platform runs animations of position and opacity beside the script. */
export const hasNativeDriver = false;
