/*
 * Builds humans and a monster through the character manager's queue, from small templates and
 * animation assets shipped under the paths the builders look up. The constructor ships one human
 * body, and tests add weapons, moves or a monster where they need them. Build enqueues a human and
 * lets frames pass until its entry is done. The tests then check reuse of bodies, held weapons,
 * chosen clips and face pictures, and most of them end by checking that nothing was logged.
 */
using System.Numerics;
using Yarv;
using Yarv.Network;
using Yarv.Tests;
using Yarv.WebAPI.Model;

/// <summary>Characters from content that has just what they need.</summary>
public sealed class CharacterBuildTests : PanelTest
{
    const int Body = 3;

    public CharacterBuildTests()
    {
        MasterDataManager.CreateObject();
        ParameterEffectManager.CreateObject();
        CharacterManager.CreateObject();

        // The template carries the components a human is built with, and two children whose names
        // mark where weapons are held; the guard's sword is later looked for under Weapon_R.
        var template = SceneObject.Template("human");
        var mesh = template.Add<SkinnedRenderer>().Mesh = Mesh.Quad("body", new Rect(-0.5f, 0, 1, 1));
        template.Add<Animator>();
        template.Add<Human>();
        _ = new SceneObject("Weapon_L", template.Transform);
        _ = new SceneObject("Weapon_R", template.Transform);
        ShippedBundles.Add(AssetPath.Character.Of(Body), template, mesh);
        ShippedBundles.Add(
            AssetPath.Equip.ClearRect.Of(Body, false),
            new EquipClearRect { Name = "regions" });
    }

