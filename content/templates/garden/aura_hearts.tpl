# Hearts around Mama Bear or neighbours who wait for a click.
Aura
  + ParticleSystem sprites=[hud/heart] sortingLayer=Foreground loop=true duration=2 rate=0.9 life=(1.3,1.8) speed=(60,90) spread=20 area=(150,40) startSize=0.28 sizeOverLife="0:0 0.25:1 1:0.8" alphaOverLife="0:0 0.2:1 0.7:1 1:0"
