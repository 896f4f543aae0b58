# Mama Bear, who says one sentence and waits for nothing.
Speech : story/speech
  + UIStorySpeechDialog readyToNextIcon=none
  Everywhere inactive
  Bubble
    Ready inactive
