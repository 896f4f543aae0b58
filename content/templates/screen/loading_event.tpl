# Out to sea, to the garden of an event.
Loading : screen/loading
  View
    Hills inactive
    Lawn
      + Fill color=#4FA6C9
    House
      + Image color=#FFFFFF00
      Maple inactive
      Clover inactive
      Mast anchor=bottom pivot=(0.5,0) pos=(0,330) size=(1080,300)
        + Image sprite=floor/mast hitTarget=false
      Sailor anchor=bottom pivot=(0.5,0) pos=(-210,250) size=(260,360)
        + RigImage look=maple clip=cheer hitTarget=false
        + UIAvatarIcon figure=@ own=You
      Guest anchor=bottom pivot=(0.5,0) pos=(240,244) size=(260,360)
        + RigImage look=clover clip=idle flipX=true hitTarget=false
        + UIAvatarIcon figure=@ own=Partner
      Hull anchor=bottom pivot=(0.5,0) pos=(0,-40) size=(1040,404)
        + Image sprite=floor/hull hitTarget=false
      Water anchor=bottom pivot=(0.5,1) pos=(0,236) size=(7000,900)
        + Fill color=#4FA6C9 hitTarget=false