    [Fact]
    public void Somebody_who_has_left_comes_back_in_the_same_body()
    {
        var first = Build();
        Assert.Equal((TeamID.NPC, true, true), (first.TeamId, first.Object.ActiveInTree, first.IsVisible));
        var second = Build();
        Assert.NotSame(first, second);

        // Hidden and marked as left before it goes, so that the second life has to undo both.
        first.SetVisible(false);
        first.IsLeft = true;
        CharacterManager.I.InvalidateCharacter(first);
        Frame();
        Assert.Equal([second], CharacterManager.I.GetAliveCharaList(TeamID.NPC));
        Assert.False(first.Object.ActiveInTree);

        // The same object comes back, not a copy: active, visible and no longer marked as left.
        Assert.Same(first, Build());
        Assert.Equal((true, true, false), (first.Object.ActiveInTree, first.IsVisible, first.IsLeft));
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_guard_has_the_sword_in_hand_or_the_phone()
    {
        // Two ids lead to the sword: the guard's DefaultWeaponId 8 finds this entry, and its
        // ModelId 9 finds the template shipped below.
        MasterDataManager.I.MasterDataEquipments.Set([new() { Id = 8, ModelId = 9, Type = ItemSubCategory.Sword, WeaponType = (int)WeaponType.Sword }]);
        AttachmentObjectManager.CreateObject();
        var sword = SceneObject.Template("sword");
        sword.Add<MeshRenderer>();
        ShippedBundles.Add(AssetPath.Equip.Weapon.TemplateOf(9), sword);

        var graph = new StateGraph("people");
        graph.State("Idle", "Idle");
        var table = new ClipTable(graph);
        // The guard's MotionType 1 gives both the file name and the folder 00000001, so these have
        // to change together.
        var file = HumanBase.GetCommonAnimeInfoFileName(1);
        ShippedBundles.Add(
            AssetPath.CommonAnimationInfo.Of("00000001", file, "_npc"),
            new HumanCommonAnimationInfo
            {
                Name = "moves",
                Controller = table,
                Pairs = [new() { ReplaceTargetClipName = "Idle", ClipName = "Stance" }],
            },
            graph, table);
        // The length of 3 is how the test recognises this clip in the animator's state later on.
        var clip = new Clip("guard", 3, loops: true);
        ShippedBundles.Add(
            new("animation/00000003/weapon/sword/personality/00000003@sword@wait@0000", "00000003@sword@wait@0000.asset"),
            new ClipWithHierarchyVisible { Name = "stance", Clip = clip }, clip);

        var guard = (Human)Build(new MasterBaseCharacter { TemplateId = Body, MotionType = 1, DefaultWeaponId = 8 });
        Frames(2);
        guard.LeaveCulling();
        Assert.Equal(WeaponType.Sword, guard.EquipController!.CurrentWeaponType);
        var held = guard.EquipController.CurrentWeapon!.AttachmentObject!;
        Assert.Equal(("Weapon_R", true), (held.Transform.Parent!.Name, held.Object.Active));
        Assert.Equal(3, guard.AnimationController.MyCharacterAnimator!.State.Length);

        // With the phone in use the sword is put away. Hiding and showing the guard turns things
        // off and on again, and must not bring the sword back with them.
        guard.AttachToolController.AttachTools(new SceneObject("phone"), AttachToolController.ToolType.Phone, held.Transform.Parent);
        guard.AttachToolController.Activate(AttachToolController.ToolType.Phone, guard);
        guard.SetVisible(false);
        guard.SetVisible(true);
        Assert.False(held.Object.Active);
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_monster_brings_its_moves()
    {
        // The ids form a chain: base character 20 leads to template 21 and motion 22, and the
        // assets below are shipped under the last two.
        MasterDataManager.I.MasterDataBaseCharas.Set([new() { Id = 20, TemplateId = 21, MotionType = 22, InitializeType = 1 }]);
        var template = SceneObject.Template("monster");
        template.Add<SkinnedRenderer>();
        template.Add<Animator>();
        template.Add<LandMonster>();
        ShippedBundles.Add(AssetPath.Character.Of(21), template);

        var graph = new StateGraph("monsters");
        graph.State("Idle", "Idle");
        var table = new ClipTable(graph);
        // Length 4 tells this clip from others when the state is checked at the end.
        var clip = new Clip("crouch", 4, loops: true);
        var stance = new ClipWithHierarchyVisible { Name = "stance", Clip = clip };
        ShippedBundles.Add(
            AssetPath.CommonAnimationInfo.Of("00000022", "cmnanm_mns_00000022"),
            new MonsterCommonAnimationInfo { Name = "moves", Controller = table, Pairs = [new() { ReplaceName = "Idle", Clip = stance }] },
            graph, table, clip, stance);

        var entry = CharacterManager.I.EnqueueEnemyBuild(20, TeamID.Enemy);
        // The entry stops processing whether or not the build succeeded, so the type check on its
        // character is what proves success.
        Until(() => !entry.IsProcessing);
        Frames(2);
        var monster = Assert.IsType<LandMonster>(entry.Character);
        Assert.Equal((TeamID.Enemy, true), (monster.TeamId, monster.Object.ActiveInTree));
        Assert.Equal(4, monster.AnimationController.MyCharacterAnimator!.State.Length);
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_picture_of_a_face_leaves_its_owner_in_peace()
    {
        var person = (Human)Build();
        // A place away from the origin and an inactive object, so that any change the picture
        // makes and does not put back would show.
        person.Transform.Position = new Vector3(5, 6, 0);
        person.Object.Active = false;
        var taken = 0;
        person.SetupCapturefaceIcon(() => taken++);
        Until(() => taken == 1);
        Assert.NotNull(person.GetFaceIcon(true));
        Assert.Equal((new Vector3(5, 6, 0), false, false), (person.Transform.Position, person.IsLeft, person.Object.Active));

        person.SetupCapturefaceIcon(() => taken++);
        // The owner goes while its picture is still being taken. The callback must come all the
        // same, or whoever waits for it would wait for good, and the controller must be gone.
        CharacterManager.I.InvalidateCharacter(person);
        Until(() => taken == 2);
        Assert.Null(person.CaptureFaceIconController);
        Assert.Empty(Logged);
    }

    /// <summary>
    /// Waits for the entry and not for the callback, so a build that fails ends in the assertion
    /// and not in an endless wait. Without a kind the human has a template id and nothing else.
    /// </summary>
    static Character Build(MasterBaseCharacter? kind = null)
    {
        Character? built = null;
        var builder = new HumanBuilder(kind ?? new MasterBaseCharacter { TemplateId = Body });
        var entry = CharacterManager.I.EnqueueHumanBuild(builder, TeamID.NPC, character => built = character);
        Until(() => !entry.IsProcessing);
        Assert.NotNull(built);
        return built;
    }
}
