# Covers the room while another one takes its place.
Curtain anchor=stretch margin=(-1400,0,-1400,0)
  + CanvasGroup
  + Fill color=#5A2F45
