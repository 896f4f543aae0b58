/*
 * Renders three PNG contact sheets into one folder. Sprites are cut straight out of their texture
 * pages, while figures and templates are staged as game objects in a hidden window, run for a
 * moment and photographed. Both ways hand their pictures to a Sheet, which fills its cells in the
 * order of the calls and is sized from the number of entries given at the start. The game's rules
 * are opened first, and one window serves both staged sheets.
 */
using System.Numerics;
using Lantern;
using SkiaSharp;
using Tolvane;

namespace Merrowdale.Modes;

/// <summary>Creates contact sheets: one of all sprites, one of all figures (bears and pets), one of all templates.</summary>
internal static class SheetMode
{
    internal static int Run(string folder)
    {
        Directory.CreateDirectory(folder);
        GameContent.OpenRules(Assets.Folder);
        DrawArt(Path.Combine(folder, "art.png"));
        using var host = new GameHost("Merrowdale", 540, 960, isHidden: true);
        // Takes the second path segment of each figure's sprite, so "bear/a/b" and "pet/a/c" both
        // give "a", which is listed once. Names without a RigLook asset are dropped, because
        // ShowLook loads one for each name.
        string[] looks = [.. SpriteAtlas.Names.Where(IsPartOfFigure).Select(static n => n.Split('/')[1]).Distinct()
            .Where(static n => Assets.Exists(typeof(RigLook), n))];
        Draw(host, Path.Combine(folder, "looks.png"), looks, 12, 150, ShowLook);
        // Turns a path such as "x\y.tpl" into the template name "x/y". The slashes are replaced
        // before the filter, which would otherwise miss the "scenes/" folder on Windows. Sorting
        // makes the sheet independent of the order in which the file system lists the files.
        string[] templates = [.. Directory.EnumerateFiles(Templates.Folder, "*.tpl", SearchOption.AllDirectories)
            .Select(f => Path.ChangeExtension(Path.GetRelativePath(Templates.Folder, f), null).Replace('\\', '/'))
            .Where(static n => !n.StartsWith("scenes/", StringComparison.Ordinal)).Order(StringComparer.Ordinal)];
        Draw(host, Path.Combine(folder, "templates.png"), templates, 12, 270, static name => TemplateStage.Show(name));
        return 0;
    }

    /// <summary>Whether a sprite is a body part of a bear or pet. These are shown assembled, on the sheet of figures.</summary>
    private static bool IsPartOfFigure(string name) =>
        name.StartsWith("bear/", StringComparison.Ordinal) || name.StartsWith("pet/", StringComparison.Ordinal);

    private static void DrawArt(string file)
    {
        // Sprites can share a texture, so each page is decoded once and kept until the sheet is
        // saved.
        var pages = new Dictionary<Texture, SKImage>();
        // One colour variant per sprite is enough.
        string[] names = [.. SpriteAtlas.Names.Where(static n => !IsPartOfFigure(n)).GroupBy(static n => n.Split('@')[0])
            .Select(static g => g.Order(StringComparer.Ordinal).First()).Order(StringComparer.Ordinal)];
        using var sheet = new Sheet(names.Length, columns: 14, width: 140, height: 130);
        foreach (string name in names)
        {
            Sprite sprite = Assets.Load<Sprite>(name)!;
            if (!pages.TryGetValue(sprite.Texture, out SKImage? page))
                pages[sprite.Texture] = page = SKImage.FromEncodedData(PicturePack.ReadPage(sprite.Texture));
            // The UV corners are fractions of the page, while Skia wants pixels: 0.25 on a page
            // 2048 wide is pixel 512.
            var part = new SKRect(sprite.UvMin.X * page.Width, sprite.UvMin.Y * page.Height, sprite.UvMax.X * page.Width,
                sprite.UvMax.Y * page.Height);
            sheet.Add(name, page, part);
        }
        sheet.Save(file);
        foreach (SKImage page in pages.Values)
            page.Dispose();
    }

