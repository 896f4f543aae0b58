Stars size=(10,10)
  + ParticleSystem sprites=[effects/spark] burst=16 duration=0.3 life=(0.5,1) speed=(200,620) drag=0.9 spin=(-90,90) sizeOverLife="0:0 0.15:1 1:0"
