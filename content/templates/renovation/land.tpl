# A section of the path, with land on both sides for wide windows. Adjacent pictures are mirrored, so that no seam shows.
Land size=(1740,640)
  FarLeft anchor=center pos=(-3478,0) size=(1740,640)
    + Image sprite=renovation/land_side hitTarget=false
  Left anchor=center pos=(-1739,0) size=(1740,640) scale=(-1,1,1)
    + Image sprite=renovation/land_side hitTarget=false
  Right anchor=center pos=(1739,0) size=(1740,640) scale=(-1,1,1)
    + Image sprite=renovation/land_side hitTarget=false
  FarRight anchor=center pos=(3478,0) size=(1740,640)
    + Image sprite=renovation/land_side hitTarget=false
  Way anchor=stretch
    + Image sprite=renovation/land hitTarget=false
