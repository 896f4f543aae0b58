using System.Collections;
using System.Reflection;
using Lantern;
using Tolvane;

namespace Merrowdale.Checks;

/// <summary>
/// Finds missing assets that a record of the game data refers to. Some of their names are in no table, because the content build derives
/// them. For example, a crop's sprites are named after the crop.
/// </summary>
internal static class DerivedAssetCheck
{
    internal static IEnumerable<string> Missing(object? value) => value switch
    {
        TolAssetSprite sprite => Unless(Assets.Exists(typeof(Sprite), sprite.path), sprite.path),
        TolAssetPrefab prefab => Unless(Templates.Exists(prefab.path), prefab.path),
        string or null => [],
        IEnumerable list => list.Cast<object?>().SelectMany(Missing),
        _ when value.GetType() is { IsPrimitive: false, IsEnum: false } type && type.Assembly == typeof(LoadedData).Assembly =>
            type.GetFields(BindingFlags.Public | BindingFlags.Instance).SelectMany(field => field.Name == "look"
                ? Unless(Assets.Exists(typeof(RigLook), (string)field.GetValue(value)!), $"look \"{field.GetValue(value)}\"")
                : Missing(field.GetValue(value))),
        _ => [],
    };

    private static string[] Unless(bool isThere, string name) => isThere || name == "" ? [] : [name];
}
