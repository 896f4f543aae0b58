/*
 * Walks through the loaded static data by reflection and gathers the sprite and prefab paths that
 * have no asset, each with the place that names it. Look descends into lists and fields, and Note
 * checks and counts the paths it finds.
 */
using System.Collections;
using System.Reflection;
using Lantern;
using Tolvane;

namespace Merrowdale.Tests;

public class StaticDataAssetTests
{
    [Fact]
    public void Every_picture_and_template_named_in_the_static_data_is_there()
    {
        string folder = GameContent.FindFolder();
        GameContent.Open(folder);
        LoadedData.LoadFolder(Path.Combine(folder, "gamedata"));
        var missing = new SortedSet<string>();
        int seen = 0;
        foreach (IStaticDataModel model in LoadedData.All)
            Look(model.GetType().GetProperty("All")?.GetValue(model) ?? model, model.GetType().Name);
        Assert.Empty(missing);
        // A walk that finds no paths would also leave the set empty, so a minimum count is
        // required.
        Assert.InRange(seen, 300, int.MaxValue);

        // Strings are enumerable and must be left out. The namespace check keeps the walk out of
        // the fields of library types.
        void Look(object? value, string where)
        {
            if (value is TolAssetSprite sprite)
                Note(static path => Assets.Exists(typeof(Sprite), path), sprite.path, where);
            else if (value is TolAssetPrefab prefab)
                Note(Templates.Exists, prefab.path, where);
            else if (value is IEnumerable list and not string)
                foreach (object? item in list)
                    Look(item, where);
            else if (value?.GetType() is { IsPrimitive: false, IsEnum: false } type
                && type.Namespace?.StartsWith(nameof(Tolvane), StringComparison.Ordinal) == true)
                foreach (FieldInfo field in type.GetFields(BindingFlags.Public | BindingFlags.Instance))
                    Look(field.GetValue(value), $"{where}.{field.Name}");
        }

        void Note(Func<string, bool> isThere, string path, string where)
        {
            // An empty path names no asset, so it is neither checked nor counted.
            if (path == "")
                return;
            seen++;
            if (!isThere(path))
                missing.Add($"{where}: {path}");
        }
    }
}