    private static void ShowLook(string name)
    {
        Camera camera = new GameObject("Camera").AddComponent<Camera>();
        (camera.Size, camera.Clears, camera.ClearColor) = (1.7f, true, new Color(0.96f, 0.9f, 0.8f));
        camera.Transform.LocalPosition = new Vector3(0, 0.75f, 0);
        new GameObject(name).AddComponent<RigRenderer>().Look = Assets.Load<RigLook>(name);
    }

    private static void Draw(GameHost host, string file, string[] names, int columns, int width, Action<string> show)
    {
        // Cells have the 9:16 shape of the 540x960 window: a width of 150 gives a height of 266,
        // and 270 gives 480.
        using var sheet = new Sheet(names.Length, columns, width, width * 16 / 9);
        // One temporary file is overwritten for each entry. The process ID keeps two simultaneous
        // runs apart.
        string part = Path.Combine(Path.GetTempPath(), $"merrowdale-{Environment.ProcessId}.png");
        foreach (string name in names)
        {
            show(name);
            host.RunFor(0.6f, step: 1 / 15f);
            host.SavePicture(part);
            // Without this, the camera and objects of this entry would still be there in the next
            // picture.
            Scenes.Clear();
            using SKImage image = SKImage.FromEncodedData(part);
            sheet.Add(name, image, SKRect.Create(image.Width, image.Height));
        }
        File.Delete(part);
        sheet.Save(file);
    }

    /// <summary>A grid of pictures with captions.</summary>
    private sealed class Sheet : IDisposable
    {
        private const int Caption = 22;

        private readonly SKSurface surface;
        private readonly SKFont font = new(SKTypeface.FromFile(Path.Combine(Assets.Folder, "fonts", "Fredoka-Medium.ttf")), 13);
        private readonly SKPaint ink = new() { Color = new SKColor(0x5A, 0x2F, 0x45), IsAntialias = true };
        private readonly int columns, width, height;
        private int count;

        internal Sheet(int entries, int columns, int width, int height)
        {
            (this.columns, this.width, this.height) = (columns, width, height);
            // Rounds the number of rows up: 30 entries in 14 columns need (30 + 13) / 14 = 3 rows.
            surface = SKSurface.Create(new SKImageInfo(columns * width, (entries + columns - 1) / columns * (height + Caption)));
            surface.Canvas.Clear(new SKColor(0xF5, 0xE6, 0xCB));
        }

        /// <summary>
        /// Fills the grid row by row. The column is computed before count goes up, so with 14
        /// columns the 16th entry (count 15) lands in column 1 of row 1, both counted from 0.
        /// </summary>
        internal void Add(string name, SKImage image, SKRect part)
        {
            (int x, int y) = (count % columns * width, count++ / columns * (height + Caption));
            SKRect room = SKRect.Create(x + 3, y + 3, width - 6, height - 6);
            // Shrinks to fit but never enlarges: in a 140x130 cell, a 280x100 sprite gets min(134
            // / 280, 124 / 100), about 0.48.
            float scale = Math.Min(1, Math.Min(room.Width / part.Width, room.Height / part.Height));
            SKRect place = SKRect.Create(room.MidX - part.Width * scale / 2, room.MidY - part.Height * scale / 2, part.Width * scale,
                part.Height * scale);
            surface.Canvas.DrawImage(image, part, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), null);
            // The previous caption may have shrunk the font, and the next line measures at size
            // 13.
            font.Size = 13;
            // A name 268 wide in a cell of 140 gets size 13 * 134 / 268 = 6.5. The lower limit of
            // 1 avoids dividing by zero for an empty name.
            font.Size = Math.Min(13, 13 * (width - 6) / Math.Max(1, font.MeasureText(name)));
            surface.Canvas.DrawText(name, x + width / 2f, y + height + 14, SKTextAlign.Center, font, ink);
        }

        internal void Save(string file)
        {
            using SKImage all = surface.Snapshot();
            using SKData data = all.Encode(SKEncodedImageFormat.Png, 90);
            File.WriteAllBytes(file, data.ToArray());
        }

        public void Dispose()
        {
            surface.Dispose();
            font.Dispose();
            ink.Dispose();
        }
    }
}
