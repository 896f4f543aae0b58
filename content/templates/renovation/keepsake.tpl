# A keepsake from a finished garden.
Keepsake size=(104,104)
  + Image sprite=ui/round@linen
  + UIButton
  + SelectableAudioTriggers
  + KeepsakeCell icon=@Icon button=@:UIButton
  Icon anchor=center pos=(0,4) size=(74,74)
    + Image keepAspect hitTarget=false
