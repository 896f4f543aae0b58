/*
 * Checks how equipment is created, numbered, saved and marked as new, how a changed face gets into
 * the save, and how long offered neighbours stay valid. The tests for gear share a GearManager
 * that starts empty for each test, and the constructor defines two kinds of headgear and a cart.
 * The last two tests build their own objects and don't use it.
 */
using Tolvane;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Model;

public class EquipmentTests : GameFixture
{
    private readonly GearManager gear = new();

    public EquipmentTests() =>
        Define<GearTemplateModel>(
            """[{"templateId":"Cap","slot":"Head"},{"templateId":"Crown","slot":"Head"},{"templateId":"Cart","slot":"Transport"}]""");

    [Fact]
    public void Gear_and_blueprints_share_their_ids_and_stay_in_order_over_a_reload()
    {
        long crown = gear.CreateAndAddNewGear("Crown").gid, plan = gear.CreateAndAddNewBlueprint("Cap").gid,
            cap = gear.CreateAndAddNewGear("Cap").gid;
        Assert.Equal((1, 2, 3), (crown, plan, cap));
        Assert.Throws<ArgumentException>(() => gear.CreateAndAddNewGear("Nothing"));

        GearManager saved = Reload(gear);
        // The blueprint comes before the gear although its id is 2. Within the gear, the order of
        // creation is kept.
        Assert.Equal([plan, crown, cap], saved.GetGidsBySlot(GearSlot.Head));
        Assert.IsType<Blueprint>(saved.GetEquipment(plan));
        Assert.Null(saved.GetGear(plan));
        saved.RemoveEquipmentByIds([crown, plan]);
        Assert.Equal(1, saved.CountEquipment());
        // The ids go on after 3 even though 1 and 2 were removed, so an id is not given out twice.
        // The failed attempt with "Nothing" used up none.
        Assert.Equal(4, saved.CreateAndAddNewGear("Cart").gid);
    }

    [Fact]
    public void The_first_gear_of_its_kind_is_marked_as_new_until_it_is_seen()
    {
        Assert.True(gear.OnAddNewEquipment("Cap"));
        Assert.False(gear.OnAddNewEquipment("Cap"));
        gear.OnSeenEquipment("Cap");
        gear.CreateAndAddNewGear("Cap");
        Assert.False(gear.OnAddNewEquipment("Cap"));
        // An unknown template gives false here, while creating gear from one throws.
        Assert.False(gear.OnAddNewEquipment("Nothing"));
    }

    [Fact]
    public void Changing_a_bears_face_keeps_its_clothes_and_pet()
    {
        var save = new MetaSaveGame();
        save.avatarManager.you = new Avatar { templateId = "Bear", faceDefId = "old", gHeadId = 7, oBodyId = "Dress", petId = "Cat" };
        var mirror = new AvatarGame();
        mirror.Initialize(save);
        // These avatars have no clothes or pet, so copying them whole would wipe out what the save
        // holds.
        mirror.avatarManager_.you = new Avatar { templateId = "Bear" };
        mirror.avatarManager_.partner = new Avatar { templateId = "Bear" };
        int faces = 0;
        mirror.ModelEventAvatarFaceChanged.Subscribe(_ => faces++);
        mirror.UpdateAvatarFace(0, "new");
        // The same face again changes nothing and must not raise a second event.
        mirror.UpdateAvatarFace(0, "new");
        mirror.CopyAvatarsToMetaSaveGame();

        Avatar you = save.avatarManager.you;
        Assert.Equal(("new", 7, "Dress", "Cat", 1), (you.faceDefId, you.gHeadId, you.oBodyId, you.petId, faces));
        // The test gave the save no partner, so there was no gear or pet to keep.
        Assert.Equal((0, null), (save.avatarManager.partner!.gHeadId, save.avatarManager.partner.petId));
    }

    /// <summary>
    /// Half a day is 43200 seconds, and the offer ends exactly then. With a profit of 10 at the
    /// start, 12 is still accepted and 12.1 is not, even at age 0.
    /// </summary>
    [Theory]
    [InlineData(12, 43199, true)]
    [InlineData(12, 43200, false)]
    [InlineData(12.1, 0, false)]
    public void Offered_neighbours_expire_after_half_a_day_or_when_the_players_profit_has_grown(double profitMul, int age, bool isValid)
    {
        var choices = new NeighborChoices { generatedAt = Start, profitMulAtGen = new IdleNum(10) };
        SetTime(Start + age);
        Assert.Equal(isValid, choices.IsValid(new IdleNum(profitMul)));
    }
}
