/*
 * Keeps who stands where in one array, indexed by TargetPosition, which the whole panel shares.
 * CreateCharacter takes a place, waits for the build and lets SetupCharacter fit the person to the
 * stage; DestroyChara empties the place and hands him back, even while CreateCharacter still
 * waits. Coordinates aren't kept: GetPosition works them out from which places are taken. So the
 * array has to be changed before anybody is moved, and MoveOverChara then shifts the neighbours.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// The people on the stage. Those in the middle make room for who comes beside them.
public sealed partial class PanelTalk
{
    const float TALK_PLAYER_SCALE = 230;
    const float TALK_PLAYER_SCALE_TANUKI = 120;
    const float MoveTime = 0.5f;
    const float OutlineSize = 1;
    const int OutlineTextureSize = 1024;

    /// <summary>By place, for those that can be seen.</summary>
    static readonly int[] SortingOrders = [10, 40, 50, 30, 20];

    [Stored] public RectTransform CharacterRoot;

    /// <summary>
    /// An entry without a Chara is a place that is kept, or a person still being built. It takes up
    /// room but can't be found as a character.
    /// </summary>
    readonly TalkHumanInformation?[] characters = new TalkHumanInformation?[(int)TargetPosition.TargetPositionMax];

    /// <summary>So many are on their way. Nobody can skip meanwhile.</summary>
    public int PopingCharas { get; set; }

    /// <summary>Keeps a place for somebody who is still to come.</summary>
    public void SetEmptyChara(TargetPosition position, int baseCharacterId) =>
        characters[(int)position] ??= new TalkHumanInformation(baseCharacterId);

    /// <summary>Brings somebody onto the stage, unseen. Ends when he stands there with his face.</summary>
    /// <param name="onComplete">Gets him; false for somebody who was there already, null if he can't be had.</param>
    public IEnumerator CreateCharacter(CreateCharacterParam wanted, Action<bool, TalkHumanInformation?> onComplete)
    {
        // He is looked for at all places, and stays where he is even if another target is wanted.
        if (GetCharacterFromId(wanted.BaseCharacterId) is { } present)
        {
            onComplete(false, present);
            yield break;
        }

        if (CharacterBuilder.GetMasterBaseChara(wanted.BaseCharacterId) is not { } master)
        {
            onComplete(true, null);
            yield break;
        }

        var guest = new TalkHumanInformation(wanted.BaseCharacterId);
        // Clears a kept place too, and cancels a build that still runs for it.
        DestroyChara(wanted.Target);
        characters[(int)wanted.Target] = guest;
        // The entry is kept with the guest so that DestroyChara can cancel the build.
        var entry = guest.Entry = CharacterManager.I.EnqueueTalkHumanBuild(Dress(wanted, master), TeamID.Character);
        yield return entry;
        if (entry.IsCanceled || entry.Character is not HumanBase human)
        {
            onComplete(true, null);
            yield break;
        }

        guest.Chara = human;
        SetupCharacter(human, master, wanted);
        // DestroyChara can take him away while his face loads. It clears guest.Chara, which ends
        // this loop and makes the answer null.
        while (guest.Chara != null && human.FacialController is { IsCompleteSetup: false })
            yield return null;
        onComplete(true, guest.Chara != null ? guest : null);
    }

    public bool IsExistChara(TargetPosition position) => characters[(int)position] is { Chara: { } chara } && chara != null;

    public TalkHumanBase? GetCharacter(TargetPosition position) => IsExistChara(position) ? characters[(int)position]!.Chara as TalkHumanBase : null;

    /// <summary>Those who stand at these places.</summary>
    public List<TalkHumanBase> GetCharacters(TargetPositionFlag places)
    {
        var found = new List<TalkHumanBase>();
        // Each place has its bit: place 2 is asked for with the flag 4.
        for (var place = 0; place < characters.Length; place++)
            if (((int)places & 1 << place) != 0 && GetCharacter((TargetPosition)place) is { } person)
                found.Add(person);
        return found;
    }

    public TalkHumanInformation? GetCharacterFromId(int baseCharacterId) =>
        Array.Find(characters, one => one is { Chara: { } chara } && chara != null && one.CharacterBaseId == baseCharacterId);

    public TalkHumanBase? GetTalkHuman(int baseCharacterId) => GetCharacterFromId(baseCharacterId)?.Chara as TalkHumanBase;

    public void SetCharacterDirection(TargetPosition position, bool isLeft)
    {
        if (GetCharacter(position) is not { } person)
            return;
        person.IsLeft = isLeft;
        person.UpdatePosture();
    }

    /// <summary>Two people change places, or one goes to an empty one.</summary>
    /// <returns>The move; null if there is nobody.</returns>
    public Tween? ChangePosition(TargetPosition from, TargetPosition to, bool isImmediate)
    {
        // Only the first place must be occupied. If the second is empty, the move back further
        // down finds nobody and does nothing.
        if (!IsExistChara(from))
            return null;
        (characters[(int)from], characters[(int)to]) = (characters[(int)to], characters[(int)from]);
        var seconds = isImmediate ? 0 : MoveTime;
        var move = MoveToPlace(to, seconds)!.Ease(to is >= TargetPosition.LeftOut1 and <= TargetPosition.RightOut5 ? Ease.InCirc : Ease.OutQuad);
        // Comes after the swap, so this moves the one who stood at the other place.
        MoveToPlace(from, seconds);
        MoveOverChara(to, seconds);
        return move;
    }

    /// <summary>
    /// Works for a place that is only kept as well: the entry goes, and there is no character to
    /// hand back.
    /// </summary>
    public void DestroyChara(TargetPosition position)
    {
        if (characters[(int)position] is not { } guest)
            return;
        characters[(int)position] = null;
        guest.Entry?.Cancel();
        if (guest.Chara.Alive() is not { } chara || !CharacterManager.IsValid)
            return;
        // Layer, sorting and parent were set for the stage by SetupCharacter; they are changed
        // before the manager gets the character back.
        chara.Object.SetLayer(LayerID.OtherCharacter, children: true);
        chara.SetSortingLayerId(SortingLayerID.Character);
        chara.SetSortingOrder(0);
        chara.Transform.SetParent(CharacterManager.I.Transform);
        CharacterManager.I.InvalidateCharacter(chara);
        // Tells a CreateCharacter that still waits for the face that its guest is gone.
        guest.Chara = null;
    }

    public void SetHumanVisible(bool visible)
    {
        // -1 has every bit set and so names all places.
        foreach (var person in GetCharacters((TargetPositionFlag)(-1)))
            person.SetVisible(visible);
    }

    /// <summary>Shows the stage with all that is on it, or nothing of it.</summary>
    public void SetVisible(bool visible)
    {
        (MyCanvasGroup.Alpha, MyCanvasGroup.BlocksPointer) = (visible ? 1 : 0, visible);
        SetHumanVisible(visible);
    }

    /// <summary>
    /// The player's own version of the character goes before the master's. Equipment of -1 leaves
    /// the builder's choice as it is.
    /// </summary>
    static TalkHumanBuilder Dress(CreateCharacterParam wanted, MasterBaseCharacter master)
    {
        var builder = wanted.UserCharacter is { } own ? new TalkHumanBuilder(own) : new TalkHumanBuilder(master);
        if (wanted.EquipHead != -1)
            builder.Head(HumanBuilder.GetMasterEquipment(wanted.EquipHead));
        if (wanted.EquipBody != -1)
            builder.Body(HumanBuilder.GetMasterEquipment(wanted.EquipBody));
        return builder;
    }

    void SetupCharacter(HumanBase human, MasterBaseCharacter master, CreateCharacterParam wanted)
    {
        human.IsIgnoreCulling = true;       // the field's camera doesn't see him
        // He stays unseen here, so nobody watches him being dressed and placed.
        human.SetVisible(false);
        Paint(human, wanted);
        human.SceneHeadScale = 1;
        human.Setup();
        human.SetupOutline(OutlineSize, OutlineTextureSize);
        human.FacialController?.ResetDefaultExpression();
        human.Transform.SetParent(CharacterRoot, keepWorld: false);
        // The seventh digit from the right decides: 12345678 gives 12, then 2, and so the smaller
        // scale.
        human.BaseScale = master.TemplateId / 1_000_000 % 10 == 2 ? TALK_PLAYER_SCALE_TANUKI : TALK_PLAYER_SCALE;
        human.Transform.LocalPosition = GetPosition(wanted.Target, master);
        human.IsLeft = wanted.IsLeft;
        human.UpdatePosture();
        human.SetSortingLayerId(SortingLayerID.UI);
        SetSortingOrder(wanted.Target);
        human.Object.SetLayer(LayerID.UI, children: true);
        // He has his place in the array already, so those beside him now make room.
        MoveOverChara(wanted.Target, MoveTime);
    }

    /// <summary>The outline keeps its own paper, and the face may have another. A body of one paper always takes that of the stage.</summary>
    static void Paint(HumanBase human, CreateCharacterParam wanted)
    {
        if (human.MySkinnedMeshRenderer.Alive() is not { } skin)
            return;
        var material = wanted.Material != null || skin.SharedMaterials.Length > 1 ? wanted.Material : CharacterManager.I.HumanTalkMaterial;
        // Happens if a skin has several materials and none was asked for. A facial material alone
        // then changes nothing.
        if (material == null)
            return;
        skin.SharedMaterials = [.. System.Linq.Enumerable.Select(skin.SharedMaterials, (present, slot) => slot switch
        {
            1 => present,
            2 when wanted.FacialMaterial != null => wanted.FacialMaterial,
            _ => material,
        })];
    }

    void SetSortingOrder(TargetPosition position)
    {
        // Places beyond the table, such as those outside the stage, keep the order the person had.
        if ((int)position < SortingOrders.Length)
            characters[(int)position]?.SetSortingOrder(SortingOrders[(int)position]);
    }

    /// <summary>
    /// Null if nobody stands there. The drawing order changes at once, even if the move takes time.
    /// </summary>
    Tween<Vector3>? MoveToPlace(TargetPosition position, float seconds)
    {
        if (GetCharacter(position) is not { } person)
            return null;
        SetSortingOrder(position);
        return person.Transform.LocalMoveTo(GetPosition(position, person.DataSet.MasterBaseCharacter), seconds);
    }

    /// <summary>Those who stand nearest to the middle give way, or come back.</summary>
    void MoveOverChara(TargetPosition changed, float seconds)
    {
        // Left depends on LeftSub, Right on RightSub, and both on the middle.
        if (changed is TargetPosition.LeftSub or TargetPosition.Center or TargetPosition.CenterBack)
            MoveToPlace(TargetPosition.Left, seconds);
        if (changed is TargetPosition.RightSub or TargetPosition.Center or TargetPosition.CenterBack)
            MoveToPlace(TargetPosition.Right, seconds);
    }

    Vector3 GetPosition(TargetPosition position, MasterBaseCharacter? person = null)
    {
        const float front = 85, back = 70;
        // The arm for values below RightOut1 is meant for the left outside, so the named places
        // have to come before it.
        var place = position switch
        {
            TargetPosition.LeftSub => new Vector2(-215, back),
            TargetPosition.Left => new Vector2(-Beside(TargetPosition.LeftSub), front),
            TargetPosition.Center or TargetPosition.CenterBack => new Vector2(0, front),
            TargetPosition.Right => new Vector2(Beside(TargetPosition.RightSub), front),
            TargetPosition.RightSub => new Vector2(215, back),
            < TargetPosition.RightOut1 => new Vector2(-Outside(position - TargetPosition.LeftOut1), back),
            _ => new Vector2(Outside(position - TargetPosition.RightOut1), back),
        };
        if (person?.Physique == Physique.Sss)
            place.Y -= 20;
        // Comes last because it replaces the height, also one that was just lowered by 20.
        if (person?.InitializeType == 1)
            place.Y = 30;
        return new Vector3(place, 1);

        // Left stands at -150 while LeftSub is free. Once that is taken he moves in to -80, or to
        // -90 if somebody has the middle. A kept place counts as taken.
        float Beside(TargetPosition neighbour) =>
            characters[(int)neighbour] is null ? 150 : IsTaken(TargetPosition.Center) || IsTaken(TargetPosition.CenterBack) ? 90 : 80;

        bool IsTaken(TargetPosition other) => characters[(int)other] is not null;

        // Distance from the middle, by how far out the place is: the first is 750, the fifth and
        // any later one 1250.
        static float Outside(int place) => place switch { 0 => 750, 1 => 857.5f, 2 => 1000, 3 => 1142.5f, _ => 1250 };
    }

    void CleanStage()
    {
        // Goes through DestroyChara so that builds still under way are cancelled too.
        for (var place = 0; place < characters.Length; place++)
            DestroyChara((TargetPosition)place);
        StopMovie();
    }
}
