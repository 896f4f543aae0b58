Sparkle : effects/sparkle
  + GameObjectPoolChild m_autoRelease=true autoReleaseTime=2
