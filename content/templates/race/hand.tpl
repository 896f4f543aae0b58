# A helper in the race's garden, and the factor for the harvest.
Hand size=(116,214)
  + EventCardCell unit=@Figure:UIUnitInfoIcon figure=@Figure factorPanel=@Factor factorText=@Factor/Number
  + Image sprite=ui/card hitTarget=false
  Figure anchor=top pivot=(0.5,1) pos=(0,-8) size=(108,140)
    + CanvasGroup
    + RigImage look=maple hitTarget=false
    + UIUnitInfoIcon figure=@:RigImage
  Factor anchor=bottom pivot=(0.5,0) pos=(0,12) size=(100,50)
    + Image sprite=ui/pill hitTarget=false
    Number anchor=stretch margin=(12,4,12,8)
      + Label style=number fontSize=27 autoSize hitTarget=false
