# Marks a piece that the player has not seen yet.
New size=(96,40)
  + Image sprite=ui/btn_red pixelScale=0.36 hitTarget=false
  Text anchor=stretch margin=(8,2,8,7)
    + Label style=label fontSize=24 autoSize hitTarget=false
    + TermLabel term=Word/New
