/** Why a consultation needs the camera and the microphone; {0} stands for the doctor. */
export const callRelatedPermissions = {
  allPermissions:
    "For a smooth consultation experience with {0} and to ensure that you do not miss out your doctor's call, Velorahub needs your camera, microphone and call display permissions.",
  onlyOverlayPermission:
    'To make sure that you do not miss the call from {0} for your consultation, Velorahub need to have permission to display full screen notifications.',
  camAndMPPermission:
    'For a smooth consultation experience with {0}, Velorahub needs your camera and microphone permissions.',
  camAndOverlayPermission:
    "For a smooth consultation experience with {0} and to ensure that you do not miss out your doctor's call, Velorahub needs your camera and call display permissions.",
  mpAndOverlayPermission:
    "For a smooth consultation experience with {0} and to ensure that you do not miss out your doctor's call, Velorahub needs your microphone and call display permissions.",
  onlyCameraPermission:
    'For a smooth consultation experience with {0}, Velorahub needs your camera permission.',
  onlyMPPermission:
    'For a smooth consultation experience with {0}, Velorahub needs your microphone permission.',
} as const;
