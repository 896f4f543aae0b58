# A heart that rises from a happy guest.
Thanks size=(10,10)
  + GameObjectPoolChild m_autoRelease=true autoReleaseTime=2
  + ParticleSystem sprites=[hud/heart] burst=1 duration=0.2 life=(0.9,0.9) speed=(90,90) spread=0 startSize=0.5 sizeOverLife="0:0 0.2:1.2 0.35:1 1:0.8"
