/*
 * Checks that SerializerUtil turns game state into JSON and back without loss. The nested classes
 * serve as stored types; the constructor registers their assembly before each test and Dispose
 * unloads it afterwards. Many tests pass a Garden or a JSON text through Serialize and Deserialize
 * and compare values, runtime types or the JSON of a second pass. Others use data that can't be
 * written or read: depending on where it stands, it is logged and replaced by null, kept as raw
 * JSON, or makes the call throw.
 */
using System.Numerics;
using System.Text.Json.Nodes;
using Tolvane;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Tests.Kernel;

public class SerializerTests : IDisposable
{
    // The classes below stand for those of a logic module.
    public SerializerTests() => LogicModule.Use(typeof(SerializerTests).Assembly);

    public void Dispose() => LogicModule.Unload();

    public enum Kind { None, Carrot, Pumpkin = 7 }

    public abstract class Animal
    {
        public string name = "";

        public virtual int age { get; set; }
    }

    public class Bear : Animal
    {
        public int honey;

        /// <summary>Overrides an auto-property. The serializer must call these accessors, not use the parent's backing field.</summary>
        public override int age { get => winters + 1; set => winters = value - 1; }

        /// <summary>
        /// Isn't in the JSON, so it is right after reading only if the setter of `age` ran: age 8
        /// gives winters 7.
        /// </summary>
        [NotStored] public int winters;
    }

    /// <summary>A class whose constructor takes a stored value.</summary>
    public class Hog(int spines) : Animal
    {
        public int spines = spines;
        /// <summary>
        /// Isn't stored either, yet a Hog that was read must have an empty list here and not null.
        /// </summary>
        [NotStored] public List<int> seen = [];
    }

    /// <summary>A class whose constructor needs an object that isn't stored.</summary>
    public class Guest : Animal
    {
        public int seat;

        /// <summary>
        /// Uses `host` at once, so a reader that called this constructor with null would fail. The
        /// JSON has no host to offer.
        /// </summary>
        public Guest(Bear host) => name = host.name + "'s guest";
    }

    /// <summary>
    /// Has the StoredType attribute, which the Animal classes lack, and may therefore stand in an
    /// object-typed entry such as those of `vars`. `inside` lets a test build an object that
    /// contains itself.
    /// </summary>
    [StoredType]
    public class Gift { public string what = ""; public object? inside; }

    public class Trap : Animal
    {
        /// <summary>
        /// The getter throws, so a Trap can be created but not serialized. The empty setter makes
        /// this a read-write property, which the serializer includes.
        /// </summary>
        public string bait { get => throw new KeyNotFoundException("no bait"); set { } }
    }

    public class PathRef(string path) { public string path = path; }

    public struct Place { public Vector2 at; public int floor { get; set; } }

    /// <summary>
    /// Has a member for each kind of value under test. Initial values such as `whole = 1` and
    /// `nothing = "something"` let a test tell a missing field, which keeps them, from one that was
    /// stored as zero or null.
    /// </summary>
    public class Garden
    {
        public static int everything = 5;
        public int whole = 1;
        public long big;
        public float part;
        public double fine;
        public bool isOn;
        public string? nothing = "something";
        public Kind kind;
        public Kind? maybe;
        public IdleNum gold;
        public TolNum rate;
        public DateTimeOffset since;
        public StringParamLoc title;
        public Place place;
        public Place? corner, nowhere;
        public Animal? owner;
        public Animal[] animals = [];
        public Dictionary<Kind, IdleNum> stock = [];
        public SortedDictionary<int, string> sorted = [];
        public HashSet<string> names = [];
        public Dictionary<string, object?> vars = [];
        public List<List<int>> nested = [];
        /// <summary>
        /// Set to 99 before writing; since it isn't stored, the Garden that is read must show the
        /// initial 3 again.
        /// </summary>
        [NotStored] public int cache = 3;
        public Action? whenDone = () => { };
        /// <summary>
        /// Private, but stored because of the attribute: Fill changes it from 4 to 44, and the test
        /// reads 44 back through `Secret`.
        /// </summary>
        [Stored] private int secret = 4;

