Story : hud/round_button size=(112,112)
  + NextStoryHudButton button=@:UIButton
  + Image sprite=ui/round@lilac
  Icon inactive
  Figure size=(104,112) pos=(0,10)
    + UIUnitInfoIcon figure=@
    + RigImage
