# Confetti around a visitor of the festival.
Aura
  + ParticleSystem sprites=[effects/scrap] sortingLayer=Foreground loop=true duration=2 rate=2.4 life=(1,1.6) speed=(20,70) spread=90 area=(180,200) gravity=(0,-90) spin=(-200,200) startSize=0.5 alphaOverLife="0:0 0.15:1 0.7:1 1:0"
