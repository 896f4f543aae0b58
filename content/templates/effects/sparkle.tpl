# A short glitter, for a perfect tip or a crate that fills.
Sparkle
  + ParticleSystem sprites=[effects/spark] sortingLayer=Foreground burst=10 duration=0.5 life=(0.4,0.9) speed=(80,420) drag=0.9 area=(120,90) spin=(-90,90) startSize=0.9 sizeOverLife="0:0 0.2:1 1:0"
