# A way out of a story, in the upper right corner.
Skip rect
  + Canvas
  + Raycaster
  + StorySkipButtonOverlay Button=@Button dimBackground=false
  Button : ui/button anchor=top-right pivot=(1,1) pos=(-30,-150) size=(220,96)
    + Image sprite=ui/btn_orange
    Label
      Text
        + Label style=button_orange
        + TermLabel term=Button/Skip
