# A badge that stands out from its button. It can be clicked there, too.
Badge : hud/badge
  + Image hitTarget=true
