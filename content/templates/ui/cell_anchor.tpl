# Reserves the space of a list cell until the cell is created and fades in.
CellAnchor size=(200,120)
  + TolEnhancedGridCellAnchor anchorChildCell=@Child childCanvasGroup=@Child delayedAction=@
  + DelayedAction
  Child anchor=stretch
    + UIAnchor
    + CanvasGroup
