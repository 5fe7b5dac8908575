using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Where somebody of the field lives. The person comes and goes as the server says.</summary>
public sealed class NPCPoint : PlacementObject
{
    /// <summary>The mind of people who have none of their own.</summary>
    const int DefAiID = 80000000;

    const float FadeTime = 0.5f;
    const float HeadScale = 1.2f;
    const float OutlineSize = 2;

    /// <summary>Emotion, use of things, collecting, and change.</summary>
    static readonly int[] CommonSkills = [90001, 90002, 90003, 90004];

    /// <summary>A way to stand for those who get it by <see cref="AttachIdleAnimation"/>.</summary>
    [Stored] public ClipWithHierarchyVisible? NpcAction;

    NpcPopup? latest;
    CharacterBuildEntry? buildEntry;
    Character? attached;
    bool isLeaving;

    /// <summary>The person's, in the table of people.</summary>
    public int NpcId { get; private set; }

    /// <summary>Takes the place of the person's own name, unless it is empty.</summary>
    public string NpcName { get; private set; } = "";

    /// <summary>What the person says to who comes near; empty for nothing.</summary>
    public string Text { get; private set; } = "";

    /// <summary>0 for the common one.</summary>
    public int AiId { get; private set; }

    public int[] ActionSkills { get; private set; } = [];

    public bool OutLineFlg { get; private set; }

    /// <summary>The person stays where it is put, also in the air.</summary>
    public bool FloatFlg { get; private set; }

    /// <summary>The person has nothing to say when it comes.</summary>
    public bool NonTalkFlg { get; private set; }

    /// <summary>Shows the body that is made to be seen from near.</summary>
    public bool IsHD { get; private set; }

    /// <summary>Around the person: where the player can talk to it. As wide is the place in which it walks about.</summary>
    public Rect TalkArea { get; private set; }

    /// <summary>Who stands there; none while nobody does. Somebody else may take the character out of play.</summary>
    public Character? AttachCharacter =>
        attached != null && attached.NpcCharaData.Alive() is { } data && data.PointData == this ? attached : null;

