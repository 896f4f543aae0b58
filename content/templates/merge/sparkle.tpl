# Where two became one.
Sparkle : effects/sparkle
  + GameObjectPoolChild m_autoRelease=true autoReleaseTime=2
