# A hand on deck, and how much more the harvest is worth.
Hand size=(180,264)
  + EventCardCell unit=@Figure:UIUnitInfoIcon figure=@Figure factorPanel=@Factor factorText=@Factor/Number
  + Image sprite=ui/card hitTarget=false
  Figure anchor=top pivot=(0.5,1) pos=(0,-10) size=(164,190)
    + CanvasGroup
    + RigImage look=maple hitTarget=false
    + UIUnitInfoIcon figure=@:RigImage
  Factor anchor=bottom pivot=(0.5,0) pos=(0,14) size=(110,54)
    + Image sprite=ui/pill hitTarget=false
    Number anchor=stretch margin=(12,4,12,8)
      + Label style=number fontSize=32 autoSize hitTarget=false
