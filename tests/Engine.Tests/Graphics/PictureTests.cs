/*
 * Renders scenes through a hidden GameHost and compares colours read back from the graphics
 * device. The constructor sets up one camera, Add and Place put sprites into the scene, Draw
 * paints it and copies the result to `pixels`, and At looks up one pixel there. At knows nothing
 * of the scene, so a change is seen only after another Draw. Some tests compare two drawings of
 * the same scene to check cached layers and sorting, and others fill `pixels` from a render target
 * instead.
 */
using System.Numerics;
using System.Text;
using Lantern;
using SkiaSharp;

namespace Merrowdale.Tests.Graphics;

/// <summary>Draws small scenes without a window and checks single pixels. The view is 100 by 100 pixels, one pixel to a unit.</summary>
public sealed class PictureTests : IDisposable
{
    /// <summary>
    /// 400 bytes make 10 by 10 opaque white pixels. With the scale of 2 the sprite covers 20 by 20
    /// units, so one placed at 30 reaches from 20 to 40.
    /// </summary>
    private readonly Sprite white = new("white", new Texture("white", 10, 10, [.. Enumerable.Repeat((byte)255, 400)]), scale: 2);
    /// <summary>
    /// The two colours make a turn, a shift or a swap of sides visible in a single pixel.
    /// </summary>
    private readonly Sprite halves = new("halves", new Texture("halves", 20, 20, LeftRedRightBlue(), hasMipmaps: false));

    private readonly GameHost host = new("test", 100, 100, isHidden: true);
    private readonly Camera camera;
    /// <summary>
    /// Four bytes a pixel in the order red, green, blue, alpha, with the top row first. At depends
    /// on this layout.
    /// </summary>
    private byte[] pixels = [];

    public PictureTests()
    {
        camera = new GameObject("Camera").AddComponent<Camera>();
        // Size is half the height of the view, so 50 units give the 100 that match the picture.
        camera.Size = 50 / Sprite.UnitsPerWorld;
    }

    public void Dispose()
    {
        // The scene is cleared while the host that draws it still exists.
        Scenes.Clear();
        host.Dispose();
    }

    [Fact]
    public void A_mask_cuts_only_sprites_of_its_own_parent_that_ask_for_it()
    {
        GameObject room = new("Room"), other = new("Other room");
        SpriteRenderer inside = Add(white, 0, 0, Color.White, room), outside = Add(white, -30, 0, Color.White, room),
            free = Add(white, 30, 0, Color.White, room);
        inside.MaskInteraction = MaskInteraction.Inside;
        outside.MaskInteraction = MaskInteraction.Outside;
        // The first mask covers -5 to 15, so of the inside sprite (-10 to 10) the pixel at -7 is
        // cut and the one at 3 stays. The other two masks both cover -35, where the outside sprite
        // must stay white: one is disabled and the other belongs to another parent. The free
        // sprite asks for no masking and is drawn whole.
        AddMask(room, 5);
        AddMask(room, -25).Enabled = false;
        AddMask(other, -35);
        Draw();

        Assert.Equal(Color.Black, At(-7, 0));
        Assert.Equal(Color.White, At(3, 0));
        Assert.Equal(Color.White, At(-35, 0));
        Assert.Equal(Color.White, At(38, 0));

        SpriteMask AddMask(GameObject parent, float x)
        {
            SpriteMask mask = Place(new GameObject("Mask"), x, 0, parent).AddComponent<SpriteMask>();
            mask.Sprite = white;
            return mask;
        }
    }