        /// <summary>
        /// The private setter must not keep the reader from restoring the 12 that Fill sets.
        /// </summary>
        public int level { get; private set; }
        /// <summary>
        /// Has no setter, yet its items must come back too.
        /// </summary>
        public List<int> marks { get; } = [];
        /// <summary>
        /// Computed from `whole` and without a setter, so its name must not appear in the JSON.
        /// </summary>
        public int doubled => whole * 2;

        public int Secret => secret;

        public void Fill() => (secret, level) = (44, 12);
    }

    [Fact]
    public void A_document_with_every_kind_of_value_comes_back_the_same()
    {
        var garden = new Garden
        {
            whole = -7,
            big = long.MaxValue,
            part = 0.1f,
            fine = 1 / 3.0,
            isOn = true,
            nothing = null,
            kind = Kind.Pumpkin,
            maybe = Kind.Carrot,
            gold = new IdleNum(1.2345678901234567, 900),
            rate = new TolNum(0.25),
            since = new DateTimeOffset(2026, 1, 2, 9, 0, 0, 125, TimeSpan.FromHours(2)),
            title = new StringParamLoc("Garden/Title", 3, "Carrot", new StringParamLoc("Nested")),
            place = new Place { at = new Vector2(1.5f, -2), floor = 2 },
            corner = new Place { floor = 4 },
            owner = new Bear { name = "Maple \"M\" 🐻", honey = 3, age = 8 },
            animals = [new Hog(300) { name = "Pip" }, new Guest(new Bear()) { seat = 2 }],
            stock = { [Kind.Carrot] = new IdleNum(5), [Kind.Pumpkin] = new IdleNum(2, 3) },
            sorted = { [3] = "c", [1] = "a" },
            names = ["x", "y"],
            nested = [[1, 2], []],
            vars =
            {
                ["int"] = 5, ["long"] = 5L, ["double"] = 5.0, ["float"] = 0.5f, ["bool"] = true, ["text"] = "5", ["none"] = null,
                ["kind"] = Kind.Carrot,
                ["gift"] = new Gift { what = "hat" },
            },
            cache = 99,
        };
        garden.Fill();
        garden.marks.Add(8);

        string json = SerializerUtil.Serialize(garden);
        Garden back = SerializerUtil.Deserialize<Garden>(json)!;

        // Equal texts alone don't prove that nothing was lost: a member left out by both passes
        // would go unnoticed. That's why single values are compared below.
        Assert.Equal(json, SerializerUtil.Serialize(back));
        Assert.Equal((-7, long.MaxValue, 0.1f, 1 / 3.0, true, null), (back.whole, back.big, back.part, back.fine, back.isOn, back.nothing));
        Assert.Equal((1.2345678901234567, 900), (back.gold.coefficient, back.gold.magnitude));
        Assert.Equal(garden.since, back.since);
        Assert.Equal((44, 12, 3, 8), (back.Secret, back.level, back.cache, back.marks[0]));
        Assert.Equal((4, null), (back.corner?.floor, back.nowhere));
        Bear bear = Assert.IsType<Bear>(back.owner);
        Assert.Equal((3, 7), (bear.honey, bear.winters));
        Hog hog = Assert.IsType<Hog>(back.animals[0]);
        Assert.Equal(("Pip", 300, 0), (hog.name, hog.spines, hog.seen.Count));
        Assert.Equal((2, "'s guest"), (((Guest)back.animals[1]).seat, back.animals[1].name));
        // The order is that of the keys, 1 before 3, although 3 was added first.
        Assert.Equal(["a", "c"], back.sorted.Values);
        // The entries are declared as object, so their runtime types have to be stored with them:
        // 5 must return as int, 5L as long and 0.5f as float.
        Assert.Equal([.. garden.vars.Select(v => v.Value?.GetType())], back.vars.Select(v => v.Value?.GetType()));
        Assert.Equal("hat", ((Gift)back.vars["gift"]!).what);
        Assert.IsType<StringParamLoc>(back.title.parameters![2]);
        Assert.DoesNotContain("doubled", json);
        Assert.DoesNotContain("everything", json);
    }

