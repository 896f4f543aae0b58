# A card with a heading in its upper left corner.
Section size=(1040,300)
  + Image sprite=ui/card hitTarget=false
  Name anchor=top-left pivot=(0,1) pos=(40,-22) size=(900,46)
    + Label style=heading align=Left hitTarget=false
    + TermLabel
