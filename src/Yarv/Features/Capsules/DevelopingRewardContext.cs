/*
 * Tells from the filled fields of a capsule's result which kinds of prizes it holds; the questions
 * are independent, so several can be true of one result.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What kinds of prizes a capsule held.</summary>
public readonly record struct DevelopingRewardContext(CoreResult Result)
{
    public bool IsNewCharacter => Result.Character is not null;

    public bool IsGradeUpCharacter => Result.EvolutionInfo is not null;

    public bool IsCharacter => IsNewCharacter || IsGradeUpCharacter;

    public bool IsAbility => Result.AbilityNotifyData is not null;

    public bool IsItem => Result.Item is not null;

    public bool IsRecipe => Result.RecipeId != 0;

    public bool IsMoney => Result.Money > 0;
}
