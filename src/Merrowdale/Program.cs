using Lantern;
Log.Written += (l, m, _) => Console.WriteLine($"{l} {m}");
var sw = System.Diagnostics.Stopwatch.StartNew();
string repo = AppContext.BaseDirectory; while (!File.Exists(Path.Combine(repo, "Merrowdale.slnx"))) repo = Path.GetDirectoryName(repo)!;
Assets.Folder = Path.Combine(repo, ".build/content");
SpriteAtlas.Open(Path.Combine(Assets.Folder, "art"));
FontAsset.Open(Path.Combine(Assets.Folder, "fonts"));
Color C(string h) { Color.TryParse(h, out var c); return c; }
TextStyle.Define("title", new TextStyle { Size = 54, Fill = C("#FFF6DC"), Outline = C("#5A2F45"), OutlineWidth = 7, Drop = 5 });
TextStyle.Define("button", new TextStyle { Size = 42, Fill = C("#FFF6DC"), Outline = C("#2F5A3A"), OutlineWidth = 5.5f, Drop = 3 });
TextStyle.Define("body", new TextStyle { FontName = "Fredoka-Medium", Size = 31, Fill = C("#7A5060") });
RigLook.Open(Path.Combine(Assets.Folder, "rigs"));
Console.WriteLine($"assets {sw.ElapsedMilliseconds}");
using var host = new GameHost("Merrowdale", 1080, 1920, isHidden: true);
Console.WriteLine($"window {sw.ElapsedMilliseconds}");
new GameObject("Camera").AddComponent<Camera>();
void S(string name, float x, float y, float s = 1) { var o = new GameObject(name); o.Transform.LocalPosition = new((x - 540) / 280, (960 - y) / 280, 0); o.Transform.LocalScale = new(s); o.AddComponent<SpriteRenderer>().Sprite = Assets.Load<Sprite>(name); }
S("floor/roof", 0, 96); S("scenes/floor_back@wallmint", 0, 90); S("floor/valance@coral", 0, 90); S("props/lantern", 706, 130, .9f);
string[] crops = ["tomato3", "sunflower3", "tomato2", "strawberry3", "strawberry2"]; int i = 0;
foreach (var c in crops) { S("props/planter@sun", 250 + 176 * i, 542); S("crops/" + c, 250 + 176 * i++, 462); }
S("scenes/floor_back@walllilac", 0, 650); S("floor/valance@sun", 0, 650); S("scenes/lounge_back", 0, 1210);
void B(string look, string clip, float x, float y) { var o = new GameObject(look); o.Transform.LocalPosition = new((x - 540) / 280, (960 - y) / 280, 0); o.Transform.LocalScale = new(.7f); var r = o.AddComponent<RigRenderer>(); r.Look = Assets.Load<RigLook>(look); r.Play(clip, true); }
B("maple", "water", 506, 592); B("bristle", "walk", 752, 592); B("juniper", "walk", 350, 1152); B("zephyr", "cheer", 700, 1152); B("rusty", "idle", 420, 1714); B("poppy", "wait", 606, 1714);
var canvas = GameObject.Instantiate(Templates.Parse("""
Screen rect
  + Canvas
  Panel : ui/panel
    Ribbon/Title
      + Label text="Harvest Chest"
    Text anchor=stretch-top pos=(0,-190) size=(-120,200)
      + Label style=body wrap text="Your bears filled it while you were away. <color=#D4567A>Twelve</color> baskets and <sprite=hud/coin> 12.5K. Привет, こんにちは、안녕하세요, 你好！"
    Collect : ui/button_green anchor=bottom pos=(0,150)
      Label
        + Label text=Collect
"""));
host.RunFor(0.3f);
Console.WriteLine($"first frames {sw.ElapsedMilliseconds}");
host.SavePicture("/tmp/a.png");