    public override PlacementType GetEventType() => PlacementType.NPCPoint;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<NPCPointParams>();
        (NpcId, AiId, ActionSkills) = (told.Person, told.Mind, [.. told.Skills]);
        (NpcName, Text) = (told.Name, told.Greeting);
        TalkArea = Rect.Around(told.Centre, told.Reach);
        (OutLineFlg, FloatFlg, NonTalkFlg, IsHD) = (told.IsOutlined, told.IsFloating, told.IsSilent, told.IsHD);
    }

    /// <summary>Takes what the server says about the person. Whoever is just talking to the player hears of it at the end.</summary>
    public void UpdateNpc(NpcPopup popup)
    {
        latest = popup;
        if (AttachCharacter == null || AttachCharacter.Controller.Alive() is not NPCAIController { IsInTalk: true })
            ShowLatest();
    }

    /// <summary>The person comes, shows another sign, or goes.</summary>
    public void ShowLatest()
    {
        var isThere = latest is { PopupState: not PopupState.None };
        if (AttachCharacter != null)
            ShowLatest(AttachCharacter, isThere);
        else if (!isThere)
            DestroyNPC();
        else if (buildEntry is null)
            CreateNPC();
    }

    /// <summary>Takes the person away at once, or gives up its coming.</summary>
    public void DestroyNPC()
    {
        var (coming, present) = (buildEntry, AttachCharacter);
        (buildEntry, attached, isLeaving) = (null, null, false);
        if (!CharacterManager.IsValid)
            return;
        if (coming is { IsProcessing: true })
            coming.Cancel();
        CharacterManager.I.InvalidateCharacter(present);
    }

    /// <summary>From now on the character stands as <see cref="NpcAction"/> shows.</summary>
    public void AttachIdleAnimation(Character character)
    {
        if (NpcAction == null || character.AnimationController is not { MyCharacterAnimator: { } animator } animation)
            return;
        animation.AttachAnimation("Idle", NpcAction, isCommon: true);
        animator.OverrideCommon();
        animation.StartClipSync();
    }

    public override void FinalForCache()
    {
        latest = null;
        DestroyNPC();
        base.FinalForCache();
    }

    protected override void OnDestroyed()
    {
        DestroyNPC();
        base.OnDestroyed();
    }

    void CreateNPC()
    {
        var person = MasterDataManager.I.MasterNpcs.Get(NpcId);
        if (person is null || CharacterBuilder.GetMasterBaseChara(person.BaseCharacterId) is not { } body)
        {
            Log.Warning($"Nobody comes to the point of person {NpcId}: the tables of people or bodies don't know him.");
            return;
        }

        buildEntry = CharacterBuilder.IsHuman(body)
            ? CharacterManager.I.EnqueueHumanBuild(
                new HumanBuilder(NpcRecords.Describe(body.Id, [.. CommonSkills, .. ActionSkills]), IsHD, isAvatar: true),
                TeamID.NPC, built => Arrive(built, person, body))
            : CharacterManager.I.EnqueueEnemyBuild(body.Id, TeamID.NPC, built => Arrive(built, person, body));
    }

    void Arrive(Character? character, MasterNpc person, MasterBaseCharacter body)
    {
        buildEntry = null;
        if (character == null)
            return;
        if (character is Human human)
            Dress(human, body.Name);
        character!.MaxHp = character.Hp = InvulnerableHp;
        character.SyncId = InvalidSyncId;
        character.IsLeft = true;
        character.BaseScale = person.Scale / 100f;
        character.Transform.Position = new Vector3(GetPosition2D(), 0);

        var button = character.Add<PopupButtonController>();
        var data = character.Add<NpcData>();
        character.NpcCharaData = data;
        data.Init(this, character, button);
        button.SetParamater(TalkArea, Text);
        button.SetUpNpcData(data);
        data.UpdateQuestBalloon(latest!, NonTalkFlg);

        SetUpAIController(character, person, button);
        character.SetTerritory(new Rect(GetPosition2D().X, GetPosition2D().Y, TalkArea.Width, TalkArea.Height));
        character.Setup();
        character.CacheColliderInfo();
        character.PositionZ = Character.DepthOfController;
        character.SetSortingLayerId(SortingLayerID.UserCharacter);
        character.ClearForceMove();
        character.MoveController.IsEnablePhysics = !FloatFlg;
        Appear(character);
        attached = character;
        EventManager.I.Receive(character);
        GlobalDataManager.I.QuestManager.OnInitNPCSpawn(character);
    }

    void Dress(Human human, string name)
    {
        human.Name = "[NPC]" + name;
        human.DispName = name;
        human.SetupCollision(false);
        if (OutLineFlg)
            human.SetupOutline(OutlineSize);
        human.MySkinnedMeshRenderer!.SharedMaterial = (IsHD ? CharacterManager.I.HumanPartyTopMaterial
            : OutLineFlg ? CharacterManager.I.HumanMyselfMaterial : CharacterManager.I.HumanNpcMaterial)!;
        human.SceneHeadScale = HeadScale;
    }

    void SetUpAIController(Character character, MasterNpc person, PopupButtonController button)
    {
        var mind = character.AddController<NPCAIController>();
        mind.SetupAI(AiId == 0 ? DefAiID : AiId, button);
        mind.NpcName = NpcName.Length > 0 ? NpcName : person.Name;
        UIManager.I.CreateLabelLevelAndName(character, false);
    }

    static void Appear(Character character)
    {
        character.SetUpFinishCulling();
        if (LocalPlayer.User() is { IsFadeOutForEvent: true })
            character.FadeForEvent(false, 0);
        else if (character.IsInsideCullingNow)
        {
            character.FadeOut(0);
            character.FadeIn(FadeTime);
        }
    }

    void ShowLatest(Character present, bool isThere)
    {
        if (!isThere)
        {
            isLeaving = true;
            present.FadeOut(FadeTime, () =>
            {
                if (isLeaving)
                    DestroyNPC();
            });
            return;
        }

        present.NpcCharaData!.UpdateQuestBalloon(latest!, nonTalkFlg: false);
        if (!isLeaving)
            return;
        isLeaving = false;
        present.FadeIn(FadeTime);
    }
}
