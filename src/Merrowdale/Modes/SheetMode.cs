using Lantern;
using Tolvane;
using SkiaSharp;

namespace Merrowdale.Modes;

/// <summary>One picture of all templates, each drawn by itself.</summary>
internal static class SheetMode
{
    private const int Width = 270, Height = 480, Columns = 8;

    internal static int Run(string file)
    {
        GameContent.OpenRules(Assets.Folder);
        string[] names = [.. Directory.EnumerateFiles(Templates.Folder, "*.tpl", SearchOption.AllDirectories)
            .Select(f => Path.ChangeExtension(Path.GetRelativePath(Templates.Folder, f), null).Replace('\\', '/'))
            .Where(n => !n.StartsWith("scenes/", StringComparison.Ordinal)).Order(StringComparer.Ordinal)];
        using var host = new GameHost("Merrowdale", Width * 2, Height * 2, isHidden: true);
        using SKSurface sheet = SKSurface.Create(new SKImageInfo(Columns * Width, (names.Length + Columns - 1) / Columns * (Height + 24)));
        sheet.Canvas.Clear(SKColors.White);
        using SKTypeface face = SKTypeface.FromFile(Path.Combine(Assets.Folder, "fonts", "Fredoka-Medium.ttf"));
        using var font = new SKFont(face, 15);
        using var ink = new SKPaint { Color = SKColors.Black, IsAntialias = true };
        string part = Path.Combine(Path.GetTempPath(), $"merrowdale-{Environment.ProcessId}.png");
        for (int i = 0; i < names.Length; i++)
        {
            TemplateStage.Show(names[i]);
            host.RunFor(0.6f);
            host.SavePicture(part);
            Scenes.Clear();
            (int x, int y) = (i % Columns * Width, i / Columns * (Height + 24));
            using SKImage image = SKImage.FromEncodedData(part);
            sheet.Canvas.DrawImage(image, SKRect.Create(x + 2, y + 2, Width - 4, Height - 4), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            sheet.Canvas.DrawText(names[i], x + Width / 2f, y + Height + 16, SKTextAlign.Center, font, ink);
        }
        File.Delete(part);
        using SKImage all = sheet.Snapshot();
        using SKData data = all.Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(file, data.ToArray());
        return 0;
    }
}
