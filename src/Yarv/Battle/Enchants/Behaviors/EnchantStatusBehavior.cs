using System;
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Raises or lowers fighting values. Parameters: 0 is 0 if the effect is part of what shares refer to; 1 the family of values; 2 one of them, or 0
/// for all; 5 a weapon that it takes.
/// </summary>
sealed class EnchantStatusBehavior(EnchantEffectData data) : EnchantBehavior(data)
{
    static readonly BaseParamType[] Fighting = [BaseParamType.Atk, BaseParamType.Def];
    static readonly ElementType[] Elements = AllOf<ElementType>();
    static readonly ResistType[] Ailments = AllOf<ResistType>();
    static readonly ReactionType[] Reactions = AllOf<ReactionType>();

    /// <param name="isBase">Asks for what shares refer to; or else for all that comes on top.</param>
    /// <param name="attackElement">More power of an element needs an attack with it.</param>
    public void AddTo(Status sum, Status of, bool isBase, ElementType attackElement, WeaponType weapon)
    {
        if (isBase == (this[0] == 0) && (this[5] == 0 || this[5] == (int)weapon))
            Add(sum, of, this[1], this[2], IsShare, Strength, attackElement);
    }

    /// <summary>The same for effects that are only shown.</summary>
    /// <param name="isShare">The amount is a share of <paramref name="of"/>.</param>
    public static void Add(Status sum, Status of, int family, int type, bool isShare, float amount, ElementType attackElement)
    {
        switch (family)
        {
            case 0:
                Add(sum.BaseParams, of.BaseParams, (BaseParamType)type, Fighting, isShare, amount);
                break;
            case 1 when attackElement != ElementType.None && (type == 0 || type == (int)attackElement):
                Add(sum.AtkElements, of.AtkElements, (ElementType)type, Elements, isShare, amount);
                break;
            case 2:
                Add(sum.ResElements, of.ResElements, (ElementType)type, Elements, isShare, amount);
                break;
            case 3:
                Add(sum.ResDebuffs, of.ResDebuffs, (ResistType)type, Ailments, isShare, amount);
                break;
            case 4:
                Add(sum.ResReactions, of.ResReactions, (ReactionType)type, Reactions, isShare, amount);
                break;
        }
    }

    /// <summary>Points change points and shares change shares. Nothing turns into its opposite.</summary>
    public override void Modify(float change, bool isShare)
    {
        if (isShare != IsShare)
            return;
        var changed = Strength + (isShare ? OwnStrength * change : change);
        Strength = OwnStrength * changed < 0 ? 0 : changed;
    }

    public override void Overwrite(int strength) => Strength = MathF.Max(Strength, strength);

    static void Add<T>(Status.Parameters<T> sum, Status.Parameters<T> of, T type, T[] all, bool isShare, float amount) where T : struct, Enum
    {
        var types = EqualityComparer<T>.Default.Equals(type, default) ? all : new ReadOnlySpan<T>(in type);
        foreach (var each in types)
            sum.AddValue(each, isShare ? amount * of.GetRawValue(each) : amount);
    }

    static T[] AllOf<T>() where T : struct, Enum => Enum.GetValues<T>()[1..];
}
