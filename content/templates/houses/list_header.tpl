# The heading of a group of pieces.
Header size=(900,52)
  + EnhancedGridCell fillsRow
  Text anchor=stretch margin=(6,0,6,0)
    + Label style=heading fontSize=32 align=Left hitTarget=false
