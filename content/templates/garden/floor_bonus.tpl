# A bonus that a floor has.
Bonus size=(190,62)
  + Image sprite=ui/card pixelScale=0.8 color=#DDF0C8 hitTarget=false
  + UIFloorBonus icon=@Icon text=@Text
  Icon anchor=left pos=(14,2) size=(48,48)
    + Image keepAspect hitTarget=false
  Text anchor=stretch margin=(70,4,10,8)
    + Label style=heading fontSize=32 autoSize align=Left hitTarget=false
