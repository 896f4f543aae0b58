# A piece for an event's room: a click previews it there, and the price button buys it.
Piece : houses/decor_cell size=(178,336)
  + Image sprite=ui/card@wallsea
  Piece
    Icon size=(154,180)
  Hearts inactive
  Price size=(160,82)
    + Image sprite=ui/btn_orange pixelScale=0.7 hitTarget
    + UIButton
    + SelectableAudioTriggers
    + UICostButton button=@:UIButton
    Icon pos=(32,6) size=(44,44)
    Count margin=(56,6,10,18)
