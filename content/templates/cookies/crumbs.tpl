Crumbs size=(10,10)
  + ParticleSystem sprites=[cookies/crumb] burst=9 duration=0.3 life=(0.5,0.9) speed=(260,560) spread=70 gravity=(0,-1700) spin=(-400,400) startSize=1.1 alphaOverLife="0:1 0.7:1 1:0"
  Puff size=(10,10)
    + ParticleSystem sprites=[effects/puff] burst=4 duration=0.3 life=(0.3,0.5) speed=(40,120) area=(70,60) sizeOverLife="0:0.6 1:1.3" alphaOverLife="0:0.7 1:0"
