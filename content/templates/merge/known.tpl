# An item of the merge chain; a question mark until the player has made it.
Known size=(130,136)
  + Image sprite=ui/card pixelScale=0.6
  + UIButton
  + SelectableAudioTriggers
  + UIMergeItemInfoButton button=@:UIButton
  + UIMergeItemInfoItemView spriteRndr=@Icon selectedIcon=@Here generatorIcon=@Box finalIcon=@Last questionmark=@Unknown chanceUpIcon=@More newIcon=@New dropChance=@Chance button=@:UIMergeItemInfoButton
  Here anchor=stretch inactive
    + Image sprite=merge/chosen hitTarget=false
  Icon anchor=stretch margin=(16,12,16,22)
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
  Unknown anchor=stretch margin=(0,0,0,12)
    + Label style=heading fontSize=64 text=? hitTarget=false
  Chance anchor=stretch-bottom pivot=(0.5,0) pos=(0,-4) size=(0,40)
    + Label style=number fontSize=28 hitTarget=false
  More anchor=top-right pivot=(0.5,0.5) pos=(-14,-12) size=(44,44) inactive
    + Image sprite=ui/round@moss hitTarget=false
    Arrow anchor=center pos=(0,2) size=(28,28)
      + Image sprite=ui/up keepAspect hitTarget=false
  New anchor=top-right pivot=(0.5,0.5) pos=(-14,-12) size=(50,50) inactive
    + Image sprite=hud/star keepAspect hitTarget=false
  # Marks an item that brings others.
  Box anchor=top-left pivot=(0.5,0.5) pos=(14,-12) size=(44,44) inactive
    + Image sprite=ui/round@teal hitTarget=false
    Plus anchor=center pos=(0,1) size=(24,24)
      + Image sprite=ui/plus keepAspect hitTarget=false
  # Marks the last item of the chain.
  Last anchor=bottom-left pivot=(0.5,0.5) pos=(16,16) size=(46,46) inactive
    + Image sprite=hud/trophy keepAspect hitTarget=false
