# Holds the tooltip. It neither dims the screen nor blocks clicks beside it: a Raycaster here would switch off the panel below.
Tooltips rect
  + Canvas
  + UITooltipView dimBackground=false boundsRect=@Bounds tooltipParent=@Bounds genericTooltipPrefab=tooltip/tooltip
  Bounds anchor=stretch margin=(16,16,16,16)
