# A face or a hat to choose.
Shape size=(138,180)
  + UIAvatarOptionPrefab selectedIcon=@Chosen selectButton=@ figure=@Figure
  + Image sprite=ui/card
  + UIButton pressScale=0.95
  + SelectableAudioTriggers
  Chosen anchor=stretch
    + Image sprite=ui/card color=#FFD45E hitTarget=false
  Figure anchor=stretch margin=(10,14,10,14)
    + UIAvatarIcon figure=@
    + RigImage look=you hitTarget=false
