# Opens the settings, at the same position everywhere.
Settings : hud/round_button anchor=top-right pivot=(0.5,0.5) pos=(-78,-74) size=(102,102)
  + Image sprite=ui/round@lilac
  + SettingsHudButton button=@:UIButton settingsViewPrefab=settings/settings
  Icon size=(68,68)
    + Image sprite=hud/gear
