Close size=(92,92)
  + Image sprite=ui/close
  + UIButton
  + SelectableAudioTriggers
