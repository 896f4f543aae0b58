Crumbs size=(10,10)
  + ParticleSystem sprites=[cookies/crumb] burst=5 duration=0.3 life=(0.4,0.6) speed=(200,420) spread=50 gravity=(0,-1700) spin=(-400,400) startSize=0.7 alphaOverLife="0:1 0.7:1 1:0"
