# For a level gained: a warm flash, sparks all around and scraps of felt that rain down.
LevelUp
  + ParticleSystem sprites=[effects/glow] sortingLayer=Foreground burst=1 duration=0.5 life=(0.6,0.6) speed=(0,0) sizeOverLife="0:0.4 0.25:2.2 1:2.6" alphaOverLife="0:0 0.2:0.7 1:0"
  Sparks
    + ParticleSystem sprites=[effects/spark] sortingLayer=Foreground burst=16 duration=0.5 rate=16 life=(0.5,1.1) speed=(260,760) drag=0.88 area=(160,90) spin=(-90,90) startSize=1.1 sizeOverLife="0:0 0.15:1 1:0"
  Scraps
    + ParticleSystem sprites=[effects/scrap@coral, effects/scrap@sun, effects/scrap@teal, effects/scrap@lilac, effects/scrap@berry, effects/scrap@moss] sortingLayer=Foreground burst=26 duration=0.5 life=(1.1,1.7) speed=(620,1250) spread=48 drag=0.7 gravity=(0,-1300) spin=(-420,420) startSize=1.1
