namespace Tolvane;

/// <summary>The loaded models by their exact type. The service fills it at start; tools and tests may fill it from a folder.</summary>
public static class StaticData
{
    private static Dictionary<Type, IStaticDataModel> models = [];

    /// <summary>The localisation table comes first: whatever goes wrong later can be said in words.</summary>
    public static readonly Type[] ModelTypes =
    [
        typeof(LocalizationDataModel),
        .. typeof(StaticData).Assembly.GetTypes()
            .Where(t => !t.IsAbstract && t.IsClass && typeof(IStaticDataModel).IsAssignableFrom(t) && t != typeof(LocalizationDataModel)).OrderBy(t => t.Name, StringComparer.Ordinal),
    ];

    public static int LoadedCount => models.Count;

    public static T Get<T>() where T : class, IStaticDataModel =>
        models.TryGetValue(typeof(T), out IStaticDataModel? model) ? (T)model : throw new InvalidOperationException($"{typeof(T).Name} is not loaded yet.");

    public static T? Find<T>() where T : class, IStaticDataModel => (T?)models.GetValueOrDefault(typeof(T));

    public static void Register(IStaticDataModel model) => models[model.GetType()] = model;

    public static void Clear() => models = [];

    /// <summary>Reads all files of a folder at once, side by side; throws for the first that can't be read.</summary>
    public static void LoadFolder(string folder)
    {
        var loaded = new IStaticDataModel[ModelTypes.Length];
        Parallel.For(0, ModelTypes.Length, i =>
        {
            loaded[i] = (IStaticDataModel)Activator.CreateInstance(ModelTypes[i])!;
            string file = Path.Combine(folder, ModelTypes[i].Name + ".json");
            loaded[i].Load_Deserialize(File.ReadAllBytes(file));
        });
        foreach (IStaticDataModel model in loaded)
        {
            model.Load_Setup();
            if (model.GetLoadState() == StaticDataLoadState.Error)
                throw new InvalidDataException($"{model.GetType().Name}.json can't be read; the log says why.");
            Register(model);
        }
    }
}
