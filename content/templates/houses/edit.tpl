# What can be done with the piece at hand.
Edit anchor=stretch
  + UIHouseDecorEditWidget widget=@ flipButton=@Row/Flip buttonLayerBack=@Row/Back buttonLayerFront=@Row/Front removeButton=@Row/Away doneButton=@Row/Done removeAllButton=@All lockToggle=@Lock
  + UIWidget
  + Image sprite=ui/panel@teal
  Row anchor=center size=(900,150) pos=(0,-6)
    + StackLayout spacing=34 align=Center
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
    Away : houses/edit_button
      + TermLabel term=House/PutAway label=@Text
      Icon
        + Image sprite=hud/bag
    Done : houses/edit_button
      + Image sprite=ui/round@moss
      + TermLabel term=House/Done label=@Text
      Icon
        + Image sprite=ui/tick
  All anchor=top-left pivot=(0,0) pos=(40,-22) size=(300,64)
    + Image sprite=ui/btn_red pixelScale=0.5
    + UIButton
    + TermLabel term=House/PutAllAway label=@Text
    Text anchor=stretch margin=(20,4,20,12)
      + Label style=label autoSize hitTarget=false
  Lock anchor=top-right pivot=(1,0) pos=(-40,-22) size=(230,64)
    + Image sprite=ui/btn_orange pixelScale=0.5
    + UIToggle
    + TermLabel term=House/Lock label=@Text
    Text anchor=stretch margin=(20,4,20,12)
      + Label style=label autoSize hitTarget=false