    [Fact]
    public void Handwritten_JSON_is_accepted_and_missing_fields_keep_their_default_values()
    {
        // Each entry uses another liberty of the format: "1.5M" is coefficient 1.5 with magnitude
        // 2, the key "7" is Pumpkin by its number, "carrot" matches in lower case, "12" is a
        // number in quotes, and `$type` may come last in its object. Unknown names, comments and
        // trailing commas are skipped.
        Garden garden = SerializerUtil.Deserialize<Garden>("""
            { // a comment
              "unknown": {"deep": [1, 2]}, "gold": "1.5M", "rate": 2, "title": "Word/Ok", "kind": 7, "maybe": "carrot", "big": "12",
              "stock": {"Carrot": 12500, "7": {"magnitude": 2, "coefficient": 3, "other": 1}},
              "owner": {"honey": 4, "$type": "Merrowdale.Tests.Kernel.SerializerTests+Bear"},
            }
            """)!;

        Assert.Equal((1, 12L, Kind.Pumpkin, Kind.Carrot), (garden.whole, garden.big, garden.kind, garden.maybe));
        Assert.Equal((new IdleNum(1.5, 2), new TolNum(2), "Word/Ok"), (garden.gold, garden.rate, garden.title.term));
        Assert.Equal([new IdleNum(12500), new IdleNum(3, 2)], garden.stock.Values);
        Assert.Equal(4, ((Bear)garden.owner!).honey);
        Assert.Equal("something", garden.nothing);
    }

    /// <summary>
    /// The rows cover values of the wrong form, an unknown enum name, text that is cut off or
    /// empty, and `$type` names that don't fit the field. Gift is a stored type, but not an Animal,
    /// so it must be refused as an owner just like a system class.
    /// </summary>
    [Theory]
    [InlineData("""{"whole": "many"}""")]
    [InlineData("""{"kind": "Turnip"}""")]
    [InlineData("""{"gold": "lots"}""")]
    [InlineData("""{"since": "yesterday"}""")]
    [InlineData("""{"whole": 1""")]
    [InlineData("")]
    [InlineData("""{"owner": {"$type": "System.IO.FileInfo"}}""")]
    [InlineData("""{"owner": {"$type": "Merrowdale.Tests.Kernel.SerializerTests+Gift"}}""")]
    public void Invalid_JSON_throws_a_serializer_exception(string json) =>
        Assert.Throws<SerializerException>(() => SerializerUtil.Deserialize<Garden>(json));

    [Fact]
    public void Stored_values_are_read_back_as_the_type_that_the_rule_asks_for()
    {
        object[] simple =
        [
            5m, (ushort)5, (sbyte)5, 'x', Guid.NewGuid(), new DateTime(2026, 1, 2), new DateTimeOffset(2026, 1, 2, 3, 4, 5, default),
            TimeSpan.FromSeconds(1.5), Kind.Pumpkin
        ];
        var festival = new FestivalManager();
        for (int i = 0; i < simple.Length; i++)
            festival.SetDataStoreValue($"{i}", simple[i]);
        festival.SetDataStoreValue("bears", new List<Animal> { new Bear { honey = 3 } });
        festival.SetDataStoreValue("names", new HashSet<string> { "Maple" });
        festival.SetDataStoreValue("stock", new Dictionary<string, int> { ["hats"] = 2 });
        // Save and load twice without reading the values: they are only converted when read, and must survive until then.
        for (int i = 0; i < 2; i++)
            festival = SerializerUtil.Deserialize<FestivalManager>(SerializerUtil.Serialize(festival))!;

        // Read as plain object, each value must still have its own type, so the type has to
        // survive both saves: 5m returns as a decimal, not as an int.
        Assert.Equal(simple, Enumerable.Range(0, simple.Length).Select(i => festival.GetDataStoreValue<object?>($"{i}", null)));
        Assert.Equal(3, Assert.IsType<Bear>(festival.GetDataStoreValue<List<Animal>>("bears", [])[0]).honey);
        Assert.Equal(2, festival.GetDataStoreValue<Dictionary<string, int>>("stock", [])["hats"]);
        // A set of names can't be read as a list of int, so the given default is returned. This
        // failed read must not destroy the value, which is read as a set below.
        Assert.Null(festival.GetDataStoreValue<List<int>?>("names", null));
        // The returned set is the stored one: changes to it are kept.
        festival.GetDataStoreValue<HashSet<string>>("names", []).Add("Pip");
        Assert.Equal(["Maple", "Pip"], festival.GetDataStoreValue<HashSet<string>>("names", []));
    }

