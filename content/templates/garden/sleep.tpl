# "Zzz" over a sleeping bear.
Sleep
  + ParticleSystem sprites=[effects/zzz] sortingLayer=Foreground loop=true rate=0.8 duration=2 life=(2,2.6) speed=(55,80) spread=14 area=(20,10) startSize=0.8 sizeOverLife="0:0.3 0.5:0.9 1:1.15" alphaOverLife="0:0 0.2:1 0.7:1 1:0"
