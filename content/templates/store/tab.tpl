# A tab of the store, with a badge or a lock.
Tab : wardrobe/tab size=(222,92)
  Text
    + Label fontSize=32
  Lock anchor=center pos=(0,4) size=(56,56) inactive
    + Image sprite=hud/lock keepAspect hitTarget=false
  Alert anchor=top-right pos=(-2,4) size=(44,44)
    + UIAnchor prefab=hud/badge
