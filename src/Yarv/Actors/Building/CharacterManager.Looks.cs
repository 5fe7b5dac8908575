using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>What concerns the look and sound of characters all over the field.</summary>
public sealed partial class CharacterManager
{
    const float EventFadeSeconds = 0.5f;
    const int FaceIconSize = 256;

    /// <summary>Share of its height that a character keeps free of balloons to its sides.</summary>
    const float BalloonAvoidanceWidth = 0.3f;

    /// <summary>For human enemies.</summary>
    [Stored] public Material? HumanMyselfMaterial;

    /// <summary>For the characters of other players.</summary>
    [Stored] public Material? HumanOtherMaterial;

    [Stored] public Material? HumanNpcMaterial;

    /// <summary>For people on the stage of a talk whose body has a single material.</summary>
    [Stored] public Material? HumanTalkMaterial;

    /// <summary>Each takes a copy of its own.</summary>
    [Stored] public Material? HumanTalkOutlineMaterial;

    /// <summary>For face icons.</summary>
    [Stored] public Material? HumanCaptureMaterial;

    /// <summary>For the player's party and the people of screens.</summary>
    [Stored] public Material? HumanPartyTopMaterial;

    [Stored] public Material? MonsterOutlineMaterial;

    /// <summary>For monsters whose parts flash.</summary>
    [Stored] public Material? MonsterPartFlashDefaultMaterial;

    [Stored] public Material? MonsterPartFlashOutlineMaterial;

    /// <summary>Draws the outline textures of humans.</summary>
    [Stored] public Material? OutlineBlitMaterial;

    bool isCompleteInitialLoad;

    /// <summary>Loads what all humans share, once, and makes the humans that are kept.</summary>
    public IEnumerator InitialLoadAsync()
    {
        if (isCompleteInitialLoad)
            yield break;
        isCompleteInitialLoad = true;
        yield return persistAsset.Load();
        if (persistAsset.UserHumanTemplate.Alive() is not { } template)
        {
            isCompleteInitialLoad = false;
            yield break;
        }

        humans = new Human[HumanMaxNum];
        for (var i = 0; i < humans.Length; i++)
        {
            humans[i] = CacheableObject.InstantiateSceneObject<Human>(PoolHuman, template);
            humans[i].Cache();
        }
    }

    public void CreateCharacterShadow(Character chara)
    {
        var shadow = CacheableObject.InstantiateOrDequeue<CharacterShadow>(
            poolCharacterShadow, persistAsset.ShadowTemplate, shadowRootTransform);
        if (shadow != null)
            chara.AttachShadow(shadow);
    }

    /// <summary>Clears the stage for an event, or fills it again. The player's characters stay.</summary>
    /// <param name="exChara">The partner in a talk stays too.</param>
    public void FadeForEvent(bool fadeIn, Character? exChara)
    {
        foreach (var lists in (ReadOnlySpan<List<Character>[]>)[aliveCharaLists, deadCharaLists])
            foreach (var list in lists)
                for (var i = list.Count - 1; i >= 0; i--)
                    if (!StaysInEvent(list[i], fadeIn ? null : exChara))
                        list[i].FadeForEvent(fadeIn, EventFadeSeconds);
    }

    /// <summary>How far a balloon has to go up to be clear of the characters behind it, in canvas units.</summary>
    /// <param name="maxOffset">The least that is answered.</param>
    public float CalculateBalloonOffsetHeightByCharas(Rect balloonRect, float maxOffset, Transform mainCanvasTransform)
    {
        var offset = maxOffset;
        foreach (var list in aliveCharaLists)
            foreach (var chara in list)
            {
                if (!chara.IsVisible || chara.BaseMulColor.A < 1)       // who is leaving the stage needs no room
                    continue;
                if (chara.ShadowPositionUI is null)
                    chara.UpdateUiPosition(CameraManager.I);
                if (chara.ShadowPositionUI is not { } shadow)
                    continue;
                var foot = mainCanvasTransform.InversePoint(shadow);
                var height = mainCanvasTransform.InversePoint(chara.BalloonPositionUI).Y - foot.Y;
                var width = height * BalloonAvoidanceWidth;
                var body = new Rect(foot.X - width / 2, foot.Y, width, height);
                if (body.Overlaps(balloonRect))
                    offset = MathF.Max(offset, body.Top - balloonRect.Y);
            }

        return offset;
    }

    /// <summary>Heads are drawn bigger where people are small.</summary>
    public void SetHeadScaleAllHuman(float scale)
    {
        foreach (var human in humans)
            human.SceneHeadScale = scale;
    }

    public void ForcePlayMainCharacterEmotion(int id) => Run(ForcePlayCharacterAnimation(UserManager.I.MyUser.MainChara, id));

    /// <summary>Shows an emotion as soon as the character stands still. Until then the player waits too.</summary>
    public IEnumerator ForcePlayCharacterAnimation(Character? character, int id)
    {
        using var input = InputManager.I.Lock(this);
        yield return character.WaitUntilStanding();
        yield return Yielders.Get(0.5f);
        if (!CanAct(character))
            yield break;
        character!.Emotion(id, true);
        yield return Yielders.Get(1);
    }

    /// <summary>Whoever can't talk has done so at once.</summary>
    public void TalkNpc(Character chara, int npcId, Action? onComplete)
    {
        if (chara.Controller is NPCAIController npc)
            BattleSceneManager.I.RunOnStage(npc.TalkEnumrator(UserManager.I.MyUser.MainChara, npcId, onComplete));
        else
            onComplete?.Invoke();
    }

    public RenderTexture GenerateFaceIconTexture(Character chara)
    {
        GraphicsManager.I.CreateRenderTexture(chara.Name + "FaceIcon", FaceIconSize, FaceIconSize, out var texture);
        return texture;
    }

    /// <summary>Gives a player's human all that it may take in hand.</summary>
    /// <param name="isSelf">The own ones know all moves of fishing.</param>
    public void AttachCollectingTools(Human human, bool isSelf)
    {
        persistAsset.AttachFishingRod(human, isSelf);
        persistAsset.AttachCollectingTools(human);
    }

    static bool StaysInEvent(Character character, Character? partner) =>
        character.CharacterType == CharacterControlType.User
        || character.CharacterType == CharacterControlType.NPC && partner != null && character == partner;

    static bool CanAct(Character? character) => character != null && !character.IsDead() && character.Object.ActiveInTree;

    static void PlayActionSound(string name, bool is3d, float pitch, ActionEventParam param) => PlaySound(param.Owner, name, is3d, pitch);

    static void PlaySound(Character owner, string name, bool is3d, float pitch)
    {
        if (owner.SESoundSource is not { } source)
            return;
        source.SetVolume(owner.GetSEVolume());
        source.SetUse3D(is3d);
        source.SetPitch(pitch);
        source.Play(name);
    }
}
