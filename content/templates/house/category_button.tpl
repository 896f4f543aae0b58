# One category of houses in the bar: a sunny disc while it is shown.
Category : hud/nav_button
  + UIHouseCategoryButton button=@:UIButton anchorAlert=@Alert text=@Text selectedPanels=(@Disc/Chosen)
  Disc
    Chosen anchor=stretch margin=(-8,-8,-8,-8) inactive
      + Image sprite=ui/round@sun hitTarget=false
