# Something has grown a level: a warm flash, sparks all around and scraps of felt that rain down.
LevelUp
  + ParticleSystem sprites=[effects/glow] effect=Glow sortingLayer=Foreground burst=1 duration=0.5 life=(0.6,0.6) speed=(0,0) sizeOverLife="0:0.4 0.25:2.6 1:3" alphaOverLife="0:0 0.2:0.9 1:0"
  Sparks
    + ParticleSystem sprites=[effects/spark] effect=Glow sortingLayer=Foreground burst=18 duration=0.5 rate=16 life=(0.5,1.1) speed=(180,520) drag=0.9 area=(80,60) spin=(-120,120) startSize=0.9 sizeOverLife="0:0 0.15:1 1:0"
  Scraps
    + ParticleSystem sprites=[effects/scrap@coral, effects/scrap@sun, effects/scrap@teal, effects/scrap@lilac, effects/scrap@berry, effects/scrap@moss] sortingLayer=Foreground burst=26 duration=0.5 life=(1.1,1.7) speed=(420,820) spread=50 drag=0.75 gravity=(0,-900) spin=(-420,420) startSize=0.8