    /// <summary>
    /// Canvases and sorting groups cache their part of the drawing order. After any change the image must be the same as after a full sort.
    /// </summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, false)]
    [InlineData(3, true)]
    [InlineData(4, true)]
    public void The_cached_drawing_order_gives_the_same_image_as_a_full_sort(int seed, bool hasMasks)
    {
        // The fixed seed repeats the same tree and the same changes, so a failing round can be run
        // again.
        var random = new Random(seed);
        List<GameObject> all = [new("Root")];
        for (int i = 0; i < 60; i++)
        {
            // Any earlier object can become the parent, which gives a tree of uneven depth.
            GameObject parent = all[random.Next(all.Count)];
            GameObject made = Add(white, random.Next(-9, 9), random.Next(-9, 9),
                new Color(random.NextSingle(), random.NextSingle(), random.NextSingle()), parent).GameObject;
            all.Add(made);
            // The different divisors let components meet on one object: number 14 gets a
            // SortingGroup, a Canvas and a CanvasGroup.
            if (i % 5 == 4)
                made.AddComponent<SortingGroup>();
            if (i % 11 == 3)
                made.AddComponent<Canvas>().Mode = CanvasMode.World;
            if (i % 4 == 2)
                made.AddComponent<CanvasGroup>().Alpha = 0.5f;
            if (i % 13 == 6 && hasMasks)
                made.AddComponent<SpriteMask>().Sprite = white;
            if (i % 9 == 1 && hasMasks)
                made.GetComponent<SpriteRenderer>()!.MaskInteraction = MaskInteraction.Inside;
        }
        for (int round = 0; round < 200; round++)
        {
            // The index for `changed` starts at 1 because the root has no SpriteRenderer, which
            // case 3 needs. The root can still be chosen as a new parent.
            GameObject changed = all[random.Next(1, all.Count)], other = all[random.Next(all.Count)];
            switch (random.Next(9))
            {
                case 0: changed.SetActive(!changed.ActiveSelf); break;
                // The condition applies to all three numbers and keeps an object from moving below
                // its own descendant, which would close a loop. If it fails, no other case matches
                // and the round changes nothing. Three numbers of nine make moves the most
                // frequent change.
                case 1 or 7 or 8 when !other.Transform.IsChildOf(changed.Transform): changed.Transform.SetParent(other.Transform); break;
                case 2: changed.Transform.SiblingIndex = random.Next(4); break;
                case 3: changed.GetComponent<SpriteRenderer>()!.SortingOrder = random.Next(4); break;
                case 4 when changed.GetComponent<SortingGroup>() is { } group: group.Enabled = !group.Enabled; break;
                case 5 when changed.GetComponent<CanvasGroup>() is { } group: group.Enabled = !group.Enabled; break;
                case 6 when changed.GetComponent<SpriteMask>() is { } mask: mask.Enabled = !mask.Enabled; break;
            }
            Draw();
            // Holds on to the picture drawn with the caches. This relies on ReadPixels returning a
            // new array for the next drawing.
            byte[] kept = pixels;
            foreach (GameObject place in all)
                TreeVersion.Bump(place);
            Draw();
            Assert.True(kept.AsSpan().SequenceEqual(pixels), $"round {round}");
        }
    }

    [Fact]
    public void A_material_can_tint_or_recolour_or_rotate_or_scroll_a_sprite()
    {
        Add(halves, -30, 30).Material =
            With(m => { m.SetKeyword("ENABLE_ADDITIVE_COLOR", true); m.SetColor("_AdditiveColor", new Color(0, 1, 0)); });
        Add(halves, 0, 30).Material =
            With(m => { m.SetFloat("_EnableOverrideColor", 1); m.SetColor("_OverrideColor", new Color(0, 1, 0)); });
        // A turn by 90 degrees is counter-clockwise: the red left half ends up at the bottom,
        // which the pixel at (30, 25) shows.
        Add(halves, 30, 30).Material = With(m => m.SetFloat("_Rotation", 90));
        // An offset of half the texture width swaps the halves, so blue is on the left and red on
        // the right.
        Add(halves, -30, 0).Material = With(m => m.SetTextureOffset("_MainTex", new Vector2(0.5f, 0)));
        Draw();

        // Adding green to the red half gives yellow, while the override colour in the next check
        // replaces the red completely.
        Assert.Equal(new Color(1, 1, 0), At(-35, 30));
        Assert.Equal(new Color(0, 1, 0), At(-5, 30));
        Assert.Equal(new Color(1, 0, 0), At(30, 25));
        Assert.Equal(new Color(0, 0, 1), At(-35, 0));
        Assert.Equal(new Color(1, 0, 0), At(-25, 0));

        static Material With(Action<Material> set)
        {
            var material = new Material();
            set(material);
            // Returns a copy, so the test also covers that keywords, colours, numbers and texture
            // offsets survive the copy constructor.
            return new Material(material);
        }
    }