    [Fact]
    public void Stored_values_that_cannot_be_serialized_are_left_out_and_logged_once()
    {
        var ring = new Gift { what = "ring" };
        // A ring inside itself would make a writer that follows references run without end.
        ring.inside = ring;
        var told = new List<string>();
        Lantern.Log.Written += Listen;
        // Nested deeper than the backend can read.
        object nest = "egg";
        for (int i = 0; i < 60; i++)
            nest = new[] { nest };
        var garden = new Garden
        {
            vars = { ["bear"] = new Bear(), ["trap"] = new List<Animal> { new Trap() }, ["ring"] = ring, ["nest"] = nest, ["int"] = 5 }
        };
        string json = SerializerUtil.Serialize(garden);
        // The second pass must give the same text and log nothing new: four bad entries lead to
        // four messages in total, not eight.
        Assert.Equal(json, SerializerUtil.Serialize(garden));
        Lantern.Log.Written -= Listen;
        // The bad entries keep their keys with null as the value, and the good one is untouched.
        // The Bear is refused here because of the object-typed entry; as an `owner` it can be
        // stored.
        Assert.Equal([("bear", null), ("trap", null), ("ring", null), ("nest", null), ("int", 5)],
            SerializerUtil.Deserialize<Garden>(json)!.vars.Select(static v => (v.Key, v.Value)));
        Assert.Equal(4, told.Count);
        Assert.Contains(told, static t => t.Contains("Trap.bait: no bait", StringComparison.Ordinal));
        // Older versions wrote values nested this deeply, and their saves still open.
        string deep = new string('[', 100) + new string(']', 100);
        // Reading is more lenient than writing: 100 levels are accepted here, while the 60 levels
        // above were refused.
        Assert.NotNull(SerializerUtil.Deserialize<Garden>("{\"vars\":{\"nest\":" + deep + "}}")!.vars["nest"]);
        // If a field that the game itself needs has a value that can't be serialized, the whole save fails.
        Assert.Throws<SerializerException>(static () => SerializerUtil.Serialize(new Garden { owner = new Trap() }));

        void Listen(Lantern.LogLevel level, string message, Lantern.EngineObject? about) => told.Add(message);
    }

    /// <summary>
    /// `notes` makes reading this quest fail, and `verse` shows whether its data was kept all the
    /// same.
    /// </summary>
    public class QuestSong : Quest
    {
        public int verse;

        /// <summary>The type of this member can be written, but not read back.</summary>
        public System.Collections.ObjectModel.ReadOnlyCollection<int> notes = new([1, 2]);
    }

    [Fact]
    public void A_save_opens_even_if_the_module_cannot_read_its_own_data_in_it()
    {
        var garden = new dbPlayer { pid = "bear" };
        garden.playerData.gardenSave = new GardenSaveGame { gardenLvl = 3 };
        garden.playerData.gardenSave.questManager.quest = new QuestSong { verse = 4 };
        // The first round turns the quest into an unknown one; the second checks that an unknown
        // quest also survives being saved.
        for (int i = 0; i < 2; i++)
            garden = Reopen(SerializerUtil.Serialize(garden));
        Assert.Equal((3, false), (garden.playerData.gardenSave!.gardenLvl, garden.playerData.gardenSave.questManager.quest!.IsKnown));
        string json = SerializerUtil.Serialize(garden);
        // The quest was never read as a QuestSong, so this value can only come from JSON that was
        // kept as it was.
        Assert.Contains("\"verse\":4", json);
        // Older versions wrote values nested this deeply, and their saves still open.
        string deep = new string('[', 100) + new string(']', 100);
        // Replace needs the exact text that the serializer writes for an empty `dataStore`; a
        // change of that format has to be repeated here.
        Assert.Equal("bear", Reopen(json.Replace("\"dataStore\":{}", "\"dataStore\":{\"nest\":" + deep + "}")).pid);

        // Reflection is needed because DeserializeGarden isn't public. Invoke wraps exceptions in
        // a TargetInvocationException, so look at the inner one if a test fails here.
        static dbPlayer Reopen(string garden) => (dbPlayer)typeof(SerializerUtil).GetMethod(
            "DeserializeGarden", System.Reflection.BindingFlags.NonPublic | System.Reflection.BindingFlags.Static, [typeof(string)])!
            .Invoke(null, [garden])!;
    }

