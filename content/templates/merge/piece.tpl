# A piece of furniture and its price; a tick on what the player has.
Piece size=(284,400)
  + Image sprite=ui/card
  Icon anchor=stretch margin=(28,24,28,130)
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
  Owned anchor=top-right pos=(-34,-34) size=(56,56) inactive
    + Image sprite=ui/tick hitTarget=false
  Take anchor=bottom pivot=(0.5,0) pos=(0,22) size=(220,96)
    + Image sprite=ui/btn_orange
    + UIButton
    + UICostButton button=@:UIButton costInfo=@Icon costText=@Count
    + SelectableAudioTriggers
    Icon anchor=left pos=(40,4) size=(50,50)
      + UIAnchor prefab=ui/chest_icon
      + UIChestInfoIcon anchorIcon=@:UIAnchor
    Count anchor=stretch margin=(98,8,12,20)
      + Label style=button_orange fontSize=36 align=Left autoSize hitTarget=false
