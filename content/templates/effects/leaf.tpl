# One leaf that a plant loses as it grows.
Leaf : effects/leaves
  + ParticleSystem burst=1 speed=(360,480) spread=40
