# A piece of clothing: its rarity as the colour of the frame, its level, and the bear that wears it.
Cell size=(294,330)
  + OutfitCell expansionWeight=0 outfitInfo=@Info lockedPanel=@Locked equippedPanel=@Worn equippedAvatarIcon=@Worn/Figure
  + Image sprite=ui/card
  + UIButton pressScale=0.96
  + UIOutfitInfoButton button=@
  + SelectableAudioTriggers
  Info anchor=stretch
    + UIOutfitInfoList infoList=(/:UIOutfitInfoButton,@Name,@Icon,@Level,@Band,@Alert)
    Band anchor=stretch-top pivot=(0.5,1) pos=(0,-12) size=(-24,10)
      + UIOutfitInfoRarity majorColorGraphics=(@)
      + Fill hitTarget=false
    Icon anchor=top pivot=(0.5,1) pos=(0,-32) size=(170,160)
      + UIOutfitInfoIcon iconRndr=@
      + Image keepAspect hitTarget=false
      + TolAssetSpriteRenderer
    Name anchor=stretch-bottom pivot=(0.5,0) pos=(0,82) size=(-24,44)
      + UIOutfitInfoName nameText=@
      + Label style=strong fontSize=28 autoSize hitTarget=false
    Level anchor=stretch-bottom pivot=(0.5,0) pos=(0,20) size=(-48,54)
      + UIOutfitInfoLevel shardsCountText=@Count shardsBar=@Bar noShardsColor=#D9C6D4 hasShardsColor=#FFFFFF canLevelColor=#FFE07A
      Bar anchor=stretch
        + UIFillBarMulti fillBarData=[{imageFill=@Fill maxValue=1}]
        + Image sprite=ui/bar_frame pixelScale=0.8 hitTarget=false
        Fill anchor=stretch margin=(7,7,7,8)
          + Image sprite=ui/bar_fill pixelScale=0.8 fillDirection=Right hitTarget=false
      Count anchor=stretch margin=(12,2,12,6)
        + Label style=label autoSize hitTarget=false
    Alert anchor=top-left pos=(22,-20) size=(56,56)
      + UIOutfitInfoAlert anchorAlert=@
      + UIAnchor prefab=hud/badge
  Locked anchor=top-right pivot=(1,1) pos=(-14,-30) size=(60,60)
    + CanvasGroup blocksHits=false
    + Image sprite=hud/lock hitTarget=false
  Worn anchor=top-right pivot=(1,1) pos=(8,8) size=(108,108)
    + Image sprite=ui/round hitTarget=false
    Figure anchor=bottom pivot=(0.5,0) pos=(0,10) size=(90,92)
      + UIAvatarIcon figure=@
      + RigImage look=you hitTarget=false
