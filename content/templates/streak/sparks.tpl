# The effect when a day is stamped.
Sparks size=(10,10)
  + GameObjectPoolChild
  + ParticleSystem sprites=[effects/spark] burst=14 duration=0.3 life=(0.5,1) speed=(160,520) spread=180 drag=0.8 area=(100,100) spin=(-90,90) startSize=0.7 sizeOverLife="0:0.2 0.2:1 1:0"
