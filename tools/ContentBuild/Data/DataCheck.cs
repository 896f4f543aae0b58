using System.Text.Json;
using System.Text.RegularExpressions;
using Tolvane;

namespace Merrowdale.ContentBuild.Data;

/// <summary>Reads the generated data as the game does, but more strictly, and runs each catalogue's own checks.</summary>
internal sealed partial class DataCheck(string source)
{
    private readonly Sources sources = new(source);

    /// <summary>
    /// Checks a data file against its model. If the file has an unknown member, enum value or class, the error names the line.
    /// </summary>
    internal static void Written(Type model, string place, byte[] json)
    {
        try
        {
            SerializerUtil.DeserializeStrictly(ContentOf(model), json);
        }
        catch (SerializerException e)
        {
            string line = e.InnerException is JsonException { LineNumber: { } number } ? $":{number + 1}" : "";
            throw new ContentException($"{place}{line}: {e.Message}");
        }
    }

    internal void All(string folder)
    {
        LoadedData.Clear();
        foreach (Type type in LoadedData.ModelTypes)
        {
            string file = Path.Combine(folder, type.Name + ".json");
            byte[] bytes = File.ReadAllBytes(file);
            if (type != typeof(LocalizationDataModel))
                Made(type, bytes);
            var model = (IStaticDataModel)Activator.CreateInstance(type)!;
            model.Load_Deserialize(bytes);
            model.Load_Setup();
            LoadedData.Register(model);
        }
        foreach (IStaticDataModel model in LoadedData.All)
        {
            try
            {
                model.ExporterVerify();
            }
            catch (StaticDataFault e)
            {
                throw sources.Fault(e.Culprit, e.Message);
            }
            catch (InvalidDataException e)
            {
                // This error has no id by which the source line could be found, so name the model's file in content/gamedata. Models
                // without a file there are made from tables.
                string written = $"gamedata/{model.GetType().Name}.json";
                bool isWritten = File.Exists(Path.Combine(source, written));
                throw new ContentException($"{(isWritten ? "content/" + written : "made from content/balance: " + model.GetType().Name)}: {e.Message}");
            }
        }
        new References(sources).Check();
    }

    /// <summary>Checks data made from tables. The error names the line with the word that the model doesn't know.</summary>
    private void Made(Type model, byte[] json)
    {
        try
        {
            Written(model, $"made from content: {model.Name}.json", json);
        }
        catch (ContentException e) when (UnknownWord().Match(e.Message) is { Success: true } word)
        {
            throw sources.Fault(word.Groups[1].Value, e.Message);
        }
    }

    /// <summary>Matches the quoted word in an error, without a namespace and without the words before it in a list.</summary>
    [GeneratedRegex("""["'](?:[^"']*[.,])?([^"'.,]+)["']""")]
    private static partial Regex UnknownWord();

    private static Type ContentOf(Type model)
    {
        while (!model.IsGenericType || model.GetGenericTypeDefinition() != typeof(StaticDataModel<>))
            model = model.BaseType!;
        return model.GetGenericArguments()[0];
    }
}