    [Fact]
    public void A_soft_clip_edge_fades_evenly_and_leaves_the_rest_opaque()
    {
        GameObject canvas = new("Canvas", isRect: true), list = new("List", isRect: true), row = new("Row", isRect: true);
        canvas.AddComponent<Canvas>().Mode = CanvasMode.World;
        // Makes one canvas unit as large as one pixel, so the sizes below can be read as pixels.
        canvas.Transform.LocalScale = new Vector3(1 / Sprite.UnitsPerWorld);
        list.Transform.SetParent(canvas.Transform, keepWorldPosition: false);
        row.Transform.SetParent(list.Transform, keepWorldPosition: false);
        list.RectTransform!.SetSize(new Vector2(80, 60));
        row.RectTransform!.SetSize(new Vector2(40, 200));
        RectClip clip = list.AddComponent<RectClip>();
        // The list is 60 high and reaches from -30 to 30. Its top edge fades over 20 units, from
        // nothing at 30 to full at 10, so y = 25 gives about 0.25 and y = 15 about 0.75. The
        // bottom edge has no softness and is still opaque at -28.
        clip.Softness = new Insets(0, 20, 0, 0);
        row.AddComponent<Fill>().Color = Color.White;
        Draw();

        Assert.Equal(Color.Black, At(0, 35));
        Assert.InRange(At(0, 25).R, 0.2f, 0.3f);
        Assert.InRange(At(0, 15).R, 0.7f, 0.8f);
        Assert.Equal(Color.White, At(0, 5));
        Assert.Equal(Color.White, At(0, -28));

        // After a scroll to the end, rounding may leave a tiny rest.
        clip.Softness = new Insets(0, 1e-7f, 0, 0);
        Draw();
        // An almost empty fade range must behave like a hard edge and leave the inside fully
        // opaque.
        Assert.Equal(Color.White, At(0, 5));
    }

    [Fact]
    public void Objects_that_stand_still_are_drawn_from_a_cached_layer_until_they_change()
    {
        // Five columns and four rows, 20 units apart, starting at (-40, -40). The second tile is
        // the right neighbour of the first.
        SpriteRenderer[] tiles = [.. Enumerable.Range(0, 20).Select(i => Add(white, i % 5 * 20 - 40, i / 5 * 20 - 40, Color.White))];
        SpriteRenderer first = tiles[0], second = tiles[1];
        // The changes build on each other, so their order matters. The second tile moves onto the
        // first and covers it, then the two take turns on top by sibling place and sorting order.
        // Later the second one shows only its blue right half, and when it is switched off the red
        // first tile appears again.
        Color red = new(1, 0, 0), blue = new(0, 0, 1);
        (Action Change, int X, int Y, Color Now)[] changes =
        [
            (() => first.Color = red, -40, -40, red),
            (() => second.Transform.LocalPosition = first.Transform.LocalPosition, -40, -40, Color.White),
            (() => second.Color = blue, -40, -40, blue),
            (() => first.Transform.SetAsLastSibling(), -40, -40, red),
            (() => first.SortingOrder = -1, -40, -40, blue),
            (() => second.Sprite = halves, -35, -40, blue),
            (() => second.GameObject.SetActive(false), -38, -40, red),
            (() => Add(white, 0, 0, blue), 0, 0, blue),
            (() => camera.Transform.LocalPosition += new Vector3(10 / Sprite.UnitsPerWorld, 0, 0), -10, 0, blue),
        ];
        // A cached layer has to exist before the first change, or that change would not test
        // whether the layer is dropped.
        Rest();
        foreach ((Action change, int x, int y, Color now) in changes)
        {
            change();
            Draw();
            // Checked twice: here right after the change, when an outdated layer would still show
            // the old colour, and below when a new layer has been built.
            Assert.Equal(now, At(x, y));
            Rest();
            Assert.Equal(now, At(x, y));
        }
    }

