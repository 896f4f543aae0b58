# Coins that spring up and fall back.
Coins
  + ParticleSystem sprites=[hud/coin] sortingLayer=Foreground burst=9 duration=0.5 life=(0.7,1) speed=(520,860) spread=28 gravity=(0,-1500) spin=(-200,200) startSize=0.5 sizeOverLife="0:0.5 0.15:1 1:0.9" alphaOverLife="0:1 0.75:1 1:0"
  + TolAssetRenderer material=glint
  Sparks
    + ParticleSystem sprites=[effects/spark] sortingLayer=Foreground burst=6 duration=0.5 life=(0.4,0.8) speed=(60,260) drag=0.9 area=(70,40) startSize=0.6 sizeOverLife="0:0 0.2:1 1:0"
