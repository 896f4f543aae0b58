# What can be done today: furnish a room, vote on others' rooms, open a box.
Today anchor=stretch
  + UIChallengeEventView anchorEnterWidget=@Enter anchorVoteStartWidget=@Vote anchorGachaWidget=@Box anchorEmpty=@Nothing anchorLoading=@Loading
  Shade anchor=stretch margin=(-6000,0,-6000,0)
    + Fill color=#2E123899
    + ShadeOverRoom
  Title anchor=top pivot=(0.5,1) pos=(0,-158) size=(900,70)
    + Label style=title autoSize hitTarget=false text=""
    + TermLabel term=Challenge/Title label=@:Label
  Enter anchor=top pivot=(0.5,1) pos=(0,-250) size=(1000,720)
    + UIAnchor prefab=challenge/enter
  Vote anchor=top pivot=(0.5,1) pos=(0,-996) size=(1000,280)
    + UIAnchor prefab=challenge/vote_start
  Box anchor=top pivot=(0.5,1) pos=(0,-1300) size=(1000,280)
    + UIAnchor prefab=challenge/box
  Nothing anchor=top pivot=(0.5,1) pos=(0,-500) size=(820,260)
    + UIAnchor prefab=challenge/nothing
  Loading anchor=stretch
    + UIAnchor prefab=challenge/loading
