# One of the looks to choose from, with its price if it has one.
Card size=(280,300)
  + Image sprite=ui/card
  + UIButton pressScale=0.95
  + SelectableAudioTriggers
  Chosen anchor=stretch margin=(-8,-8,-8,-8)
    + Image sprite=ui/card@sun hitTarget=false
  Figure anchor=bottom pivot=(0.5,0) pos=(-10,84) size=(240,200) scale=(2.5,2.5,1)
    + RigImage look=bristle hitTarget=false
    + UIPetInfoIcon figure=@:RigImage
  Cost anchor=bottom pivot=(0.5,0) pos=(0,8) size=(180,56)
    + UICostButton nonAdsCostPanel=@ costInfo=@Icon costText=@Count enoughTextColor=#5A2F45 notEnoughTextColor=#B0304A
    Icon anchor=center pos=(-34,0) size=(50,50)
      + UIAnchor prefab=ui/chest_icon
      + UIChestInfoIcon anchorIcon=@:UIAnchor
    Count anchor=center pos=(30,0) size=(80,50)
      + Label style=heading fontSize=34 align=Left hitTarget=false
