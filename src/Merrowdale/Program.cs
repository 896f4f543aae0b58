using Lantern;
Log.Written += (l, m, _) => Console.WriteLine($"{l} {m}");
using var host = new GameHost("Merrowdale", 540, 960, isHidden: true);
Console.WriteLine(host.Painter.Device.Renderer);
new GameObject("Camera").AddComponent<Camera>();
var px = new byte[64*64*4]; for (int i=0;i<px.Length;i++) px[i]=(byte)(i%4==3?255:(i/4%64)*4);
var t = new Texture("t",64,64,px);
for (int i=0;i<5;i++){ var o=new GameObject("s"+i); var s=o.AddComponent<SpriteRenderer>(); s.Sprite=new Sprite("s",t,4); o.Transform.LocalPosition=new(i*0.5f-1,i*0.6f,0); o.Transform.LocalAngle=i*10; }
host.RunFor(0.1f);
host.SavePicture("/tmp/a.png");
