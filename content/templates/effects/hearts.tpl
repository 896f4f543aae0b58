# Hearts that rise and sway apart, for a happy bear.
Hearts
  + ParticleSystem sprites=[hud/heart] sortingLayer=Foreground burst=3 rate=6 duration=0.7 life=(1,1.6) speed=(150,260) spread=24 area=(150,30) gravity=(0,60) startSize=0.55 sizeOverLife="0:0 0.2:1.15 0.35:1 1:0.8"
