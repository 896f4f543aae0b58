# A gardener's card.
Bear rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + GardenerCard unitInfo=@Panel:UIUnitInfoList placeText=@Panel/Place changeButton=@Panel/Change
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Purse anchor=stretch
    + UIAnchor
  Panel : ui/panel_garden size=(800,1010)
    + UIUnitInfoList infoList=(@Figure:UIUnitInfoIcon,@Ribbon/Title:UIUnitInfoName,@Perk:UIUnitInfoPerk,@Tag:UIUnitInfoTag)
    Ribbon
      Title
        + UIUnitInfoName nameText=@:Label
    Figure anchor=top pivot=(0.5,1) pos=(0,-130) size=(400,400)
      + RigImage look=maple hitTarget=false
      + UIUnitInfoIcon figure=@:RigImage clip=cheer
    Tag anchor=top pivot=(0.5,1) pos=(0,-540) size=(380,54)
      + Image sprite=ui/tag hitTarget=false
      + UIUnitInfoTag bgGraphic=@:Image tagText=@Text
      Text anchor=stretch margin=(10,2,10,8)
        + Label style=sign fontSize=28 autoSize hitTarget=false
    Perk anchor=top pivot=(0.5,1) pos=(0,-608) size=(620,86)
      + Label style=body fontSize=32 wrap autoSize hitTarget=false
      + UIUnitInfoPerk text=@:Label
    Place anchor=top pivot=(0.5,1) pos=(0,-700) size=(620,44)
      + Label style=body fontSize=28 autoSize hitTarget=false
    Change : ui/cost_button_orange anchor=bottom pivot=(0.5,0) pos=(0,72) size=(460,136)
      + TermLabel term=Button/NewFaces label=@Text
