# Sparks around visitors with an offer or a story.
Aura
  + ParticleSystem sprites=[effects/spark] sortingLayer=Foreground loop=true duration=2 rate=2.2 life=(0.6,1.1) speed=(10,50) area=(170,230) spin=(-60,60) startSize=0.5 sizeOverLife="0:0 0.3:1 1:0"