    [Fact]
    public void Sprites_are_sorted_by_layer_then_order_then_hierarchy_and_groups_stay_together()
    {
        var group = new GameObject("Group");
        group.AddComponent<SortingGroup>().SortingOrder = 1;
        // The order of 50 counts only inside the group. Against other objects the group stands as
        // a whole with its own order of 1, so a sprite with order 2 covers it.
        Add(white, 0, 0, new Color(1, 0, 0), group).SortingOrder = 50;
        SpriteRenderer between = Add(white, 0, 0, new Color(0, 1, 0));
        between.SortingOrder = 2;
        Draw();
        Assert.Equal(new Color(0, 1, 0), At(0, 0));

        between.SortingOrder = 1;
        // With equal orders the hierarchy decides, and the first sibling is drawn first and ends
        // up behind.
        between.Transform.SetAsFirstSibling();
        Draw();
        Assert.Equal(new Color(1, 0, 0), At(0, 0));

        // The layer comes before the order and the hierarchy, so the sprite is in front again
        // although nothing else changed.
        between.SortingLayer = "Foreground";
        Draw();
        Assert.Equal(new Color(0, 1, 0), At(0, 0));
    }

    [Fact]
    public void A_camera_draws_a_portrait_of_one_object_and_dims_what_lies_behind()
    {
        SpriteRenderer subject = Add(white, 0, 0, new Color(1, 0, 0));
        Add(white, 30, 0, new Color(0, 1, 0));
        Camera portrait = new GameObject("Portrait").AddComponent<Camera>();
        (portrait.Size, portrait.Scope) = (camera.Size, subject.GameObject);
        portrait.Target = new RenderTarget("portrait", 50, 50);
        camera.Grayscale = true;
        Draw();
        // Read before `pixels` is replaced by the portrait below. Equal channels for a red sprite
        // show that the main camera drew it in gray.
        Color gray = At(0, 0);
        Assert.All(new[] { gray.R, gray.G, gray.B }, channel => Assert.InRange(channel, 0.2f, 0.4f));

        pixels = host.Painter.Device.ReadPixels(portrait.Target.Texture);
        Assert.Equal(new Color(1, 0, 0), At(0, 0, 50));
        // Zero alpha shows that the green sprite was left out and that the background is
        // transparent.
        Assert.Equal(0, At(15, 0, 50).A);
        portrait.Target.Dispose();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_picture_that_is_drawn_once_is_there_in_the_first_frame_also_behind_a_panel(bool isBehindPanel)
    {
        SpriteRenderer subject = Add(white, 0, 0, new Color(1, 0, 0));
        Camera portrait = new GameObject("Portrait").AddComponent<Camera>();
        (portrait.Size, portrait.Scope, portrait.DrawsOnce) = (5 / Sprite.UnitsPerWorld, subject.GameObject, true);
        portrait.Target = new RenderTarget("portrait", 10, 10);
        GameObject canvas = new("Canvas", isRect: true);
        canvas.AddComponent<Canvas>().Mode = CanvasMode.World;
        canvas.Transform.LocalScale = new Vector3(1 / Sprite.UnitsPerWorld);
        canvas.Transform.LocalPosition = new Vector3(30, 0, 0) / Sprite.UnitsPerWorld;
        canvas.RectTransform!.SetSize(new Vector2(20, 20));
        canvas.AddComponent<RawImage>().Texture = portrait.Target.Texture;
        camera.Grayscale = isBehindPanel;
        NextFrame();
        // Compares the subject with its portrait instead of a fixed colour, because the grayscale
        // case changes both alike.
        Assert.Equal(At(0, 0), At(30, 0));

        // The subject may take a frame to look right, so it is drawn again in the next one, but not after that.
        subject.Color = new Color(0, 1, 0);
        NextFrame();
        Assert.Equal(At(0, 0), At(30, 0));
        subject.Color = Color.White;
        NextFrame();
        // The portrait still shows the green of the frame before, while the subject is already
        // white.
        Assert.NotEqual(At(0, 0), At(30, 0));

        // After the computer has slept, the driver may have lost the picture.
        host.Painter.Redraw();
        NextFrame();
        Assert.Equal(At(0, 0), At(30, 0));
        portrait.Target.Dispose();

        void NextFrame()
        {
            // Runs a whole frame instead of calling the painter directly, so scene updates and
            // drawing happen in their usual order.
            FrameLoop.Run(1 / 60f);
            pixels = host.Painter.Device.ReadPixels(100, 100);
        }
    }

    [Fact]
    public void The_pixels_of_a_texture_can_be_read_back()
    {
        // Two different rows show that reading back keeps the row order as well as the channel
        // order.
        byte[] redAboveBlue = [255, 0, 0, 255, 0, 0, 255, 255];
        Assert.Equal(redAboveBlue, host.Painter.Device.ReadPixels(new Texture("flag", 1, 2, redAboveBlue)));
    }

    [Fact]
    public void A_missing_or_failing_sprite_is_logged_once_and_the_rest_is_drawn()
    {
        SpriteAtlas.Open();
        var lines = new List<string>();
        void Listen(LogLevel level, string message, EngineObject? context) => lines.Add(message);
        Log.Written += Listen;
        for (int i = 0; i < 3; i++)
        {
            // Loading a missing sprite returns a placeholder, not null, so it can be added and
            // drawn like any other.
            Add(Assets.Load<Sprite>("no/such")!, -30, 0);
            GameObject.Instantiate(Templates.LoadOrPlaceholder("no/template"));
        }
        new GameObject("Broken").AddComponent<FailingPicture>();
        Add(white, 30, 0);
        for (int i = 0; i < 3; i++)
            Draw();
        Log.Written -= Listen;

        // Three loads of each missing asset and three drawings of the broken object leave one line
        // for each fault, not nine.
        Assert.Equal(3, lines.Count);
        Assert.Contains(lines, l => l.Contains("no/such"));
        Assert.Contains(lines, l => l.Contains("no/template"));
        Assert.Contains(lines, l => l.Contains("Broken"));
        // The placeholder is visible, and the white sprite, added after the broken object, is
        // drawn as well.
        Assert.NotEqual(Color.Black, At(-30, 5));
        Assert.Equal(Color.White, At(35, 0));
    }

    [Fact]
    public void An_atlas_page_loads_when_it_is_drawn_shows_a_small_one_until_then_and_can_be_unloaded()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        PicturePack large = Pack("large", 2048, SKColors.Red), small = Pack("small", 8, SKColors.Blue);
        large.StandInWith(small);
        Add(large.Sprites["square"], 0, 0);
        // Drawing no longer waits for a page to load, so the small pack's blue has to show in
        // place of the large page.
        host.Painter.Device.WaitsForPages = false;
        Draw();
        Assert.Equal(new Color(0, 0, 1), At(0, 0));
        SpinWait.SpinUntil(() => large.IsReady);
        // The page has been read by now, but a limit of 1 is too small to bring all of it to the
        // device, so the small picture stays.
        host.Painter.Device.UploadPages(1);
        Draw();
        Assert.Equal(new Color(0, 0, 1), At(0, 0));
        // 1 << 24 is 16,777,216, which equals 2048 * 2048 * 4 and so is enough for the whole large
        // page.
        host.Painter.Device.UploadPages(1 << 24);
        Draw();
        Assert.Equal(new Color(1, 0, 0), At(0, 0));

        large.Unload();
        Assert.False(large.IsInMemory);
        // With waiting switched on, one Draw loads the unloaded page again and shows it at once,
        // without the small picture.
        host.Painter.Device.WaitsForPages = true;
        Draw();
        Assert.Equal(new Color(1, 0, 0), At(0, 0));

        // Fetch() skips an atlas page that is loaded on demand. PrepareScene() loads it before the scene is shown.
        PicturePack late = Pack("late", 16, SKColors.Lime, isEarly: 0);
        late.Fetch();
        Assert.True(late.IsReady);
        Assert.False(late.IsInMemory);
        // The sprite has to be in the scene, because PrepareScene looks for the pages that the
        // scene needs. Its first call returns false while the page is missing, and it returns true
        // once the page is uploaded.
        Add(late.Sprites["square"], 0, 0).SortingOrder = 1;
        Assert.False(host.Painter.PrepareScene());
        SpinWait.SpinUntil(() => late.IsInMemory);
        host.Painter.Device.UploadPages(1 << 24);
        Assert.True(host.Painter.PrepareScene());
        Directory.Delete(folder, recursive: true);

        // Writes a pack file and loads it: four bytes with the length of the index, the index as
        // text, then the picture as PNG. The picture is encoded first because the index states its
        // length. The length of the index is counted in bytes after encoding, not in characters.
        PicturePack Pack(string name, int size, SKColor color, int isEarly = 1)
        {
            using var bitmap = new SKBitmap(size, size);
            bitmap.Erase(color);
            byte[] page = bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
            byte[] index = Encoding.UTF8.GetBytes(
                $"{PicturePack.PageMark} page 10 10 {size} {size} 0 {page.Length} {isEarly}\nsquare 0 0 0 10 10 -5 -5 10 10 10 10 0.5 0.5 0 0 0 0\n");
            File.WriteAllBytes(Path.Combine(folder, name), [.. BitConverter.GetBytes(index.Length), .. index, .. page]);
            return PicturePack.LoadFromFile(Path.Combine(folder, name), name)!;
        }
    }

