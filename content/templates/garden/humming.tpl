# Music notes over an idle bear.
Humming
  + ParticleSystem sprites=[effects/melody] sortingLayer=Foreground loop=true rate=0.55 duration=2 life=(1.8,2.4) speed=(45,70) spread=26 area=(40,10) startSize=0.62 sizeOverLife="0:0.2 0.3:1 1:1" alphaOverLife="0:0 0.2:1 0.7:1 1:0"
