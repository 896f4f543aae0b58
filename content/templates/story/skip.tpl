# Skips a story; in the upper right corner.
Skip rect
  + Canvas
  + Raycaster
  + StorySkipButtonOverlay Button=@Button dimBackground=false
  Button : ui/button_orange anchor=top-right pivot=(1,1) pos=(-30,-150) size=(220,96)
    + EscapeButton
    Label
      Text
        + TermLabel term=Button/Skip
