/*
 * Builds a pool from rows of sprites, ripples it through a material of its own, and acts on the
 * player's own character inside its box. SetupSaveData comes first, since the sprites, the
 * material and the size of the box depend on it. Touch, stay and exit then set touchPositionX and
 * waveTimer, which OnUpdate counts down and hands to the shader. The same events change enchants,
 * and entering and leaving also splash and move the wading effect, whose owner is kept in wader.
 * FinalForCache ends only that effect, while OnDestroyed also lets go of sound and material.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// A pool that lies as wide as its record says, drawn from pictures of one unit each, whose surface is at the object's height. It ripples
/// where the player wades, and gives and takes enchants.
/// </summary>
public sealed class Swamp : PlacementObject
{
    /// <summary>
    /// Bounds the number of sprites: 200 gives 202 columns in three rows, 606 in all.
    /// </summary>
    const int LongestSwamp = 200;

    /// <summary>Seconds for which it ripples after the last step.</summary>
    const float WaveTime = 1;

    /// <summary>Of what lies before who wades.</summary>
    const float FrontDepth = -5;

    static readonly int SinTime2 = Shader.Id("_SinTime2");
    static readonly int SwampParam = Shader.Id("_SwampParam");

    /// <summary>Its pictures' heights, and whether they lie before who wades. Each row has a sprite for its ends and one between.</summary>
    static readonly (float Height, bool IsFront)[] Rows = [(0.5f, false), (-0.5f, true), (0.5f, true)];

    /// <summary>
    /// Only the pattern for ownMaterial, which takes the changing values in its place.
    /// </summary>
    [Stored] public Material Material;

    /// <summary>Splashes at the edge. Without one nothing is heard, either; −1 for none.</summary>
    [Stored] public int OnTouchEffectId { get; set; } = -1;

    /// <summary>Goes with who wades; −1 for none.</summary>
    [Stored] public int OnTouchMoveEffectId = -1;

    /// <summary>Given inside, and once more on leaving.</summary>
    [Stored] public int[] EnterEnchantIds = [];

    /// <summary>Held as long as the character is inside.</summary>
    [Stored] public int[] StayEnchantIds = [];

    /// <summary>Washed off.</summary>
    [Stored] public int[] EnterCureEnchantIds = [];

    [Stored] public Color SwampColor { get; set; } = Color.White;

    /// <summary>
    /// Row after row. It only grows: sprites beyond the present width are switched off and kept for
    /// a wider one.
    /// </summary>
    readonly List<SpriteRenderer> chips = [];
    Material? ownMaterial;
    ISoundSource? inOutSe;
    EffectController? moveEffect;
    /// <summary>
    /// Whom the effect should follow; null when it isn't wanted. It is set before the effect
    /// exists, so that a late one can be turned away.
    /// </summary>
    Transform? wader;
    int width;
    float touchPositionX = -100;
    float waveTimer;

    public BoxCollider2D MyBoxCollider2D => field != null ? field : field = Get<BoxCollider2D>()!;

    /// <summary>From its middle. The box ends before.</summary>
    public float ShoreDistance => width / 2f + 1;

    /// <summary>
    /// Adds half the width on either side: with a width of 4, an X of 0 and a Width of 1 become −2
    /// and 5.
    /// </summary>
    public override RectInt CalcRect(Rect rect, bool isLocal) =>
        base.CalcRect(rect with { X = rect.X - width / 2f, Width = rect.Width + width }, isLocal);

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        // Set before the sprites are laid and the box is sized, as both use it. A width of 4 gives
        // a box of 4.25, while the sprites reach 3 units to either side.
        width = System.Math.Clamp(data.Read<SwampParams>().Width, 0, LongestSwamp);
        LayChips();
        (MyBoxCollider2D.Offset, MyBoxCollider2D.Size) = (new Vector2(0, -0.4f), new Vector2(width + 0.25f, 0.8f));
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        // Counted down before the test for visibility, so that ripples also run out unseen.
        waveTimer = MathF.Max(waveTimer - (float)Clock.Delta, 0);
        if (!chips.Exists(static chip => chip.Visible))
            return;
        // The waves run at whole multiples of this time, so they join smoothly where it wraps at
        // 2π. A speed of 2.5 would make them jump there.
        var time = Clock.RealTime % (2 * System.Math.PI);
        ownMaterial!.Set(SinTime2, new Vector4(Wave(2), Wave(4), Wave(8), 0));
        // The second value falls from 1 at the last step to 0 a second later.
        ownMaterial.Set(SwampParam, new Vector4(touchPositionX, waveTimer / WaveTime, Transform.Position.Y, 0));

        float Wave(int speed) => (float)System.Math.Sin(speed * time);
    }

    public override void FinalForCache()
    {
        DestroyTouchMoveEffect(null);
        base.FinalForCache();
    }

    /// <summary>Ripples from there.</summary>
    public void SetTouchPositionX(float posX) => (touchPositionX, waveTimer) = (posX, WaveTime);

    public void PlaySeInOut()
    {
        // Loaded at the first use and kept until OnDestroyed. Without a SoundManager it stays
        // silent and tries again next time.
        inOutSe ??= SoundManager.IsValid ? SoundManager.I.Load(SoundType.SE, Cues.Wading) : null;
        inOutSe?.Play();
    }

    /// <summary>Lets the effect of wading follow somebody else, or begin.</summary>
    public void PlayTouchMoveEffect(Transform parent, Vector3 offset)
    {
        if (OnTouchMoveEffectId < 0 || !EffectManager.IsValid)
            return;
        wader = parent;
        // Only the parent changes here; the offset stays that of the call that created the effect.
        if (moveEffect != null)
        {
            moveEffect.ParentTransform = parent;
            return;
        }

        EffectManager.I.Create(OnTouchMoveEffectId, effect =>
        {
            // Asks for the wader of this moment, not of the request. If nobody wades any more, or
            // an earlier request has already brought an effect, this one is surplus.
            if (wader == null || moveEffect != null)
            {
                EffectManager.I.Destroy(effect);
                return;
            }

            moveEffect = effect;
            (effect.IsLoop, effect.ParentTransform, effect.LocalPosition, effect.LocalScale) = (true, wader, offset, Vector3.One);
        });
    }

    /// <summary>Ends the effect, unless it goes with somebody else by now.</summary>
    public void DestroyTouchMoveEffect(Transform? parent)
    {
        // Null ends it for anybody. If A enters and then B, wader is B, and A's leaving changes
        // nothing.
        if (parent != null && wader != null && wader != parent)
            return;
        wader = null;
        if (moveEffect != null && EffectManager.IsValid)
            EffectManager.I.Destroy(moveEffect);
        moveEffect = null;
    }

    protected override void UpdateImage(PlacementObjectState state)
    {
    }

    protected override bool IsTouchEvent(Collider2D coll) => coll.OwnCharacter() != null;

    protected override bool IsExitEvent(Collider2D coll) => IsTouchEvent(coll);

    protected override void OnTouchEvent(Collider2D coll)
    {
        var character = coll.Get<Character>()!;
        SetTouchPositionX(character.GetPosition2D().X);
        Soak(character);
        Splash(character);
        PlayTouchMoveEffect(character.Transform, Vector3.UnitY);
    }

    protected override void OnUpdateToCharacter(Character target)
    {
        if (!target.IsOwnCharacter)
            return;
        // Set directly, since SetTouchPositionX would restart the timer as well: whoever stands
        // still lets the ripples die down.
        touchPositionX = target.GetPosition2D().X;
        if (target.MoveController.Velocity.X != 0)
            waveTimer = WaveTime;
        Soak(target);
    }

    protected override void OnExitEvent(Collider2D coll)
    {
        var character = coll.Get<Character>()!;
        waveTimer = WaveTime;
        if (character.EnchantController is { } enchants)
        {
            // Removing comes first, so that an id in both arrays is still given at the end. Unlike
            // Soak, this doesn't ask whether the character has it already.
            foreach (var id in StayEnchantIds)
                enchants.Remove(id);
            foreach (var id in EnterEnchantIds)
                enchants.Add(id);
        }

        Splash(character);
        DestroyTouchMoveEffect(character.Transform);
    }

    protected override void OnDestroyed()
    {
        inOutSe?.Release();
        DestroyTouchMoveEffect(null);
        Destroy(ownMaterial);
        base.OnDestroyed();
    }

    /// <summary>What the character has already isn't given anew.</summary>
    void Soak(Character character)
    {
        if (character.EnchantController is not { } enchants)
            return;
        // This runs on entering and on every update inside, so the tests keep an enchant from
        // being added each time, and one that has run out is given again. Cures come last: an id
        // that is both given and cured ends up removed.
        foreach (var id in EnterEnchantIds)
            if (!enchants.Contains(id))
                enchants.Add(id);
        foreach (var id in StayEnchantIds)
            if (!enchants.Contains(id))
                enchants.Add(id);
        foreach (var id in EnterCureEnchantIds)
            if (enchants.Contains(id))
                enchants.Remove(id);
    }

    void Splash(Character character)
    {
        if (OnTouchEffectId < 0)
            return;
        PlaySeInOut();
        if (EffectManager.IsValid)
            EffectManager.I.Create(
                OnTouchEffectId, character.Transform.Position with { Y = Transform.Position.Y + 0.25f }, Quaternion.Identity);
    }

    void LayChips()
    {
        if (ownMaterial == null)
            ownMaterial = new Material(Material);
        // One more column at each side for the ends: a width of 4 gives 6 columns and 18 sprites,
        // a width of 0 just the two ends.
        var columns = width + 2;
        // Covers the old sprites as well as the needed ones. If 18 shrink to 12, the last 6 are
        // switched off; if 12 grow to 18, the missing ones are added one by one.
        for (var i = 0; i < System.Math.Max(chips.Count, Rows.Length * columns); i++)
        {
            if (i == chips.Count)
                chips.Add(new SceneObject($"chip{i}", Transform).Add<SpriteRenderer>());
            chips[i].Object.Active = i < Rows.Length * columns;
            if (chips[i].Object.Active)
                Lay(chips[i], i / columns, i % columns, columns);
        }
    }

    void Lay(SpriteRenderer chip, int row, int column, int columns)
    {
        var isEnd = column == 0 || column == columns - 1;
        var (height, isFront) = Rows[row];
        // Centres the row: 6 columns stand from −2.5 to 2.5. Sprites holds two pictures for each
        // row, the end first, so it needs six; the right end is the left one mirrored.
        chip.Transform.LocalPosition = new Vector3(column + 0.5f - columns / 2f, height, isFront ? FrontDepth : 0);
        (chip.Sprite, chip.FlipX) = (Sprites[2 * row + (isEnd ? 0 : 1)], column == columns - 1);
        (chip.SharedMaterial, chip.Colour) = (ownMaterial!, SwampColor);
        chip.SortingLayerId = isFront ? SortingLayerID.FrontPlacementObject : SortingLayerID.MiddlePlacementObject;
    }
}
