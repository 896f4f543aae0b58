# The challenge among the houses: the day's offers, or the room that is being furnished.
Challenge anchor=stretch
  + UIHouseChallengeView houseCategory=Event anchorChallengeEventView=@Today anchorChallengeDesignView=@Room
  Today anchor=stretch
    + UIAnchor prefab=challenge/today
  Room anchor=stretch
    + UIAnchor prefab=challenge/room
