# A finished quest, or one to come.
Bead size=(22,22)
  + Image sprite=ui/round@sun hitTarget=false
