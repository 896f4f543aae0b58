# Covers the room while another one takes its place.
Curtain anchor=stretch margin=(-2600,0,-2600,0)
  + CanvasGroup
  + Fill color=#5A2F45
