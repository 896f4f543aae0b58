# Dims everything below the top panel.
Dimmer rect
  + Canvas sortingLayer=UI_Front
  + CanvasGroup
  Shade anchor=stretch margin=(-2000,-200,-2000,-200)
    + Fill color=#2E12389E
