# A grown pet, its stage, and the bear that it accompanies.
Cell size=(294,330)
  + OutfitPetCell expansionWeight=0 button=@ petInfo=@Info equippedPanel=@Worn equippedAvatarIcon=@Worn/Figure
  + Image sprite=ui/card
  + UIButton pressScale=0.96
  + SelectableAudioTriggers
  Info anchor=stretch
    + UIPetInfoList infoList=(@Name,@Icon,@Tier)
    Icon anchor=top pivot=(0.5,1) pos=(0,142) size=(330,330)
      + UIPetInfoIcon figure=@
      + RigImage look=bristle hitTarget=false
    Name anchor=stretch-bottom pivot=(0.5,0) pos=(0,66) size=(-20,70)
      + UIPetInfoName nameText=@
      + Label style=strong fontSize=28 autoSize hitTarget=false
    Tier anchor=stretch-bottom pivot=(0.5,0) pos=(0,18) size=(-70,50)
      + UIPetInfoTier tierText=@Text majorColorGraphics=(@)
      + Image sprite=ui/tag hitTarget=false
      Text anchor=stretch margin=(14,2,14,8)
        + Label style=label fontSize=28 autoSize hitTarget=false
  Worn anchor=top-right pivot=(1,1) pos=(8,8) size=(108,108)
    + Image sprite=ui/round hitTarget=false
    Figure anchor=bottom pivot=(0.5,0) pos=(0,10) size=(90,92)
      + UIAvatarIcon figure=@
      + RigImage look=you hitTarget=false
