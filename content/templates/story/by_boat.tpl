# A guest of a story arrives by boat.
Transport
  + StoryTransport seat=(0,0.14,0) parked=(0.3,-0.2,0) sec=2.4
  Hull scale=0.7
    + SpriteRenderer sprite=race/boat@sun sortingOrder=1
