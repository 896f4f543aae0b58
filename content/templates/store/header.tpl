# The heading of a group of cards.
Header size=(920,66)
  + CanvasGroup
  + EnhancedGridCell cellSize=(920,66) fillsRow
  Text anchor=stretch margin=(14,6,14,0)
    + Label style=heading fontSize=38 autoSize align=Left hitTarget=false