    private sealed class FailingPicture : WorldDrawable
    {
        /// <summary>
        /// Throws in every drawing, so the test can tell one logged line from one line a frame.
        /// </summary>
        public override void Draw(SpriteBatch batch, float alpha) => throw new InvalidOperationException("on purpose");
    }

    private static byte[] LeftRedRightBlue()
    {
        var bytes = new byte[20 * 20 * 4];
        // Pixel 5 is in column 5 and gets byte 0, red; pixel 15 is in column 15 and gets byte 2,
        // blue. Byte 3 makes both opaque.
        for (int i = 0; i < 400; i++)
            (bytes[i * 4 + (i % 20 < 10 ? 0 : 2)], bytes[i * 4 + 3]) = (255, 255);
        return bytes;
    }

    private static SpriteRenderer Add(Sprite sprite, float x, float y, Color? color = null, GameObject? parent = null)
    {
        SpriteRenderer renderer = Place(new GameObject(sprite.Name), x, y, parent).AddComponent<SpriteRenderer>();
        (renderer.Sprite, renderer.Color) = (sprite, color ?? Color.White);
        return renderer;
    }

    private static GameObject Place(GameObject target, float x, float y, GameObject? parent)
    {
        target.Transform.SetParent(parent?.Transform);
        // Set after the parent, so x and y count from the parent whatever SetParent does to the
        // position.
        target.Transform.LocalPosition = new Vector3(x, y, 0) / Sprite.UnitsPerWorld;
        return target;
    }

