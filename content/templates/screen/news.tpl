# A line of village news at the bottom of the screen. Everything else makes room for it.
News rect
  + Canvas sortingLayer=UI_Front sortingOrder=800
  + CanvasTolCamera cameraDepth=Depth20
  + NewsStrip panel=@Board text=@Board/Text
  Board anchor=bottom pivot=(0.5,0) size=(1080,84)
    # Covers the full width, so that neither the garden nor the edge of the bar above shows around the paper.
    Back anchor=stretch margin=(-6000,0,-6000,-30)
      + Fill color=#6E4060
    Paper anchor=stretch margin=(0,6,0,0)
      + Image sprite=ui/card hitTarget=false
    Cup anchor=left pivot=(0,0.5) pos=(34,0) size=(56,56)
      + Image sprite=hud/tea hitTarget=false
    Text anchor=stretch margin=(110,6,40,10)
      + Label style=small fontSize=32 align=Left autoSize hitTarget=false
