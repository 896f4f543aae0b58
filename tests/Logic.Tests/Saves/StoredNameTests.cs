using System.IO.Compression;
using System.Reflection;
using System.Text.Json.Serialization.Metadata;
using Merrowdale.Checks;
using Tolvane;
using Tolvane.Merrowdale.Away;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Store;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Saves;

/// <summary>
/// Checks the names that are used in players' files. Renaming one in the code loses what all players have stored under it.
/// </summary>
public sealed class StoredNameTests
{
    /// <summary>
    /// The key of a stored value is searched for in this many IL instructions before the call that reads the value: one loads the key, and
    /// up to three load the default value.
    /// </summary>
    private const int KeyAndDefault = 4;

    /// <summary>Each new name needs a line in stored_names.txt. Existing lines must not be changed or removed.</summary>
    [Fact]
    public void Stored_names_stay_as_they_are()
    {
        PlayedGame.OpenRules();
        string[] known =
        [
            .. LoadedData.All.Select(static model => model.GetData()).OfType<IEnumerable<object>>().SelectMany(static records => records)
                .Select(static record => record.GetType().GetField("templateId")?.GetValue(record)).OfType<string>(),
            .. new[] { typeof(Perk).Assembly, typeof(GardenIncome).Assembly }.SelectMany(static assembly => assembly.GetTypes())
                .SelectMany(CodeReader.MethodsOf).SelectMany(KeysIn),
            .. new[] { typeof(dbPlayer), typeof(dbPlayerAux), typeof(TolAuthModel) }.SelectMany(static type => NamesIn(type, [])),
        ];
        using var file = new StreamReader(typeof(StoredNameTests).Assembly.GetManifestResourceStream("stored_names.txt")!);
        string[] stored = file.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
        string[] gone = [.. stored.Except(known)], added = [.. known.Except(stored)];
        Assert.True(gone.Length + added.Length == 0,
            $"Players have these stored, and no code reads them:\n{string.Join('\n', gone)}\nstored_names.txt lacks:\n{string.Join('\n', added)}");
    }

    [Fact]
    public void A_save_of_an_older_version_keeps_its_penny_jar_and_tea_pass_and_furniture()
    {
        PlayedGame.OpenRules();
        using var folder = new ZipArchive(typeof(StoredNameTests).Assembly.GetManifestResourceStream("played_folder.zip")!);
        using var save = new StreamReader(folder.Entries.Single(static file => file.FullName.StartsWith("saves/", StringComparison.Ordinal)
            && file.Name.EndsWith(".json", StringComparison.Ordinal)).Open());
        var modes = new GameModes();
        modes.Load(SerializerUtil.Deserialize<dbPlayer>(save.ReadToEnd())!.playerData);
        GardenGame game = modes.gardenGame;
        Assert.Equal((4.4m, 5, 8 * 3600), (game.storeManager.pennyJar.balance, TeaPass.MorningsLeft(game), TimeAway.Unpaid(game)));
        Assert.All(game.houseManager.houseDecorOwnedCount.Values.SelectMany(static owned => owned.Keys),
            static id => Assert.NotNull(HouseDecorTemplate.GetById(id)));
    }

    /// <summary>The names of members, enum values and JSON type discriminators in a type and in all types that it contains.</summary>
    private static IEnumerable<string> NamesIn(Type type, HashSet<Type> seen)
    {
        if (!seen.Add(type))
            return [];
        if ((Nullable.GetUnderlyingType(type) ?? type) is { IsEnum: true } values)
            return Enum.GetNames(values);
        JsonTypeInfo info = SerializerUtil.SerializerSimple.GetTypeInfo(type);
        JsonPropertyInfo[] members = [.. info.Properties.Where(static member => !member.IsExtensionData)];
        IList<JsonDerivedType> classes = info.PolymorphismOptions?.DerivedTypes ?? [];
        return
        [
            .. members.Select(static member => member.Name), .. classes.Select(static derived => (string)derived.TypeDiscriminator!),
            .. members.Select(static member => member.PropertyType).Concat(classes.Select(static derived => derived.DerivedType))
                .Append(info.KeyType).Append(info.ElementType).OfType<Type>().SelectMany(part => NamesIn(part, seen)),
        ];
    }

    private static IEnumerable<string> KeysIn(MethodBase method)
    {
        CodeStep[] steps = [.. CodeReader.StepsOf(method)];
        return steps.Index().Where(static step => step.Item.Named is MethodInfo
        {
            Name: nameof(Perk.GetVar) or nameof(PerksManager.GetPerk) or nameof(PerksManager.GetOrAddPerk)
                or nameof(IDataStore.GetDataStoreValue) or nameof(StoreManager.GetPurchaseCount)
        })
            .SelectMany(step => steps[Math.Max(0, step.Index - KeyAndDefault)..step.Index].Select(static before => before.Named switch
            {
                string { Length: > 0 } key => [key],
                // A key made of several parts is returned by a method: take the texts in that method.
                MethodInfo { ReturnType.Name: nameof(String) } key => TextsIn(key),
                _ => [],
            }).FirstOrDefault(static keys => keys.Length > 0) ?? []);
    }

    private static string[] TextsIn(MethodBase method) => [.. CodeReader.StepsOf(method).Select(static step => step.Named).OfType<string>()];
}
