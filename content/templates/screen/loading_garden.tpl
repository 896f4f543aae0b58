# Everybody moves: the way to a new garden, or to a new part of it.
Loading : screen/loading
  View
    House
      Maple pos=(-330,10)
        + RigImage clip=carry
        Crate anchor=center pos=(58,-8) size=(120,98)
          + Image sprite=props/crate hitTarget=false
      Clover pos=(-30,4)
        + RigImage look=bramble clip=carry flipX=false
        Crate anchor=center pos=(58,-8) size=(120,98)
          + Image sprite=props/crate hitTarget=false
      Last anchor=bottom pivot=(0.5,0) pos=(270,10) size=(260,360)
        + RigImage look=juniper clip=carry hitTarget=false
        Crate anchor=center pos=(58,-8) size=(120,98)
          + Image sprite=props/crate hitTarget=false
