using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Base of all things in a field that do something. They have a state, which shows in their picture and which the room may share, and know
/// who stands inside them. A kind that shares its state sends it in <see cref="ChangeState"/> when it is asked to.
/// </summary>
public class PlacementObject : BaseObject
{
    static readonly PropertyBlock Block = new();

    /// <summary>Knows who is inside; kinds that don't care have none.</summary>
    [Stored] public GimmickTaskCharacterListManager? TaskCharas;

    /// <summary>The picture of each state. A state without one keeps the picture before it.</summary>
    [Stored] public Sprite?[] Sprites = [];

    bool isSyncInTemplate;

    public PlacementObject() => IsSync = false;

    public override bool IsTargetable { get; set; } = true;

    /// <summary>What happens to things far away is neither seen nor heard.</summary>
    public override bool IsPlayableEffect => IsOverlapValidateRect;

    public PlacementObjectState MyState { get; protected set; }

    /// <summary>
    /// The room may not have heard what the player did last, as the line was lost, and he couldn't do it again. To be true only for what does no more
    /// when it is told twice.
    /// </summary>
    public virtual bool IsToldAgain => false;

    /// <summary>The field where the object stands.</summary>
    public int FieldId { get; set; }

    public List<SpriteRenderer> MySpriteRenderers { get; } = [];

    /// <summary>Something has happened to it since it was placed.</summary>
    protected bool HasChanged => MyState != SaveData!.Read<PlacementObjectParams>().State;

    /// <summary>A camera sees some of it.</summary>
    protected bool IsInView => MySpriteRenderers.Exists(static renderer => renderer.Visible);

    public override int IntParamNum => base.IntParamNum + 1;

    public override int BoolParamNum => base.BoolParamNum + 1;

    public override PlacementType GetEventType() => PlacementType.PlacementObject;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        MyState = data.Read<PlacementObjectParams>().State;
        UpdateImage(MyState);
    }

    /// <param name="sendParams">Tells the room, where the kind shares its state.</param>
    public virtual void ChangeState(PlacementObjectState state, bool sendParams)
    {
        MyState = state;
        UpdateImage(state);
    }

    /// <summary>Takes over what the room says, also what it said before the object was there.</summary>
    public virtual void ParseParameters(StatusGimmickApiParam param)
    {
        var state = (PlacementObjectState)param.State;
        if (state != MyState)
            ChangeState(state, false);
    }

    /// <summary>Something that others switch calls it on its targets.</summary>
    public virtual void SwitchCallAction(bool switchTask)
    {
    }

    /// <summary>Tells the room of the state. False when nothing was sent: the object isn't shared, or the room isn't there.</summary>
    public bool SendParamater() => SendParamater(MyState);

    /// <inheritdoc cref="SendParamater()"/>
    public bool SendParamater(PlacementObjectState state) =>
        IsSync && MmoManager.IsValid && MmoManager.I.IsEnterMapMain && StatusGimmick.Send(FieldId, SyncId, (int)state);

    /// <summary>For those of the object's sprites that have no material of their own.</summary>
    public void SetMaterial(Material material)
    {
        foreach (var renderer in MySpriteRenderers)
            if (IsMaterialChangeable(renderer))
                renderer.SharedMaterial = material;
    }

    public void SetPropertyColor(int propertyId, Color value)
    {
        foreach (var renderer in MySpriteRenderers)
        {
            renderer.GetBlock(Block);
            Block.Set(propertyId, value);
            renderer.SetBlock(Block);
        }
    }

    public void SetPropertyFloat(int propertyId, float value)
    {
        foreach (var renderer in MySpriteRenderers)
        {
            renderer.GetBlock(Block);
            Block.Set(propertyId, value);
            renderer.SetBlock(Block);
        }
    }

    /// <summary>Turns the object round, so that it looks the other way.</summary>
    public void Flip() => Transform.Angles = Transform.Angles.Y == 0 ? new Vector3(0, 180, 0) : Vector3.Zero;

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (MyState != PlacementObjectState.Num && TaskCharas != null)
            UpdateCharacters(TaskCharas!.TaskCharacters);
    }

    public override void InitForDecache()
    {
        base.InitForDecache();
        IsSync = isSyncInTemplate;
        Hp = MaxHp;
    }

    public override void FinalForCache()
    {
        if (TaskCharas != null)
            TaskCharas!.Cleanup();
        base.FinalForCache();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        isSyncInTemplate = IsSync;
        GetAll(Scope.Children, MySpriteRenderers);
    }

    protected override void OnFrame() => OnUpdate();

    protected override void OnLateFrame() => OnLateUpdate();

    protected virtual void UpdateImage(PlacementObjectState state)
    {
        if ((uint)state >= Sprites.Length || Sprites[(int)state] == null)
            return;
        foreach (var renderer in MySpriteRenderers)
            renderer.Sprite = Sprites[(int)state];
    }

    /// <summary>Runs in each frame for everybody inside.</summary>
    protected virtual void OnUpdateToCharacter(Character target)
    {
    }

    /// <summary>A sound that comes from the object; null for an empty name. Whoever loads it gives it back.</summary>
    protected ISoundSource? LoadSound(string cue) => cue.Length > 0 ? SoundManager.I.Load(SoundType.SE, cue, Transform) : null;

    /// <summary>Whether the player's own character has touched the object, able to do something with it.</summary>
    protected static bool TryGetTouchEventUserCharacter(Collider2D collider, [NotNullWhen(true)] out Character? character)
    {
        character = collider.OwnCharacter();
        return character is { CurrentStateType: not (CharacterStateType.Dying or CharacterStateType.Change) };
    }

    /// <summary>The engine's own material stands for none.</summary>
    static bool IsMaterialChangeable(SpriteRenderer renderer) => renderer.SharedMaterial == Shaders.FlatMaterial;

    void UpdateCharacters(List<Character> inside)
    {
        for (var i = inside.Count - 1; i >= 0; i--)
        {
            if (i >= inside.Count)
                continue;
            var character = inside[i];
            if (character != null && character.Working)
            {
                OnUpdateToCharacter(character);
                continue;
            }

            inside.RemoveAt(i);
            if (character != null)
                TellExit(character);
        }
    }

    void TellExit(Character character)
    {
        foreach (var collider in character.MyColliders ?? [])
            if (collider.Trigger)
            {
                if (IsExitEvent(collider))
                    OnExitEvent(collider);
                return;
            }
    }
}
