# Shown when no piece in the box fits.
Empty size=(900,120)
  + EnhancedGridCell fillsRow
  Text anchor=stretch margin=(40,10,40,10)
    + Label style=body fontSize=34 wrap autoSize hitTarget=false
    + TermLabel term=House/NothingHere
