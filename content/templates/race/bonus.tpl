# A bonus of the race, lit while the player's bear wears enough of the race's clothes.
Bonus size=(880,76)
  + Image sprite=ui/card pixelScale=0.6 hitTarget=false
  + UIRaceSetBonusCell lockIcon=@Locked piecesText=@Locked/Pieces unlockIcon=@Open activePanel=@Lit descText=@Text bgImage=@:Image activeTextColor=#4B2A45 inactiveTextColor=#4B2A4599 activeColor=#D8F0BC inactiveColor=#FFFFFF
  Lit anchor=right pivot=(0.5,0.5) pos=(-44,0) size=(44,44)
    + Image sprite=ui/tick hitTarget=false
  Locked anchor=left pivot=(0.5,0.5) pos=(46,0) size=(50,50)
    + Image sprite=race/medal4 hitTarget=false
    Pieces anchor=stretch margin=(4,2,4,6)
      + Label style=strong fontSize=26 autoSize hitTarget=false
  Open anchor=left pivot=(0.5,0.5) pos=(46,0) size=(56,56)
    + Image sprite=hud/star hitTarget=false
  Text anchor=stretch margin=(90,4,76,8)
    + Label style=body fontSize=30 align=Left autoSize hitTarget=false
