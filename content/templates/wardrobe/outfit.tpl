# One piece of clothing.
Outfit rect
  + Canvas
  + Raycaster
  + UIWidget
  + OutfitInfoView levelUpVfxPool=@Panel/Sparks outfitInfo=@Panel/Info buttonsPanel=@Panel/Buttons upgradeButton=@Panel/Buttons/Sew whereButton=@Panel/Buttons/Where equipYouButton=@Panel/Buttons/You
    equipPartnerButton=@Panel/Buttons/Partner removeOutfitButton=@Panel/Buttons/Off
    avatarIconYou=@Panel/Buttons/You/Bear avatarIconPartner=@Panel/Buttons/Partner/Bear avatarIconRemove=@Panel/Buttons/Off/Bear anchorUpgradeAlert=@Panel/Buttons/Sew/Alert
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_houses size=(880,1160)
    Ribbon
      Title
        + TermLabel term=Outfit/Title
    Info anchor=stretch
      + UIOutfitInfoList infoList=(@Name,@Icon,@Rarity,@Level,@Perks)
      Name anchor=top pivot=(0.5,1) pos=(0,-120) size=(700,60)
        + UIOutfitInfoName nameText=@
        + Label style=heading fontSize=48 autoSize hitTarget=false
      Rarity anchor=top pivot=(0.5,1) pos=(0,-184) size=(400,44)
        + UIOutfitInfoRarity rarityText=@ majorColorGraphics=(@) starsPool=@Stars
        + Label style=strong hitTarget=false
        Stars anchor=top pivot=(0.5,1) pos=(0,-46) size=(300,40)
          + StackLayout spacing=4 align=Center
          + UIObjectPool prefab=renovation/star
      Icon anchor=top pivot=(0.5,1) pos=(0,-276) size=(230,204)
        + UIOutfitInfoIcon iconRndr=@
        + Image keepAspect hitTarget=false
        + TolAssetSpriteRenderer
      Level anchor=top pivot=(0.5,1) pos=(0,-486) size=(520,110)
        + UIOutfitInfoLevel lockPanel=@Lock levelText=@Text shardsCountText=@Count shardsBar=@Bar noShardsColor=#D9C6D4 hasShardsColor=#FFFFFF canLevelColor=#FFE07A
        Lock anchor=top pivot=(0.5,1) pos=(150,90) size=(90,90)
          + Image sprite=hud/lock hitTarget=false
        Text anchor=top pivot=(0.5,1) size=(400,44)
          + Label style=heading hitTarget=false
        Bar anchor=bottom pivot=(0.5,0) size=(520,56)
          + UIFillBarMulti easeTime=0.4 fillBarData=[{imageFill=@Fill maxValue=1}]
          + Image sprite=ui/bar_frame hitTarget=false
          Fill anchor=stretch margin=(9,9,9,10)
            + Image sprite=ui/bar_fill fillDirection=Right hitTarget=false
        Count anchor=bottom pivot=(0.5,0) pos=(0,4) size=(480,48)
          + Label style=label hitTarget=false
      Perks anchor=top pivot=(0.5,1) pos=(0,-616) size=(700,140)
        + UIOutfitInfoPerks primaryPerkText=@First secondaryPerkTextPool=@More isShowNextLvlDelta primaryDeltaColor=#44774F
        First anchor=top pivot=(0.5,1) size=(700,50)
          + Label style=strong hitTarget=false
        More anchor=top pivot=(0.5,1) pos=(0,-54) size=(700,90)
          + StackLayout vertical=true align=Top
          + UIObjectPool prefab=wardrobe/perk
    Sparks anchor=top pos=(0,-370) size=(10,10)
      + UIObjectPool prefab=streak/sparks
    Buttons anchor=bottom pivot=(0.5,0) pos=(0,58) size=(760,270)
      + GridLayout cellSize=(360,116) spacing=(30,26) columns=2 align=Center
      Sew : ui/button_orange size=(360,116)
        Label
          Text
            + TermLabel term=Outfit/Sew
        Alert anchor=top-right pos=(-16,-10) size=(52,52)
          + UIAnchor prefab=hud/badge
      Where : ui/button size=(360,116)
        Label
          Text
            + TermLabel term=Outfit/Where
      You : ui/button size=(360,116)
        Label margin=(96,8,20,20)
          Text
            + TermLabel term=Outfit/WearYou
        Bear : wardrobe/button_bear
      Partner : ui/button size=(360,116)
        Label margin=(96,8,20,20)
          Text
            + TermLabel term=Outfit/WearPartner
        Bear : wardrobe/button_bear
      Off : ui/button_red size=(360,116)
        Label margin=(96,8,20,20)
          Text
            + TermLabel term=Outfit/TakeOff
        Bear : wardrobe/button_bear
