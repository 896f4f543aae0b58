# The loading screen for the garden of an event, at sea.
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
      # As wide as the hills of the other loading screens.
      Sea anchor=bottom pivot=(0.5,1) pos=(0,254) size=(1080,420)
        Sea0 anchor=top pivot=(0.5,1) pos=(-3240,0) size=(1082,420)
          + Image sprite=floor/sea hitTarget=false
        Sea1 anchor=top pivot=(0.5,1) pos=(-2160,0) size=(1082,420)
          + Image sprite=floor/sea hitTarget=false
        Sea2 anchor=top pivot=(0.5,1) pos=(-1080,0) size=(1082,420)
          + Image sprite=floor/sea hitTarget=false
        Sea3 anchor=top pivot=(0.5,1) pos=(0,0) size=(1082,420)
          + Image sprite=floor/sea hitTarget=false
        Sea4 anchor=top pivot=(0.5,1) pos=(1080,0) size=(1082,420)
          + Image sprite=floor/sea hitTarget=false
        Sea5 anchor=top pivot=(0.5,1) pos=(2160,0) size=(1082,420)
          + Image sprite=floor/sea hitTarget=false
        Sea6 anchor=top pivot=(0.5,1) pos=(3240,0) size=(1082,420)
          + Image sprite=floor/sea hitTarget=false
        Depth anchor=bottom pivot=(0.5,1) size=(7564,900)
          + Fill color=#3589BC hitTarget=false
        # Lightens the water, so that dark text on it is readable.
        Haze anchor=top pivot=(0.5,1) pos=(0,-27) size=(7564,1300)
          + Fill color=#E6F8F64D hitTarget=false
