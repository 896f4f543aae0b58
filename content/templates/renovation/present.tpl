# A present for the new house, and its effect.
Present size=(294,460)
  + Image sprite=ui/card
  + HousewarmingCard icon=@Icon nameText=@Name descText=@Text button=@Take:UIButton
  Icon anchor=top pivot=(0.5,1) pos=(0,-24) size=(140,140)
    + Image keepAspect hitTarget=false
  Name anchor=top pivot=(0.5,1) pos=(0,-172) size=(260,48)
    + Label style=heading fontSize=31 autoSize hitTarget=false
  Text anchor=top pivot=(0.5,1) pos=(0,-222) size=(250,112)
    + Label style=body fontSize=26 wrap autoSize hitTarget=false
  Take : ui/button anchor=bottom pivot=(0.5,0) pos=(0,14) size=(250,100)
    + TermLabel term=Button/Choose label=@Label/Text
