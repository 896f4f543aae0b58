Cell size=(740,74)
  + LootBoxShardCountCell cellSize=(740,74) background=@Ground shardCountText=@Text chanceText=@Percent
  Ground anchor=stretch
    + Fill color=#F3E2C766 hitTarget=false
  Text anchor=left pos=(34,0) size=(440,50)
    + Label style=body fontSize=30 autoSize align=Left hitTarget=false
  Percent anchor=right pos=(-34,0) size=(180,50)
    + Label style=strong fontSize=32 autoSize align=Right hitTarget=false
