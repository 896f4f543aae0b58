# Dust around the visitor who makes gardeners walk faster.
Aura
  + ParticleSystem sprites=[effects/puff] sortingLayer=Foreground loop=true duration=2 rate=1.8 life=(0.6,1) speed=(40,90) spread=70 area=(130,10) startSize=0.35 sizeOverLife="0:0.5 1:1.2" alphaOverLife="0:0.7 1:0"
