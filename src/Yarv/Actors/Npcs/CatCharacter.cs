namespace Yarv;

/// <summary>Walks about, and climbs where an event wants it to.</summary>
public abstract class CatCharacter : NPCCharacterBase
{
    readonly CatCharacterStateContext context = new();

    protected override ICharacterStateContext StateContext => context;
}
