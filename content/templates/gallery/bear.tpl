Bear
  + RigRenderer look=clover clip=cheer
