# One of the quests until the next extra reward, finished or not.
Bead size=(22,22)
  + Image sprite=ui/round@sun hitTarget=false
