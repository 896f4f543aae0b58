# Covers the room while another one takes its place.
Curtain anchor=stretch margin=(-6000,0,-6000,0)
  + CanvasGroup
  + Fill color=#5A2F45
