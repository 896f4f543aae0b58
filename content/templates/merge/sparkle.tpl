# The effect where two items merge.
Sparkle size=(10,10)
  + GameObjectPoolChild m_autoRelease=true autoReleaseTime=2
  + ParticleSystem sprites=[effects/spark] burst=10 duration=0.3 life=(0.4,0.9) speed=(80,420) drag=0.9 area=(90,70) spin=(-90,90) startSize=0.8 sizeOverLife="0:0 0.2:1 1:0"
