using Tolvane.CrossPromo;
using Tolvane.TolStore;

namespace Tolvane.StaticData;

/// <summary>
/// The loaded data models by type. StaticDataSubManager loads them at the start; tools and tests can load them from a folder.
/// </summary>
public static class LoadedData
{
    private static Dictionary<Type, IStaticDataModel> models = [];

    /// <summary>Limits loading to three files at a time: more threads wouldn't be faster, and would delay other work.</summary>
    private static readonly ParallelOptions few = new() { MaxDegreeOfParallelism = 3 };

    /// <summary>The folder that is being preloaded. The next <see cref="Read"/> takes the result if it asks for the same files.</summary>
    private static (string Folder, Task<IStaticDataModel[]> Reading)? ahead;

    /// <summary>The model class of each data file.</summary>
    public static readonly Type[] ModelTypes =
    [
        typeof(LocalizationDataModel), typeof(BattlePassDefModel), typeof(CropTemplateModel), typeof(ChapterTemplateModel),
        typeof(GardenTemplateModel),
        typeof(GearTemplateModel), typeof(OutfitTemplateModel), typeof(PetOutfitTemplateModel), typeof(HouseDecorTemplateModel),
        typeof(HouseTemplateModel),
        typeof(OurHouseDefModel), typeof(ItemTemplateModel), typeof(FestivalDefModel), typeof(HouseChallengeEventDefModel),
        typeof(LiveEventDefModel),
        typeof(MergeEventDefModel), typeof(PetEventDefModel), typeof(RaceRewardDefModel), typeof(LootboxTemplateModel),
        typeof(PerkTemplateModel),
        typeof(MBItemSeriesTemplateModel), typeof(MBItemTemplateModel), typeof(DecorTemplateModel), typeof(DecorSlotTemplateModel),
        typeof(HeartLvlTemplateModel),
        typeof(YardTemplateModel), typeof(PromoCodeDefModel), typeof(SkinTemplateModel), typeof(TableTemplateModel),
        typeof(AvatarSettingsTemplateModel),
        typeof(UnitTemplateModel), typeof(CrossPromoAppDefModel), typeof(TolStoreTemplateModel), typeof(MetaSettingsModel),
    ];

    public static IReadOnlyCollection<IStaticDataModel> All => models.Values;

    public static T Get<T>() where T : class, IStaticDataModel =>
        models.TryGetValue(typeof(T), out IStaticDataModel? model)
            ? (T)model
            : throw new InvalidOperationException($"{typeof(T).Name} is not loaded yet.");

    public static T? Find<T>() where T : class, IStaticDataModel => (T?)models.GetValueOrDefault(typeof(T));

    public static void Register(IStaticDataModel model) => models[model.GetType()] = model;

    public static void Clear() => models = [];

    /// <summary>Reads all files of a folder; throws for the first that can't be read.</summary>
    public static void LoadFolder(string folder)
    {
        IStaticDataModel[] read = Read(name => PathIn(folder, name));
        if (Array.Find(read, static m => m.GetLoadState() == StaticDataLoadState.Error) is { } damaged)
            throw new InvalidDataException($"{damaged.GetType().Name}.json can't be read: {damaged.LoadError}");
        Use(read);
    }

    /// <summary>Starts to load a folder in the background, while the game starts.</summary>
    public static void Preload(string folder) => ahead = (folder, Task.Run(() => ReadAll(name => PathIn(folder, name), null, null)));

    private static string PathIn(string folder, string model) => Path.Combine(folder, model + ".json");

    /// <summary>
    /// Loads all files in parallel. Safe while the game runs: nothing changes before <see cref="Use"/>. A file that can't be read is
    /// replaced by its spare copy. <paramref name="onRead"/> is called after each file.
    /// </summary>
    internal static IStaticDataModel[] Read(Func<string, string> pathOf, Func<string, string?>? spareOf = null, Action? onRead = null)
    {
        var begun = ahead;
        ahead = null;
        if (begun is var (folder, reading) && Array.TrueForAll(ModelTypes, t => pathOf(t.Name) == PathIn(folder, t.Name))
            && reading.GetAwaiter().GetResult() is var read
            && !Array.Exists(read, static m => m.GetLoadState() == StaticDataLoadState.Error))
            return read;
        return ReadAll(pathOf, spareOf, onRead);
    }

    private static IStaticDataModel[] ReadAll(Func<string, string> pathOf, Func<string, string?>? spareOf, Action? onRead)
    {
        var read = new IStaticDataModel[ModelTypes.Length];
        Parallel.For(0, ModelTypes.Length, few, i =>
        {
            read[i] = ReadModel(ModelTypes[i], pathOf(ModelTypes[i].Name));
            if (read[i].GetLoadState() == StaticDataLoadState.Error && spareOf?.Invoke(ModelTypes[i].Name) is { } spare)
                read[i] = ReadModel(ModelTypes[i], spare);
            onRead?.Invoke();
        });
        return read;
    }

    /// <summary>Replaces the current models by these. The model of a damaged file is empty; the others work.</summary>
    internal static void Use(IStaticDataModel[] read)
    {
        foreach (IStaticDataModel model in read)
        {
            model.Load_Setup();
            Register(model);
        }
    }

    private static IStaticDataModel ReadModel(Type type, string path)
    {
        var model = (IStaticDataModel)Activator.CreateInstance(type)!;
        model.Load_Deserialize(() => File.ReadAllBytes(path));
        return model;
    }
}
