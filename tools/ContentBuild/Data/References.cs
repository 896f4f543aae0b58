/*
 * Walks through all loaded data by reflection and stops at the first id or text term that doesn't
 * exist. Check starts Follow on the data of each model, and Follow calls itself for lists and,
 * through FollowMember, for the members of records. References are found in three ways: text
 * objects, loot whose kind is in the table below, and members marked with RefersAttribute. They
 * end in FollowId or FollowTerm, where Sources finds the line to blame. LoadedData must be filled
 * before Check runs.
 */
using System.Collections;
using System.Reflection;
using Tolvane;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.ContentBuild.Data;

/// <summary>Checks that every id and every text term (key) in the data exists.</summary>
internal sealed class References(Sources sources)
{
    /// <summary>Kinds of loot whose dropType is the id of a record.</summary>
    private static readonly Dictionary<SpecType, Type> named = new()
    {
        [SpecType.PlantProfitMul] = typeof(CropTemplateModel),
        [SpecType.Unlock_Decor] = typeof(DecorTemplateModel),
        [SpecType.HouseDecor] = typeof(HouseDecorTemplateModel),
        [SpecType.Lootbox] = typeof(LootboxTemplateModel),
        [SpecType.OutfitShard] = typeof(OutfitTemplateModel),
        [SpecType.GearInstance] = typeof(GearTemplateModel),
        [SpecType.GearBlueprintInstance] = typeof(GearTemplateModel),
        [SpecType.BattlePassStaff] = typeof(UnitTemplateModel),
        [SpecType.Skin] = typeof(SkinTemplateModel),
        [SpecType.MergeBoardItem] = typeof(MBItemTemplateModel),
    };

    /// <summary>
    /// Both caches are filled on first use and never cleared, so data loaded later needs a new
    /// instance.
    /// </summary>
    private readonly Dictionary<Type, MemberInfo[]> members = [];
    private readonly Dictionary<Type, HashSet<string>> ids = [];

    internal void Check()
    {
        foreach (IStaticDataModel model in LoadedData.All)
            if (model is not LocalizationDataModel)
                Follow(model.GetData());
    }

    private void Follow(object? value)
    {
        // The order of the cases matters. A string is also a list of characters, so it must come
        // before lists, and text and loot must come before the general case for records.
        switch (value)
        {
            case null or string or Type:
                break;
            case StringParamLoc text:
                FollowTerm(text.term);
                break;
            case IEnumerable list:
                foreach (object? item in list)
                    Follow(item);
                break;
            // Only loot with a dropType and a kind from the table ends here. Other loot goes on to
            // the next case, where its members are followed like those of a record.
            case LootChest { dropType: { } type } chest when named.TryGetValue(chest.specType, out Type? model):
                FollowId(model, type);
                break;
            // Only types from the game's own assembly are opened; numbers, enums and library types
            // end the walk. Visited records aren't remembered, so the data must not contain
            // cycles.
            case { } record when record.GetType().Assembly == typeof(LoadedData).Assembly && !record.GetType().IsEnum:
                foreach (MemberInfo member in MembersOf(record.GetType()))
                    FollowMember(member, member is FieldInfo field ? field.GetValue(record) : ((PropertyInfo)member).GetValue(record));
                break;
        }
    }

    private void FollowMember(MemberInfo member, object? value)
    {
        if (member.GetCustomAttribute<RefersAttribute>()?.Model is not { } model)
        {
            Follow(value);
            return;
        }
        // A marked member holds one id, a list of ids or pairs with the id as key. Values of other
        // types are not checked.
        IEnumerable<string?> named = value switch
        {
            string id => [id],
            IEnumerable<string> list => list,
            IEnumerable<StringIntPair> pairs => pairs.Select(static p => p.key),
            _ => [],
        };
        // Null and empty ids mean that nothing is referred to.
        foreach (string id in named.OfType<string>().Where(static id => id != ""))
            if (model == typeof(LocalizationDataModel))
                FollowTerm(id);
            else
                FollowId(model, id);
    }

    private void FollowId(Type model, string id)
    {
        if (!ids.TryGetValue(model, out HashSet<string>? known))
        {
            IEnumerable records = (IEnumerable)LoadedData.All.First(m => m.GetType() == model).GetData()!;
            // Reflection finds only a public field here, so each record of a model that is
            // referred to must have templateId as a field, not a property.
            ids[model] = known = [.. records.Cast<object>().Select(static r => (string)r.GetType().GetField("templateId")!.GetValue(r)!)];
        }
        if (!known.Contains(id))
            throw sources.Fault(id, $"there is no {id} in {model.Name}");
    }

    /// <summary>Checks that a text term (key) exists. A string without a slash, or with a space, is the text itself.</summary>
    private void FollowTerm(string? term)
    {
        if (term != null && term.Contains('/') && !term.Contains(' ') && TermTable.Find(term) == null)
            throw sources.Fault(term, $"there is no text for {term}");
    }

    private MemberInfo[] MembersOf(Type type)
    {
        // Properties without a setter are skipped, as are indexers, which can't be read without an
        // argument.
        if (!members.TryGetValue(type, out MemberInfo[]? found))
            members[type] = found =
            [
                .. type.GetFields(BindingFlags.Instance | BindingFlags.Public).Where(static f => !f.IsDefined(typeof(NotStoredAttribute))),
                .. type.GetProperties(BindingFlags.Instance | BindingFlags.Public)
                    .Where(static p => p.GetIndexParameters().Length == 0 && p.CanWrite && !p.IsDefined(typeof(NotStoredAttribute))),
            ];
        return found;
    }
}
