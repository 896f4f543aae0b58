# A piece for an event's room: a tap shows it there, its price buys it.
Piece : houses/decor_cell size=(190,340)
  + Image sprite=ui/card@wallsea
  Hearts inactive
  Price
    + Image sprite=ui/btn_orange pixelScale=0.7
    + UIButton
    + SelectableAudioTriggers
    + UICostButton button=@:UIButton
