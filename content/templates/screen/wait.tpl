# Blocks all clicks while the game waits for the backend. After a moment it shows a turning paw.
Wait rect
  + Canvas sortingLayer=UI_Back sortingOrder=-1000
  Taps anchor=stretch margin=(-2000,-200,-2000,-200)
    + Fill color=#00000000
  Look anchor=stretch
    + CanvasGroup alpha=0 blocksHits=false
    Shade anchor=stretch margin=(-2000,-200,-2000,-200)
      + Fill color=#2E123860
    Disc size=(160,160)
      + Image sprite=ui/round@linen hitTarget=false
      Paw size=(96,96)
        + Image sprite=hud/paw hitTarget=false
        + Spin