    /// <summary>
    /// Draws the unchanged scene often enough for the painter to put it into a cached layer, and
    /// checks that exactly one layer results. The loop skips the read-back, so the last Draw is
    /// needed to fill `pixels`.
    /// </summary>
    private void Rest()
    {
        for (int i = 0; i < 130; i++)
            host.Painter.Draw(new Vector2Int(100, 100));
        Draw();
        Assert.Equal(1, host.Painter.LayerCount);
    }

    private void Draw()
    {
        host.Painter.Draw(new Vector2Int(100, 100));
        pixels = host.Painter.Device.ReadPixels(100, 100);
    }

    /// <summary>The pixel at a position relative to the centre, y up. Each channel is rounded to tenths.</summary>
    private Color At(int x, int y, int size = 100)
    {
        // The size must be that of the picture in `pixels`. For size 100, At(0, 0) is row 50,
        // column 50, which starts at byte (50 * 100 + 50) * 4 = 20200. A larger y means a smaller
        // row, because rows count from the top.
        int at = ((size / 2 - y) * size + size / 2 + x) * 4;
        // A byte of 128 becomes 5 after the division and so 0.5, and 255 becomes exactly 1. Small
        // rounding differences of the device vanish, so colours can be compared for equality.
        float Channel(int i) => MathF.Round(pixels[at + i] / 25.5f) / 10;
        return new Color(Channel(0), Channel(1), Channel(2), Channel(3));
    }
}
