# Covers the room while another one is loaded.
Curtain anchor=stretch margin=(-6000,0,-6000,0)
  + CanvasGroup
  + Fill color=#5A2F45
