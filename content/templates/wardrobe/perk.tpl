Perk size=(700,44)
  + UIText text=@
  + Label style=body hitTarget=false
