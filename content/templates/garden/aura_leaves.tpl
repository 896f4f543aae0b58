# Leaves around the visitor who speeds up the harvest, and around the season's guest.
Aura
  + ParticleSystem sprites=[effects/leaf] sortingLayer=Foreground loop=true duration=2 rate=1.4 life=(1.2,1.8) speed=(20,60) spread=90 area=(180,200) gravity=(0,-60) spin=(-120,120) startSize=0.55 alphaOverLife="0:0 0.2:1 0.7:1 1:0"
