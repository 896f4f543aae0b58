# The selected piece, and the buttons that change it.
Edit : houses/sheet
  + UIWidget
  + UIHouseDecorEditWidget widget=@:UIWidget moveButtons=@Move flipButton=@Row/Flip buttonLayerBack=@Row/Back buttonLayerFront=@Row/Front removeButton=@Row/Away doneButton=@Row/Done removeAllButton=@All lockToggle=@Lock
      decorInfo=@Decor petInfo=@Pet unitInfo=@Bear ownedCountText=@Owned
  Card anchor=top-left pivot=(0,1) pos=(64,-60) size=(260,270)
    + Image sprite=ui/card hitTarget=false
  Decor anchor=stretch
    + UIHouseDecorInfoList infoList=(@Icon,@Tags)
    Icon : houses/piece anchor=top-left pivot=(0,1) pos=(84,-80) size=(220,230)
    Tags anchor=top-left pivot=(0,1) pos=(352,-66) size=(340,52)
      + UIHouseDecorInfoTag tagPool=@
      + UIObjectPool prefab=houses/tag
      + StackLayout spacing=10
  Pet anchor=top-left pivot=(0,1) pos=(64,-60) size=(400,270)
    + UIPetInfoList infoList=(@Icon,@Name)
    Icon anchor=bottom-left pivot=(0.5,0) pos=(130,36) size=(330,330)
      + RigImage look=bristle hitTarget=false
      + UIPetInfoIcon figure=@
    Name anchor=top-left pivot=(0,1) pos=(290,-6) size=(330,52)
      + Label style=heading fontSize=36 align=Left autoSize hitTarget=false
      + UIPetInfoName nameText=@
  Bear anchor=top-left pivot=(0,1) pos=(64,-60) size=(400,270)
    + UIUnitInfoList infoList=(@Icon,@Name)
    Icon anchor=top-left pivot=(0,1) pos=(40,-16) size=(180,238)
      + RigImage hitTarget=false
      + UIUnitInfoIcon figure=@
    Name anchor=top-left pivot=(0,1) pos=(290,-6) size=(330,52)
      + Label style=heading fontSize=36 align=Left autoSize hitTarget=false
      + UIUnitInfoName nameText=@
  Owned anchor=top-left pivot=(0,1) pos=(352,-130) size=(330,44)
    + Label style=body fontSize=31 align=Left autoSize hitTarget=false
  Lock : ui/switch anchor=top-left pivot=(0,1) pos=(352,-184) size=(330,64)
    Text margin=(4,0,136,0)
      + Label fontSize=31 autoSize
      + TermLabel term=House/Lock
    Rail size=(122,56)
      Knob size=(52,52)
  All anchor=top-left pivot=(0,1) pos=(352,-264) size=(330,64)
    + Image sprite=ui/btn_red pixelScale=0.5
    + UIButton
    + TermLabel term=House/PutAllAway label=@Text
    Text anchor=stretch margin=(20,4,20,12)
      + Label style=label autoSize hitTarget=false
  Move anchor=top-right pivot=(0.5,0.5) pos=(-200,-196) size=(280,280)
    Up : houses/move_button pos=(0,88)
      + UIHouseDecorMoveButton step=(0,0.05)
    Left : houses/move_button pos=(-92,0)
      + UIHouseDecorMoveButton step=(-0.05,0)
      Icon angle=90
    Right : houses/move_button pos=(92,0)
      + UIHouseDecorMoveButton step=(0.05,0)
      Icon angle=-90
    Down : houses/move_button pos=(0,-88)
      + UIHouseDecorMoveButton step=(0,-0.05)
      Icon angle=180
  # Residents can't be put away. The other buttons keep their positions then, so that players don't click a wrong one.
  Row anchor=bottom pivot=(0.5,0) size=(796,150) pos=(0,84)
    + StackLayout spacing=44 align=Right
    Away : houses/edit_button
      + TermLabel term=House/PutAway label=@Text
      Icon
        + Image sprite=hud/bag
    Flip : houses/edit_button
      + TermLabel term=House/Flip label=@Text
      Icon
        + Image sprite=houses/icon_flip
    Back : houses/edit_button
      + TermLabel term=House/Back label=@Text
      Icon
        + Image sprite=houses/icon_back
    Front : houses/edit_button
      + TermLabel term=House/Front label=@Text
      Icon
        + Image sprite=houses/icon_front
    Done : houses/edit_button
      + EscapeButton
      + Image sprite=ui/round@moss
      + TermLabel term=House/Done label=@Text
      Icon
        + Image sprite=ui/tick
