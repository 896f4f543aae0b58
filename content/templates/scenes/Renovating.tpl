# Behind the curtain the old garden goes and the new one is built.
Renovating
  + RenovationGameManager
