# Leaves and a little dust, for a harvest.
Leaves
  + ParticleSystem sprites=[effects/leaf] sortingLayer=Foreground burst=7 duration=0.4 life=(0.6,1) speed=(320,620) spread=60 drag=0.8 gravity=(0,-700) spin=(-360,360) startSize=1 alphaOverLife="0:1 0.7:1 1:0"
