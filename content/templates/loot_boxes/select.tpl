# The gift boxes that the player may open.
Select rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + LootBoxSelectView multiBoxPanel=@Panel/All multiLooBoxPool=@Panel/All/Keys multiOpenButton=@Panel/All/Open singleLootBoxInfo=@Panel/One singleOpenButton=@Panel/Open infoButton=@Panel/Info
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Purse anchor=stretch
    + UIAnchor
  Panel : ui/panel_prizes size=(900,0)
    + StackLayout vertical align=Top spacing=26 padding=(60,130,60,68) fitHeight
    Ribbon
      Title
        + TermLabel term=LootBox/Title
    Rays anchor=top pivot=(0.5,0.5) pos=(0,-330) size=(560,560)
      + LayoutElement ignoreLayout
      + Image sprite=ui/rays keepAspect hitTarget=false
      + Spin degreesPerSec=6
    One size=(700,470)
      + UIChestInfoLootBox anchorBox=@Box nameText=@Name
      Box anchor=top pivot=(0.5,1) size=(370,370)
        + UIAnchor
      Name anchor=bottom pivot=(0.5,0) pos=(0,22) size=(700,62)
        + Label style=heading fontSize=46 autoSize hitTarget=false
    Info anchor=top-right pivot=(1,1) pos=(-76,-130) size=(96,96)
      + LayoutElement ignoreLayout
      + Image sprite=ui/round@linen
      + UIButton
      + SelectableAudioTriggers
      Icon size=(62,62)
        + Image sprite=hud/info keepAspect hitTarget=false
    Open : ui/button_orange size=(460,140)
      Label
        Text
          + TermLabel term=Button/OpenChest
    All size=(780,390)
      + Image sprite=ui/card hitTarget=false
      Keys anchor=top pivot=(0.5,1) pos=(0,-34) size=(760,160)
        + StackLayout spacing=0 align=Center
        + UIObjectPool prefab=loot_boxes/key activeTransform=@
      Open : ui/button anchor=bottom pivot=(0.5,0) pos=(0,40) size=(400,120)
        + TermLabel term=Button/OpenAll label=@Label/Text