    [Fact]
    public void Null_entries_are_removed_from_lists_and_maps_that_do_not_allow_them()
    {
        // In a map, a null value removes its whole entry, so WallItem disappears. FloorItem stays
        // and loses just its null item, which leaves one entry with one item.
        House house = SerializerUtil.Deserialize<House>(
            """{"houseUnits": [null, {}], "decorsInUse": {"WallItem": null, "FloorItem": [{}, null]}}""")!;
        Assert.Single(house.houseUnits);
        Assert.Single(Assert.Single(house.decorsInUse).Value);
        // A list that allows null keeps its null items.
        Assert.Equal(2, SerializerUtil.Deserialize<HouseManager>("""{"houseV2": {"Ours": [null, {}]}}""")!.houseV2![HouseCategory.Ours].Count);
    }

    /// <summary>
    /// The values are written without spaces because they must reappear character for character,
    /// down to the trailing zero of 2.50. The third row names a known type with a value that
    /// doesn't fit it, and is kept in the same way.
    /// </summary>
    [Theory]
    [InlineData("""{"$type":"Merrowdale.Tests.Kernel.SerializerTests+Bear","honey":1}""")]
    [InlineData("""{"$type":"System.IO.FileInfo","$value":{}}""")]
    [InlineData("""{"$type":"int","$value":"many"}""")]
    [InlineData("""[{"$type":"System.IO.FileInfo","$value":{}},[1,2.50]]""")]
    public void Stored_values_of_unknown_classes_are_written_back_unchanged(string value)
    {
        string json = SerializerUtil.Serialize(SerializerUtil.Deserialize<Garden>("{\"vars\": {\"x\": " + value + "}}"));
        Assert.Contains("{\"x\":" + value + "}", json);
    }

    [Fact]
    public void Serializer_options_of_callers_also_get_the_games_converters()
    {
        var own = new System.Text.Json.JsonSerializerOptions();
        string json = SerializerUtil.Serialize(new StringParamLoc("Word/Ok"), own);
        Assert.Equal("Word/Ok", SerializerUtil.Deserialize<StringParamLoc>(json, own).term);
        Assert.Equal("""{"doubleValue":1.5}""", SerializerUtil.Serialize(new TolNum(1.5), own));
        Assert.Equal("hat", SerializerUtil.Deserialize<Gift>(SerializerUtil.Serialize(new Gift { what = "hat" }, own), own)!.what);
        // The game's converters took effect in the calls above, but must not be added to the
        // caller's own object.
        Assert.Empty(own.Converters);
    }

    [Fact]
    public void An_invalid_number_does_not_prevent_the_rest_of_the_save_from_being_written()
    {
        var broken = new IdleNum { coefficient = double.NaN };
        string json = SerializerUtil.Serialize(new Garden { fine = double.PositiveInfinity, rate = new TolNum(double.NaN), gold = broken });
        Garden back = SerializerUtil.Deserialize<Garden>(json)!;
        // Infinity is kept, while a coefficient that is NaN returns as 0. For `rate` it is enough
        // that writing and reading don't throw.
        Assert.Equal((double.PositiveInfinity, 0), (back.fine, back.gold.coefficient));
    }

    [Fact]
    public void A_reward_that_was_converted_is_stored_like_any_other()
    {
        LootChest gems = LootChest.ChestGems(5);
        List<LootChest> plain = [gems], converted = [new LootChestConverted(gems, LootChest.ChestGold(7))];
        // The converted chest must be written exactly like the gems chest it was made from, so
        // neither its own class nor the gold appears in the save.
        Assert.Equal(SerializerUtil.Serialize(plain), SerializerUtil.Serialize(converted));
    }
}
