# Holds the one tooltip. It dims nothing and takes no taps beside it.
Tooltips rect
  + Canvas
  + Raycaster
  + UITooltipView dimBackground=false boundsRect=@Bounds tooltipParent=@Bounds genericTooltipPrefab=tooltip/tooltip
  Bounds anchor=stretch margin=(16,16,16,16)
