# A style on a badge of its colour.
Tag size=(170,52)
  + UIGearTag tagText=@Text backGraphics=(@:Image)
  + Image sprite=ui/card pixelScale=0.6 hitTarget=false
  Text anchor=stretch margin=(14,4,14,8)
    + Label style=label fontSize=26 autoSize hitTarget=false
