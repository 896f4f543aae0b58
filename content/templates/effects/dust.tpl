# Puffs where something lands or opens.
Dust
  + ParticleSystem sprites=[effects/puff] sortingLayer=Foreground burst=9 duration=0.4 life=(0.4,0.8) speed=(90,260) spread=90 drag=0.95 area=(200,14) gravity=(0,60) startSize=1.3 sizeOverLife="0:0.4 0.4:1 1:1.3" alphaOverLife="0:0.8 1:0"
