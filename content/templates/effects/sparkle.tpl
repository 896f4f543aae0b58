# A short glitter: a perfect tip, a crate that fills.
Sparkle
  + ParticleSystem sprites=[effects/spark] effect=Glow sortingLayer=Foreground burst=10 duration=0.5 life=(0.4,0.9) speed=(60,260) drag=0.9 area=(60,60) spin=(-90,90) startSize=0.7 sizeOverLife="0:0 0.2:1 1:0"
