using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// Characters that an event brings with it and takes away again.
public sealed partial class EventManager
{
    const float HeadScale = 1.2f;

    static readonly Rect TalkArea = new(-2.5f, -2.5f, 5, 5);
    static readonly Vector3 Behind = new(0, 0.1f, 0);

    readonly List<Character> eventPopCharacters = [];

    /// <summary>Changes when the event is over: whoever is built only then goes at once.</summary>
    int eventEra;

    /// <param name="position">From where the player stood when the event began.</param>
    /// <param name="temporaryNPCID">The player can talk to the character as to that person; 0 for a mere actor.</param>
    /// <param name="onFinish">Gets null if the character can't be had, or its event is over.</param>
    public void PopNewCharacter(
        Vector3 position, UserCharacter model, int temporaryNPCID, Material? material, bool isHD, Action<Character?> onFinish)
    {
        if (CharacterBuilder.GetMasterBaseChara(model.BaseCharaId) is not { } body)
        {
            Log.Warning($"The event's character {model.BaseCharaId} is in no table of bodies.");
            onFinish(null);
            return;
        }

        var era = eventEra;
        if (CharacterBuilder.IsHuman(body))
            CharacterManager.I.EnqueueHumanBuild(new HumanBuilder(model, isHD, isHD, isAvatar: true), TeamID.NPC, Enter);
        else
            CharacterManager.I.EnqueueEnemyBuild(body.Id, TeamID.NPC, Enter);

        void Enter(Character? character)
        {
            if (character == null || era != eventEra)
            {
                CharacterManager.I.InvalidateCharacter(character);
                onFinish(null);
                return;
            }

            if (character is Human human)
                Dress(human, body.Name, material, isHD);
            PutOnStage(character!, CommonEventAction.PlayerPosAtEventStarted + position);
            if (temporaryNPCID < 1)
                eventPopCharacters.Add(character!);
            else
                LetTalk(character!, temporaryNPCID);
            onFinish(character);
        }
    }

    /// <summary>Takes an event's character away. The player's own stays.</summary>
    public void DeletePopEventChara(Character? character)
    {
        if (character == null || character.IsOwnCharacter)
            return;
        eventPopCharacters.Remove(character);
        if (!character.Initialized)
            return;
        character.StopMoveToPoint();
        CharacterManager.I.InvalidateCharacter(character);
    }

    /// <summary>The event is over.</summary>
    public void DeletePopEventCharas()
    {
        eventEra++;
        foreach (var character in eventPopCharacters.ToArray())
            DeletePopEventChara(character);
        eventPopCharacters.Clear();
    }

    static void Dress(Human human, string name, Material? material, bool isHD)
    {
        human.Name = "[Event]" + name;
        human.DispName = name;
        human.SetupCollision(false);
        human.SceneHeadScale = HeadScale;
        human.WorldDepthOffset = Behind;
        human.MySkinnedMeshRenderer!.SharedMaterial =
            material != null ? material! : (isHD ? CharacterManager.I.HumanPartyTopMaterial : CharacterManager.I.HumanNpcMaterial)!;
    }

    static void PutOnStage(Character character, Vector3 place)
    {
        character.AddController<NPCAIController>();
        character.SyncId = BaseEvent.InvalidSyncId;
        character.MaxHp = character.Hp = BaseObject.InvulnerableHp;
        character.Transform.Position = place;
        character.PositionZ = Character.DepthOfController;
        character.Setup();
        character.SetUpFinishCulling();
        if (!character.IsInvisible)
            character.FadeIn(0);
    }

    static void LetTalk(Character character, int npcId)
    {
        var data = character.Add<NpcData>();
        data.NpcId = npcId;
        character.NpcCharaData = data;
        var button = character.Add<PopupButtonController>();
        button.SetParamater(TalkArea, "");
        button.SetUpNpcData(data);
        ((NPCAIController)character.Controller!).PopupButtonController = button;
    }
}
