# Mama Bear says one sentence of the tutorial. The player needn't confirm it.
Speech : story/speech
  + UIStorySpeechDialog readyToNextIcon=none
  Everywhere inactive
  # Low enough to keep the panels above it free.
  Bubble pos=(0,136) size=(940,196)
    Figure pos=(146,-34) scale=0.74
    Text margin=(50,56,50,30)
      + Label align=Center
    Ready inactive
