# Mama Bear, who says one sentence and waits for nothing.
Speech : story/speech
  + UIStorySpeechDialog readyToNextIcon=none
  Everywhere inactive
  # Low enough to leave the panels above it alone.
  Bubble pos=(0,136) size=(940,196)
    Figure pos=(146,-34) scale=0.74
    Text margin=(50,56,50,30)
      + Label align=Center
    Ready inactive
