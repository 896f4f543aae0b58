# One heart of a rating; it fills from the left.
Heart size=(84,84)
  + UIChallengeRatingSingleView fill=@Full:Image
  + Image sprite=hud/heart color=#2E123840 hitTarget=false
  Full anchor=stretch
    + Image sprite=hud/heart fillDirection=Right hitTarget=false
