# Keeps the place of a list's cell until that one is made and fades in.
CellAnchor size=(200,120)
  + TolEnhancedGridCellAnchor anchorChildCell=@Child childCanvasGroup=@Child delayedAction=@
  + DelayedAction
  Child anchor=stretch
    + UIAnchor
    + CanvasGroup
